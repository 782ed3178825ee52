import type { Person } from '../people';
import { stateFor } from '../state';
import { programmeAnswers } from './answers';
import { depositCodeOf, type Friend, pastFriends } from './programme';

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

const depositProgrammeOf = stateFor((person: Person) => ({
  code: depositCodeOf(person),
  friends: FRIENDS[person.name]?.() ?? [],
}));

/** The referral programme for deposits: more for the second friend, and most from the third on. */
export const depositReferrals = programmeAnswers('/ref/fd', {
  programmeOf: depositProgrammeOf,
  benefit: (_, place) => ({ cashbackToOriginal: [300, 400][place] ?? 500 }),
  wrapLink: (oneLink) => ({ fd: { oneLink } }),
});
