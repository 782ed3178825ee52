/*
 * Turns a person's records across the sandbox's products into the list of milestone badges.
 * `badgesOf` walks `MILESTONES` in order and asks each entry's `isEarned` for the active flag, so
 * nothing is stored: a badge follows from the current orders, trades and KYC state on each call.
 * The investment milestones and the "three kinds" milestone share the predicates in `INVESTED`,
 * whose keys also serve as the `segment` parameter of the badge's app action.
 */
import type { MilestoneBadge } from '@/api/userRecords';
import { bondOrdersOf } from '../bonds/orders';
import { accountOf } from '../bullion/account';
import { stateOf } from '../bullion/trades';
import { depositsOf } from '../deposits/orders';
import { isApproved } from '../kyc/record';
import type { Person } from '../people';
import { shareOrdersOf } from '../shares/orders';
import { sisterAccountOf } from '../sister/account';
import { usAccountOf } from '../usStocks/account';

/**
 * A payment time alone is not enough: an order that carries a non-empty `ended` no longer counts,
 * so a badge can be lost again.
 */
const isPaid = ({ paidAt, ended }: { paidAt?: number; ended?: string }) =>
  paidAt !== undefined && !ended;

/** Per app segment: whether the user has ever invested in it. */
const INVESTED = {
  fd: (person: Person) => depositsOf(person).some(isPaid),
  unlistedEquities: (person: Person) => shareOrdersOf(person).some(isPaid),
  // Bonds may sit in either of two accounts. One paid order in either is enough, and orders in
  // both still make one segment.
  bonds: (person: Person) =>
    bondOrdersOf(person).some(isPaid) ||
    sisterAccountOf(person).orders.some(({ paidAt }) => paidAt),
  // Sales are ignored, and a purchase counts only while `stateOf` reports it as accepted.
  bullion: (person: Person) =>
    accountOf(person).trades.some((trade) => trade.side === 'BUY' && stateOf(trade) === 'accepted'),
  usstocks: (person: Person) => usAccountOf(person).movements.some(({ code }) => code),
};

type Segment = keyof typeof INVESTED;

/**
 * Counts segments, not orders: two fixed deposits and one bond give 2.
 */
const countInvestedSegments = (person: Person): number =>
  Object.values(INVESTED).filter((hasInvested) => hasInvested(person)).length;

interface Milestone {
  /** Base name of its image files. */
  picture: string;
  name: string;
  description: string;
  isEarned(person: Person, friends: number): boolean;
  screen?: string;
  /**
   * Passed to the screen as a parameter; an empty string is sent when it is absent.
   */
  segment?: string;
}

/**
 * Typing `segment` as a key of `INVESTED` means a milestone can't name a segment that has no
 * predicate. The predicate ignores the `friends` argument that `isEarned` also receives.
 */
const firstInvestment = (
  segment: Segment,
  texts: Pick<Milestone, 'picture' | 'name' | 'description'>,
): Milestone => ({ ...texts, segment, isEarned: INVESTED[segment] });

const MILESTONES: readonly Milestone[] = [
  {
    picture: 'start',
    name: 'First step',
    description: 'Sign up and verify your e-mail address',
    isEarned: ({ verified }) => verified,
    segment: 'home',
  },
  {
    picture: 'kyc',
    name: 'Ready to invest',
    description: 'Complete your KYC',
    isEarned: isApproved,
    screen: 'Profile',
  },
  firstInvestment('fd', {
    picture: 'deposit',
    name: 'Safe and sound',
    description: 'Book your first fixed deposit',
  }),
  firstInvestment('unlistedEquities', {
    picture: 'shares',
    name: 'Early bird',
    description: 'Buy shares of a company before its IPO',
  }),
  firstInvestment('bonds', {
    picture: 'bond',
    name: 'Fixed on returns',
    description: 'Invest in your first bond',
  }),
  firstInvestment('bullion', {
    picture: 'gold',
    name: 'Good as gold',
    description: 'Buy digital gold or silver',
  }),
  firstInvestment('usstocks', {
    picture: 'us-stocks',
    name: 'Gone global',
    description: 'Buy your first US stock',
  }),
  {
    picture: 'friends',
    name: 'In good company',
    description: 'Bring a friend to Parvel Money',
    isEarned: (_, friends) => friends > 0,
    screen: 'ReferralScreen',
  },
  {
    picture: 'spread',
    name: 'Well spread',
    description: 'Invest in three kinds of products',
    // A deposit, a bond and a gold purchase give 3 and earn this badge; a fourth kind changes
    // nothing.
    isEarned: (person) => countInvestedSegments(person) >= 3,
    segment: 'home',
  },
];

/** `friends` is the number of referred sign-ups; `file` returns the URL of a badge file. */
export const badgesOf = (
  person: Person,
  friends: number,
  file: (name: string) => string,
): MilestoneBadge[] =>
  MILESTONES.map(({ picture, name, description, isEarned, screen = 'HomeScreen', segment }) => ({
    name,
    description,
    active: isEarned(person, friends),
    activeIcon: file(`${picture}.svg`),
    inActiveIcon: file(`${picture}-locked.svg`),
    animationIcon: file(`${picture}.json`),
    action: { app: { screen, params: { segment: segment ?? '' } } },
  }));
