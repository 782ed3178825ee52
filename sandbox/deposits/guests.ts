import { randomUUID } from 'node:crypto';
import type { FdPartnerSession } from '@/api/FdService';
import type { Person } from '../people';
import { type Sandbox, stateFor } from '../state';
import { depositsOf } from './orders';

/** A user's account at the deposit partner. */
const accountOf = stateFor((person: Person) => ({
  upswingUserId: `PRVL-${person.userId}`,
  hasDetails: depositsOf(person).length > 0,
}));

const guests = stateFor((_: Sandbox) => new Map<string, Person>());

/** Starts a guest session in the partner's app. */
export function startGuestSession(sandbox: Sandbox, person: Person): FdPartnerSession {
  const guestSessionToken = randomUUID();
  guests(sandbox).set(guestSessionToken, person);
  const { upswingUserId, hasDetails } = accountOf(person);
  return { upswingUserId, guestSessionToken, kycStatus: hasDetails ? 'COMPLETED' : undefined };
}

/** Shares the user's details with the partner. False if `upswingUserId` is not their own. */
export function shareDetails(person: Person, upswingUserId: unknown): boolean {
  const account = accountOf(person);
  if (account.upswingUserId !== upswingUserId) return false;
  account.hasDetails = true;
  return true;
}

export const guestOf = (sandbox: Sandbox, token: string): Person | undefined =>
  guests(sandbox).get(token);
