/*
 * Works out what a user owns of one asset and what it has earned. Settled orders give the units
 * and the money invested, and each payment of the offer is then weighted with the units held
 * before its date. These payouts feed the coupon lists, the yield and the absolute return.
 */
import type { PortfolioRecord } from '@/api/bondRecords';
import { roundToPaise } from '../money';
import { isSettled } from '../orders';
import type { Offer } from './catalogue/offer';
import type { BondOrder } from './order';
import { yieldOf } from './payments';
import { couponRow, sumOf } from './quote';

const unitsOf = (orders: readonly BondOrder[]): number =>
  orders.reduce((sum, { units }) => sum + units, 0);

/** A user's holding in one asset, summed over their settled orders. */
export function holdingOf(
  offer: Offer,
  orders: readonly BondOrder[],
  now = Date.now(),
): PortfolioRecord {
  const bought = orders.filter((order) => order.product === offer.product && isSettled(order, now));
  const units = unitsOf(bought);
  // Returns early because the percentage below divides by the amount invested.
  if (units === 0) return { pfStats: { mtm: 0, units, userInvestedAmnt: 0 } };

  const payouts = offer.payments
    .map((payment) => {
      // Only units bought before the payment date earn this coupon.
      const held = unitsOf(bought.filter(({ createdAt }) => createdAt < payment.time));
      return { time: payment.time, row: couponRow(payment, held) };
    })
    .filter(({ row }) => row.CouponPerMonth > 0);
  // A coupon due exactly now counts as past, so none is listed twice or lost.
  const pastCoupons = payouts.filter(({ time }) => time <= now).map(({ row }) => row);
  const futureCoupons = payouts.filter(({ time }) => time > now).map(({ row }) => row);
  const userInvestedAmnt = roundToPaise(bought.reduce((sum, { amount }) => sum + amount, 0));
  const mtm = roundToPaise(units * offer.priceOn(now));
  // Value plus coupons received, less cost: 30,300 + 500 - 30,000 gives 800, or 2.67%.
  const gain = mtm + sumOf(pastCoupons) - userInvestedAmnt;
  return {
    pfStats: { mtm, units, userInvestedAmnt, pastCoupons, futureCoupons },
    userXirr: yieldOf([
      ...bought.map(({ createdAt, amount }) => ({ time: createdAt, amount: -amount })),
      ...payouts.map(({ time, row }) => ({ time, amount: row.CouponPerMonth })),
    ]),
    absoluteReturns: roundToPaise((gain / userInvestedAmnt) * 100),
  };
}
