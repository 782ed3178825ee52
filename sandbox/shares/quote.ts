/*
 * Prices a number of units of a share or basket on a given day. Shares can get cheaper by volume
 * through their ladder, while baskets list what each member contributes instead. The first-order
 * discount is reported separately and leaves `amount` unchanged.
 */
import type { UnlistedPriceQuote } from '@/api/unlistedRecords';
import { roundToPaise } from '../money';
import { isBasket, priceOf, type Security } from './securities';

/** First-order benefits: a discount in percent and a voucher in rupees. */
const WELCOME = { percent: 0.25, cashBack: 200 };

/** The tick size for rounding volume-discounted prices. */
export function priceStep(price: number): number {
  if (price >= 1000) return 1;
  return price >= 100 ? 0.5 : 0.05;
}

/**
 * `discount` is a fraction: 0.02 off 1180 gives 1156.4, which the step of 1 rounds to 1156.
 */
function discounted(price: number, discount: number): number {
  const step = priceStep(price);
  return roundToPaise(Math.round((price * (1 - discount)) / step) * step);
}

/** The quote for `units` at that day's price. */
export function quote(security: Security, units: number, isFirst: boolean, time = Date.now()) {
  const price = priceOf(security, time);
  const rows = isBasket(security) ? [] : (security.ladder ?? []);
  const priceLadder = rows.map((row) => [...row, discounted(price, row[2])]);
  // Takes the last row whose minimum is reached, so rows must ascend. Index 3 is the discounted
  // price appended above; below the first minimum there is no rate and the full price applies.
  const rate = priceLadder.findLast(([from = 0]) => units >= from)?.[3];
  const unitPrice = rate ?? price;
  const amount = roundToPaise(unitPrice * units);
  // `percent` is already in percent, so 11,800 gives a discount of 29.50.
  const discountAmount = isFirst ? roundToPaise((amount * WELCOME.percent) / 100) : 0;
  return {
    ISIN: security.ISIN,
    unitPrice,
    amount,
    benefits: {
      total: {
        discountPerc: isFirst ? WELCOME.percent : 0,
        discountAmount,
        withBenefitAmount: roundToPaise(amount - discountAmount),
      },
      referralBenefits: { cashBackToReferralOnFirstTxn: isFirst ? WELCOME.cashBack : 0 },
      ...(priceLadder.length > 0 && { staggeredPrice: { priceLadder } }),
    },
    ...(isBasket(security) && {
      distribution: security.members.map((member) => {
        const memberPrice = priceOf(member.company, time);
        return {
          ISIN: member.company.ISIN,
          units: member.units * units,
          unitPrice: memberPrice,
          amount: roundToPaise(memberPrice * member.units * units),
        };
      }),
    }),
  } satisfies UnlistedPriceQuote;
}
