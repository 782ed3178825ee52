import { roundToPaise } from '../money';
import { addMonths } from './calendar';

const YEAR = 365 * 24 * 60 * 60_000;

/** What one unit pays on one day, in rupees. */
export interface Payment {
  time: number;
  interest: number;
  principal: number;
}

export interface Terms {
  faceValue: number;
  /** Percent a year. */
  coupon: number;
  /** Months from one coupon to the next. */
  every: 1 | 3 | 6 | 12;
  /** In months. */
  tenure: number;
  matures: number;
  /** Every coupon brings back a part of the principal, instead of all of it at the end. */
  repaysInParts?: boolean;
}

/** Money that moves on one day; what the investor pays is negative. */
export interface Flow {
  time: number;
  amount: number;
}

/** All payments of a bond's life. */
export function paymentsOf({
  faceValue,
  coupon,
  every,
  repaysInParts,
  ...terms
}: Terms): Payment[] {
  const count = terms.tenure / every;
  const part = repaysInParts ? roundToPaise(faceValue / count) : 0;
  let owed = faceValue;
  return Array.from({ length: count }, (_, index) => {
    const left = count - 1 - index;
    const interest = roundToPaise((owed * coupon * every) / 1200);
    const principal = left === 0 ? roundToPaise(owed) : part;
    owed -= principal;
    return { time: addMonths(terms.matures, -left * every), interest, principal };
  });
}

export const totalOf = ({ interest, principal }: Payment): number => interest + principal;

/** The interest that one unit has earned since its last coupon. */
export function accruedInterest(terms: Terms, now: number): number {
  const next = paymentsOf(terms).find(({ time }) => time > now);
  if (!next) return 0;
  const last = addMonths(next.time, -terms.every);
  return roundToPaise((next.interest * Math.max(0, now - last)) / (next.time - last));
}

/** What flows in the future are worth now to somebody who earns this yield, in percent a year. */
export const presentValue = (flows: readonly Flow[], percent: number, now: number): number =>
  flows.reduce(
    (sum, { time, amount }) => sum + amount / (1 + percent / 100) ** ((time - now) / YEAR),
    0,
  );

/** The yield of an investment, in percent a year: the rate at which all its flows add up to nothing. */
export function yieldOf(flows: readonly Flow[]): number {
  const start = Math.min(...flows.map(({ time }) => time));
  let [low, high] = [-99, 1000];
  while (high - low > 0.0001) {
    const middle = (low + high) / 2;
    if (presentValue(flows, middle, start) > 0) low = middle;
    else high = middle;
  }
  return roundToPaise(low);
}
