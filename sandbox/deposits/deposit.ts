/*
 * Derives a deposit's status, maturity and interest from its stored times and the current time, so
 * nothing has to be updated as time passes. Net worth builds on these and adds up only the
 * deposits that are confirmed and not yet matured.
 */
import dayjs, { type Dayjs } from 'dayjs';
import type { FdNetWorth, FdTransaction } from '@/api/FdService';
import { roundToPaise } from '../money';
import { isSettled } from '../orders';

export interface Deposit {
  orderId: string;
  /** The offer's code. */
  product: string;
  /** In rupees. */
  amount: number;
  months: number;
  /** Percent a year. */
  rate: number;
  createdAt: number;
  paidAt?: number;
  /**
   * Takes precedence over the payment: once set, it is the status.
   */
  ended?: 'failed' | 'cancelled';
}

export function statusOf(deposit: Deposit, now = Date.now()): NonNullable<FdTransaction['status']> {
  return deposit.ended ?? (isSettled(deposit, now) ? 'success' : 'pending');
}

/** Interest runs from the day of the payment. */
const startOf = ({ paidAt, createdAt }: Deposit) => paidAt ?? createdAt;

/**
 * Calendar months, cut to the last day of a shorter month: 31 January plus one month is 29
 * February in a leap year.
 */
export const maturityOf = (deposit: Deposit): Dayjs =>
  dayjs(startOf(deposit)).add(deposit.months, 'month');

/** True once the deposit is confirmed, until it matures. */
export const isHeld = (deposit: Deposit, now = Date.now()): boolean =>
  statusOf(deposit, now) === 'success' && maturityOf(deposit).valueOf() > now;

/** Interest earned so far, compounded quarterly. */
export function interestOf(deposit: Deposit, now = Date.now()): number {
  const start = startOf(deposit);
  const elapsed = (now - start) / (maturityOf(deposit).valueOf() - start);
  // Clamped so that interest is 0 before the start and stops growing at maturity. Halfway through
  // 12 months this is 4 * 0.5 = 2 quarters.
  const quarters = (deposit.months / 3) * Math.min(Math.max(elapsed, 0), 1);
  // Dividing by 400 turns percent a year into a fraction per quarter: 8 becomes 0.02.
  return roundToPaise(deposit.amount * ((1 + deposit.rate / 400) ** quarters - 1));
}

const sum = (amounts: number[]) =>
  roundToPaise(amounts.reduce((total, amount) => total + amount, 0));

export function netWorthOf(deposits: Deposit[], now = Date.now()): Required<FdNetWorth> {
  const held = deposits.filter((deposit) => isHeld(deposit, now));
  const invested = sum(held.map(({ amount }) => amount));
  const interest = sum(held.map((deposit) => interestOf(deposit, now)));
  return {
    totalInvestedAmount: { amount: invested },
    totalInterestEarned: { amount: interest },
    currentAmount: { amount: sum([invested, interest]) },
  };
}
