import type { ReferralActivity } from '@/api/ReferralService';
import { DAY } from '../calendar';
import type { Person } from '../people';

/** Somebody who has been invited. Times may lie ahead: friends take a while. */
export interface Friend {
  email: string;
  invitedAt: number;
  signedUpAt?: number;
  /** When they invested for the first time, and how many rupees. */
  investedAt?: number;
  invested?: number;
}

export interface Programme {
  /** By which invited friends are known to come from this user. */
  code: string;
  friends: Friend[];
}

export const codeOf = ({ userId }: Person): string => `PVM${userId.slice(-5).toUpperCase()}`;

/** The programme for deposits knows its users by another one. */
export const depositCodeOf = (person: Person): string => `FD${codeOf(person)}`;

/** Days since the invitation, and what has come of it: nothing, an account, or an investment. */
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

/** Why a friend can't be invited; undefined when nothing speaks against it. */
export function refusalOf(
  { code, friends }: Programme,
  sent: { refCode?: string; referral?: string },
  { user, people }: { user: Person; people: readonly Person[] },
): string | undefined {
  const email = String(sent.referral ?? '').toLowerCase();
  if (sent.refCode !== code) return 'This referral code is not valid.';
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

/** Two of three friends sign up within half a minute, and invest a minute later. */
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

/** What the user earns by a friend's first investment; `place` counts the friends before who invested. */
export type Benefit = (invested: number, place: number) => NonNullable<ReferralActivity['data']>;

const amountOf = ({ benefitToReferrer = 0, cashbackToOriginal = 0 }: ReturnType<Benefit>) =>
  benefitToReferrer + cashbackToOriginal;

const hasCome = (time: number | undefined) => time !== undefined && time <= Date.now();

type Investor = Friend & Required<Pick<Friend, 'investedAt' | 'invested'>>;

export const hasInvested = (friend: Friend): friend is Investor =>
  hasCome(friend.investedAt) && friend.invested !== undefined;

/** What every friend has done by now, and what it adds up to. */
export function activitiesOf({ friends }: Programme, benefit: Benefit, people: readonly Person[]) {
  const registered = friends.filter(
    ({ email, signedUpAt }) =>
      hasCome(signedUpAt) || people.some((person) => person.email === email),
  );
  const earned = new Map<Friend, ReturnType<Benefit>>(
    registered
      .filter(hasInvested)
      .map((friend, place) => [friend, benefit(friend.invested, place)]),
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
