import type { ReferralActivity } from '@/api/ReferralService';
import { DAY } from '../calendar';
import type { Person } from '../people';

/** An invited friend. Timestamps may be in the future, to simulate later activity. */
export interface Friend {
  email: string;
  invitedAt: number;
  signedUpAt?: number;
  /** Time and amount (in rupees) of the first investment. */
  investedAt?: number;
  invested?: number;
}

export interface Programme {
  /** The user's referral code. */
  code: string;
  friends: Friend[];
}

export const codeOf = ({ userId }: Person): string => `PVM${userId.slice(-5).toUpperCase()}`;

/** The deposit programme uses a separate code. */
export const depositCodeOf = (person: Person): string => `FD${codeOf(person)}`;

/**
 * `days` since the invitation. `invested` is absent if the friend never signed up, and 0 if they
 * signed up without investing.
 */
type Past = [email: string, days: number, invested?: number];

export function pastFriends(past: Past[]): Friend[] {
  return past.map(([email, days, invested]) => {
    const invitedAt = Date.now() - days * DAY;
    return {
      email: `${email}@mail.example`,
      invitedAt,
      signedUpAt: invested === undefined ? undefined : invitedAt + 2 * DAY,
      investedAt: invested ? invitedAt + 9 * DAY : undefined,
      invested,
    };
  });
}

/** Returns the refusal message if the friend can't be invited. */
export function validateInvite(
  { code, friends }: Programme,
  body: { refCode?: string; referral?: string },
  { user, people }: { user: Person; people: readonly Person[] },
): string | undefined {
  const email = String(body.referral ?? '').toLowerCase();
  if (body.refCode !== code) return 'This referral code is not valid.';
  if (!/^\S+@\S+\.\S{2,}$/.test(email)) return 'Please enter a valid e-mail address.';
  if (email === user.email.toLowerCase()) return 'You cannot invite yourself.';
  if (friends.some((friend) => friend.email === email)) {
    return 'You have already invited this friend.';
  }
  if (people.some((person) => person.email.toLowerCase() === email)) {
    return 'This friend already has an account with Parvel Money.';
  }
  return undefined;
}

/** Two out of three friends sign up after 30 seconds and invest a minute later. */
export function invite({ friends }: Programme, email: string): void {
  const invitedAt = Date.now();
  const friend: Friend = { email: email.toLowerCase(), invitedAt };
  if (friends.length % 3 !== 2) {
    friend.signedUpAt = invitedAt + 30_000;
    friend.investedAt = invitedAt + 90_000;
    friend.invested = 25_000;
  }
  friends.push(friend);
}

/** Adds a friend who has signed up with the user's code; they may have been invited before. */
export function addSignUp({ friends }: Programme, email: string): void {
  const now = Date.now();
  const invited = friends.find((friend) => friend.email === email);
  if (invited) invited.signedUpAt = now;
  else friends.push({ email, invitedAt: now, signedUpAt: now });
}

/**
 * The reward for a friend's first investment; `index` is the number of friends who invested
 * earlier.
 */
export type Benefit = (invested: number, index: number) => NonNullable<ReferralActivity['data']>;

const amountOf = ({ benefitToReferrer = 0, cashbackToOriginal = 0 }: ReturnType<Benefit>) =>
  benefitToReferrer + cashbackToOriginal;

const isPast = (time: number | undefined) => time !== undefined && time <= Date.now();

type Investor = Friend & Required<Pick<Friend, 'investedAt' | 'invested'>>;

export const hasInvested = (friend: Friend): friend is Investor =>
  isPast(friend.investedAt) && friend.invested !== undefined;

export interface Rules {
  programmeOf(person: Person): Programme;
  benefit: Benefit;
  /** What the person has ordered in this programme's products, oldest first. */
  ordersOf(person: Person): { paidAt?: number; ended?: string; amount: number }[];
}

/** The user's friends. Those with an account in this sandbox have invested what they bought. */
export const friendsOf = (
  person: Person,
  { programmeOf, ordersOf }: Rules,
  people: readonly Person[],
): Friend[] =>
  programmeOf(person).friends.map((friend) => {
    const account = people.find(({ email }) => email === friend.email);
    if (!account) return friend;
    const first = ordersOf(account).find(({ paidAt, ended }) => paidAt && !ended);
    return { ...friend, investedAt: first?.paidAt, invested: first?.amount };
  });

/** Each friend's activity so far, and the totals. */
export function activitiesOf(user: Person, rules: Rules, people: readonly Person[]) {
  const friends = friendsOf(user, rules, people);
  const registered = friends.filter(
    ({ email, signedUpAt }) =>
      isPast(signedUpAt) || people.some((person) => person.email === email),
  );
  const earned = new Map<Friend, ReturnType<Benefit>>(
    registered
      .filter(hasInvested)
      .map((friend, index) => [friend, rules.benefit(friend.invested, index)]),
  );
  const activity = friends.map((friend): ReferralActivity => {
    const { email, invitedAt, signedUpAt = invitedAt, investedAt } = friend;
    const invited = { email, type: 'referral', subType: 'signup' };
    if (!registered.includes(friend)) return { ...invited, ts: invitedAt, status: 'pending' };
    const signUp = { ...invited, ts: signedUpAt, status: 'done' };
    const data = earned.get(friend);
    const investment = {
      type: 'investment',
      subType: 'firstInvestment',
      ts: data ? investedAt : signedUpAt,
      status: data ? 'done' : 'pending',
      data,
    };
    return { ...signUp, actions: [signUp, investment] };
  });
  return {
    activity,
    totalRewards: [...earned.values()].reduce((sum, data) => sum + amountOf(data), 0),
    registered: registered.length,
    pending: friends.length - registered.length,
  };
}
