import { roundToPaise } from '../money';
import { addMonths } from './calendar';

const YEAR = 365 * 24 * 60 * 60_000;

/** A payout per unit, in rupees. */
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
  /** Amortising: every coupon repays some principal, instead of all of it at maturity. */
  repaysInParts?: boolean;
}

/** A cash flow; negative when the investor pays. */
export interface CashFlow {
  time: number;
  amount: number;
}

/** The full payout schedule of a bond. */
export function paymentsOf({
  faceValue,
  coupon,
  every,
  repaysInParts,
  ...terms
}: Terms): Payment[] {
  const count = terms.tenure / every;
  const instalment = repaysInParts ? roundToPaise(faceValue / count) : 0;
  let owed = faceValue;
  return Array.from({ length: count }, (_, index) => {
    const left = count - 1 - index;
    const interest = roundToPaise((owed * coupon * every) / 1200);
    const principal = left === 0 ? roundToPaise(owed) : instalment;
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

/** Present value of cash flows at an annual yield given in percent. */
export const presentValue = (flows: readonly CashFlow[], percent: number, now: number): number =>
  flows.reduce(
    (sum, { time, amount }) => sum + amount / (1 + percent / 100) ** ((time - now) / YEAR),
    0,
  );

/** XIRR in percent: the annual rate at which the net present value is zero, found by bisection. */
export function yieldOf(flows: readonly CashFlow[]): number {
  const start = Math.min(...flows.map(({ time }) => time));
  let [low, high] = [-99, 1000];
  while (high - low > 0.0001) {
    const middle = (low + high) / 2;
    if (presentValue(flows, middle, start) > 0) low = middle;
    else high = middle;
  }
  return roundToPaise(low);
}
