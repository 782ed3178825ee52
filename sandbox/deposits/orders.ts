/*
 * Creates deposits and gives certain users a history of them, looked up by name. Anyone else
 * starts with an empty list.
 */
import { DAY } from '../calendar';
import { newOrderId } from '../orders';
import type { Person } from '../people';
import { stateFor } from '../state';
import type { Deposit } from './deposit';
import { type Issuer, issuerOf, rateOf } from './issuers';

type Booking = [
  product: string,
  months: number,
  amount: number,
  daysAgo: number,
  outcome?: 'unpaid' | 'failed' | 'cancelled',
];

/**
 * Rows must run from the oldest to the newest, since nothing sorts them later. Fractions of a day
 * vary the time: 1.25 is 30 hours ago.
 */
const booked: Record<string, Booking[]> = {
  'Meera Nair': [
    ['SAHBIN', 12, 50_000, 800.2],
    ['BJFLIN', 36, 100_000, 640.35],
    ['STFCIN', 36, 150_000, 410.1],
    ['UTKSIN', 24, 200_000, 265.3],
    ['SMCBIN', 24, 30_000, 120.15, 'cancelled'],
    ['NILSIN', 15, 40_000, 60.4, 'failed'],
    ['UTKSIN', 12, 25_000, 1.25, 'unpaid'],
  ],
  // Booked before he moved abroad.
  'Arjun Mehta': [['UTKSIN', 36, 75_000, 420.3]],
};

/**
 * Stores the rate with the deposit. A tenure that the issuer doesn't offer gets 0 and so earns
 * nothing.
 */
export const newDeposit = (issuer: Issuer, months: number, amount: number): Deposit => ({
  orderId: newOrderId(),
  product: issuer.code,
  amount,
  months,
  rate: rateOf(issuer, months) ?? 0,
  createdAt: Date.now(),
});

/** Oldest first. */
export const depositsOf = stateFor(({ name }: Person): Deposit[] =>
  (booked[name] ?? []).flatMap(([product, months, amount, daysAgo, outcome]) => {
    const issuer = issuerOf(product);
    if (!issuer) return [];
    const createdAt = Date.now() - daysAgo * DAY;
    // The spread comes first so that the past `createdAt` replaces the current time set by
    // `newDeposit`.
    return {
      ...newDeposit(issuer, months, amount),
      createdAt,
      paidAt: outcome ? undefined : createdAt,
      ended: outcome === 'unpaid' ? undefined : outcome,
    };
  }),
);
