/*
 * Builds the record of a new order from a quote. The quote supplies the price, the benefits and,
 * where there is one, the distribution over the constituents; `divide` then spreads the amount to
 * be paid over them. Storing the order is left to the caller.
 */
import { roundToPaise } from '../money';
import { newOrderId } from '../orders';
import type { ShareOrder } from './progress';
import { quote } from './quote';
import { findSecurity, isBasket, type Security } from './securities';

/** Splits a total in proportion to `amounts`. The last share absorbs the rounding remainder. */
export function divide(total: number, amounts: readonly number[]): number[] {
  // For a total of 100 and three equal amounts, `left` goes from 100 to 66.67 to 33.34, so the
  // shares are 33.33, 33.33 and 33.34 and add up exactly. An empty list returns an empty list.
  const sum = amounts.reduce((a, b) => a + b, 0);
  let left = total;
  return amounts.map((amount, index) => {
    const share = index === amounts.length - 1 ? left : roundToPaise((total * amount) / sum);
    left = roundToPaise(left - share);
    return share;
  });
}

/** Creates an order at the prices of `time`. A user's first order is discounted. */
export function newOrder(
  security: Security,
  units: number,
  { isFirst, time = Date.now() }: { isFirst: boolean; time?: number },
): ShareOrder {
  const { unitPrice, benefits, distribution } = quote(security, units, isFirst, time);
  const amount = benefits.total.withBenefitAmount;
  // Without a limit the comparison below is with infinity, so no order gets a rejection reason.
  const { approvedUpTo = Number.POSITIVE_INFINITY } = security.units;
  // The members' amounts serve only as weights: what they are given adds up to the discounted
  // total.
  const amounts = divide(amount, distribution?.map((member) => member.amount) ?? []);
  return {
    orderId: newOrderId(),
    productType: 'unlistedEquities',
    product: security.product,
    ISIN: security.ISIN,
    displayName: security.name,
    units,
    unitPrice,
    amount,
    createdAt: time,
    workingDays: isBasket(security) ? 3 : (security.more?.settlementDays?.value ?? 3),
    rejectionReason:
      units > approvedUpTo
        ? `The board of ${security.name} did not approve the transfer of so many shares.`
        : undefined,
    constituents: distribution?.map(({ ISIN, units: count }, index) => {
      // A constituent that can't be found keeps its ISIN but gets an empty product and name.
      const { product = '', name = '' } = findSecurity(ISIN) ?? {};
      return { ISIN, product, displayName: name, units: count, amount: amounts[index] ?? 0 };
    }),
  };
}
