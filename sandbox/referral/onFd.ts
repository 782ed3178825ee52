/*
 * Sets up the referral programme for fixed deposits: a code and friend list per person, served by
 * the shared routes under its own path, with rewards based on deposit orders.
 */
import { depositsOf } from '../deposits/orders';
import type { Person } from '../people';
import { stateFor } from '../state';
import { depositCodeOf, type Friend, pastFriends } from './programme';
import { programmeRoutes } from './routes';

/**
 * Keyed by the person's name. The lists are functions, so the days are counted back from the
 * moment of the call, not from module load.
 */
const FRIENDS: Partial<Record<string, () => Friend[]>> = {
  'Meera Nair': () =>
    pastFriends([
      ['lakshmi.menon', 310, 50_000],
      ['george.thomas', 264, 1_00_000],
      ['deepa.krishnan', 140, 25_000],
      ['vivek.pillai', 61, 0],
      ['anjali.varma', 12],
    ]),
};

export const depositProgrammeOf = stateFor((person: Person) => ({
  code: depositCodeOf(person),
  friends: FRIENDS[person.name]?.() ?? [],
}));

/** The deposit referral programme: ₹300 for the first friend, ₹400 for the second, then ₹500. */
export const depositReferrals = programmeRoutes('/ref/fd', {
  programmeOf: depositProgrammeOf,
  ordersOf: depositsOf,
  // The amount invested plays no part. Index 2 is past the end of the array, so `??` supplies 500
  // from the third investor on.
  benefit: (_, index) => ({ cashbackToOriginal: [300, 400][index] ?? 500 }),
  wrapLink: (oneLink) => ({ fd: { oneLink } }),
});
