import type { CouponRow, PriceRecord } from '@/api/bondRecords';
import { dayOf, usDate } from '../calendar';
import { roundToPaise } from '../money';
import type { Benefit } from './benefit';
import type { Offer } from './catalogue/offer';
import { type Payment, totalOf, yieldOf } from './payments';

/** One payout, scaled to `units`. */
export function couponRow(payment: Payment, units: number): Required<CouponRow> {
  const interest = roundToPaise(payment.interest * units);
  const principal = roundToPaise(payment.principal * units);
  return {
    'Payment Dates': usDate(payment.time),
    CouponPerMonth: roundToPaise(interest + principal),
    principalPerMonth: principal,
    justCouponPerMonth: interest,
    principalPayoutAmount: principal,
    justCoupon: interest,
  };
}

export const sumOf = (rows: readonly Required<CouponRow>[]): number =>
  roundToPaise(rows.reduce((sum, { CouponPerMonth }) => sum + CouponPerMonth, 0));

/** Today's price and the future payouts for `units`. */
export function quote(offer: Offer, units: number, benefit: Benefit, now = Date.now()) {
  const { payments, issued, priceOn, accruedOn } = offer;
  const Price = priceOn(now);
  const fullAmount = roundToPaise(Price * units);
  const discountForReferal = roundToPaise(fullAmount * benefit.rate);
  const upcoming = payments.filter(({ time }) => time > now);
  const futureCoupons = upcoming.map((payment) => couponRow(payment, units));
  return {
    fullAmount,
    Price,
    userAmount: roundToPaise(fullAmount - discountForReferal),
    accruedInterest: roundToPaise(accruedOn(now) * units),
    ytm: yieldOf([
      { time: Math.max(dayOf(now), issued), amount: -Price * (1 - benefit.rate) },
      ...upcoming.map((payment) => ({ time: payment.time, amount: totalOf(payment) })),
    ]),
    futureCoupons,
    totalAmountAtMaturity: sumOf(futureCoupons),
    referralBenefits: {
      ...benefit.responseFields,
      discountForReferal,
      discountInPercForUser: benefit.rate * 100,
    },
  } satisfies PriceRecord & { fullAmount: number };
}
