import { randomUUID } from 'node:crypto';
import type { Person } from '../people';
import type { SandboxContext } from '../router';
import { type Sandbox, stateFor } from '../state';

const usersByToken = stateFor((_: Sandbox) => new Map<string, Person>());

/** Issues a token that identifies an app user to another platform. */
export function issueSsoToken(context: SandboxContext, person: Person): string {
  const token = randomUUID();
  usersByToken(context.get('sandbox')).set(token, person);
  return token;
}

export const ssoTokenOwner = (context: SandboxContext, token = ''): Person | undefined =>
  usersByToken(context.get('sandbox')).get(token);

/** Resolves a single-use token and invalidates it. */
export function redeemSsoToken(context: SandboxContext, token = ''): Person | undefined {
  const person = ssoTokenOwner(context, token);
  usersByToken(context.get('sandbox')).delete(token);
  return person;
}
