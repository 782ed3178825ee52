/*
 * Defines the general referral programme, which counts share purchases, and lists the rewards from
 * it. The programme of a person consists of a code and friends, some of whom are given in advance
 * for demo users. The rewards are derived anew from the orders and friends on each call, not
 * stored.
 */
import type { Reward } from '@/api/ReferralService';
import { roundToPaise } from '../money';
import type { Person } from '../people';
import { shareOrdersOf } from '../shares/orders';
import { COMPANIES } from '../shares/securities';
import { stateFor } from '../state';
import { codeOf, type Friend, friendsOf, hasInvested, pastFriends, type Rules } from './programme';

const FRIENDS: Partial<Record<string, () => Friend[]>> = {
  'Meera Nair': () =>
    pastFriends([
      ['suresh.iyer', 880, 40_000],
      ['priya.raghavan', 845, 1_20_000],
      ['thomas.mathew', 720, 0],
      ['nandini.bhat', 655, 60_000],
      ['harish.shetty', 590],
      ['fatima.khan', 512, 85_000],
      ['ravi.subramaniam', 430, 20_000],
      ['sneha.patil', 344, 15_000],
      ['joseph.kurian', 270, 1_50_000],
      ['meenakshi.sundaram', 233, 45_000],
      ['venkataraghavan.lakshminarayanan', 181],
      ['arun.nambiar', 142, 10_000],
      ['divya.chandran', 96, 30_000],
      ['rekha.joshi', 41, 0],
      ['amit.deshpande', 8],
    ]),
  'Arjun Mehta': () =>
    pastFriends([
      ['karan.malhotra', 140, 50_000],
      ['leila.haddad', 20],
    ]),
};

export const programmeOf = stateFor((person: Person) => ({
  code: codeOf(person),
  friends: FRIENDS[person.name]?.() ?? [],
}));

/**
 * Paid for a friend's investment and for the user's own first purchase. A friend who invests
 * 40,000 brings 200 + 400 = 600.
 */
const CASHBACK = 200;

/** A cashback, and 1% of what the friend invests. */
const earnedBy = (invested: number) => CASHBACK + Math.round(invested / 100);

export const GENERAL_RULES: Rules = {
  programmeOf,
  benefit: (invested) => ({ benefitToReferrer: earnedBy(invested) }),
  ordersOf: shareOrdersOf,
};

const day = new Intl.DateTimeFormat('en-IN', { day: '2-digit', month: 'short', year: 'numeric' });

/**
 * Keeps the exact time for sorting, as the formatted date can't be sorted. `rewardsOf` removes it
 * at the end.
 */
interface Earned extends Reward {
  at: number;
}

/** The 0.25% discount and the cashback on the user's own first share purchase. */
function ownReward(person: Person): Earned[] {
  // Only the first order that hasn't ended counts, and it gives nothing until it is paid.
  const first = shareOrdersOf(person).find(({ ended }) => !ended);
  if (!first?.paidAt) return [];
  const { paidAt: at, displayName: productName, amount } = first;
  // The amount is what remains after the discount, so it is 99.75% of the full price: 9,975 paid
  // means a price of 10,000 and a discount of 25.
  const purchaseDiscount = roundToPaise((amount * 0.25) / 99.75);
  return [{ at, productName, cashback: CASHBACK, purchaseDiscount }];
}

/** Rewards for the first investments of the user and their friends, newest first. */
export function rewardsOf(person: Person, people: readonly Person[]): Reward[] {
  const offered = COMPANIES.filter(({ category }) => category === 'live');
  const byFriends = friendsOf(person, GENERAL_RULES, people).flatMap((friend, index): Earned[] => {
    if (!hasInvested(friend)) return [];
    // The friends' products are picked by position, going round the live companies: with three of
    // them, the friends 0 and 3 get the same one. The index counts friends who haven't invested
    // too.
    const productName = offered[index % offered.length]?.name;
    const { investedAt: at, invested = 0 } = friend;
    return [{ at, productName, cashback: earnedBy(invested), purchaseDiscount: 0 }];
  });
  return [...byFriends, ...ownReward(person)]
    .sort((a, b) => b.at - a.at)
    .map(({ at, ...reward }) => ({
      ...reward,
      date: day.format(at),
      productType: 'Unlisted shares',
    }));
}
