import { randomUUID } from 'node:crypto';
import { fail } from '../http';
import type { Person } from '../people';
import type { SandboxContext } from '../router';

type Purpose = 'jwt' | 'access' | 'refresh';

/** Tokens contain the user id, so they survive a sandbox restart. */
export const newToken = (purpose: Purpose, { userId }: Person): string =>
  `${purpose}.${userId}.${randomUUID()}`;

export const ownerOf = (
  context: SandboxContext,
  purpose: Purpose,
  token: unknown,
): Person | undefined =>
  context
    .get('sandbox')
    .people.find(({ userId }) => `${token}`.startsWith(`${purpose}.${userId}.`));

/** The user identified by the partner's bearer token. Aborts with 401 or 403. */
export function currentCustomer(context: SandboxContext): Person {
  const [, token] = context.req.header('authorization')?.split('Bearer ') ?? [];
  const person = ownerOf(context, 'access', token);
  if (!person) return fail(401, 'Please sign in again.');
  const userId = context.req.param('userId') ?? person.userId;
  return userId === person.userId ? person : fail(403, 'This account belongs to somebody else.');
}
