import { randomUUID } from 'node:crypto';
import type { Person } from '../people';
import type { SandboxContext } from '../router';
import { type Sandbox, stateFor } from '../state';

const usersByToken = stateFor((_: Sandbox) => new Map<string, Person>());

/** Issues a token that identifies an app user to another platform. */
export function givePass(context: SandboxContext, person: Person): string {
  const token = randomUUID();
  usersByToken(context.get('sandbox')).set(token, person);
  return token;
}

export const passHolder = (context: SandboxContext, token = ''): Person | undefined =>
  usersByToken(context.get('sandbox')).get(token);

/** Resolves a single-use token and invalidates it. */
export function takePass(context: SandboxContext, token = ''): Person | undefined {
  const person = passHolder(context, token);
  usersByToken(context.get('sandbox')).delete(token);
  return person;
}
