/*
 * Turns orders into holdings and sums up their gains. `positionsOf` groups settled orders by ISIN
 * and values them at one day's price, and `portfolioOf` adds the catalogue details to each
 * position. Both the single entries and the total get their figures from `returnsOf`.
 */
import type { UnlistedEquityAsset, UnlistedPortfolio } from '@/api/unlistedRecords';
import { roundToPaise } from '../money';
import { isSettled } from '../orders';
import type { ShareOrder } from './progress';
import { findSecurity, priceOf, type Security } from './securities';

/** A user's holding in one security. */
export interface Position {
  security: Security;
  units: number;
  /**
   * What the settled orders cost, summed from their amounts and not from today's price.
   */
  invested: number;
  /** `price` is per unit; `value` is the total. */
  price: number;
  value: number;
}

/** Positions from the orders settled by `time`, at that day's prices. */
export function positionsOf(orders: readonly ShareOrder[], time = Date.now()): Position[] {
  const settled = orders.filter((order) => isSettled(order, time));
  // The set gives one position per ISIN, in the order of first purchase in the list.
  return [...new Set(settled.map(({ ISIN }) => ISIN))].flatMap((ISIN) => {
    const security = findSecurity(ISIN);
    // An empty array makes `flatMap` drop orders whose security is not found.
    if (!security) return [];
    const own = settled.filter((order) => order.ISIN === ISIN);
    const units = own.reduce((sum, order) => sum + order.units, 0);
    const price = priceOf(security, time);
    return {
      security,
      units,
      invested: roundToPaise(own.reduce((sum, { amount }) => sum + amount, 0)),
      price,
      value: roundToPaise(units * price),
    };
  });
}

/**
 * Works for one position or many. An investment of 50,000 now worth 56,000 gives a profit of 6,000
 * and 12 percent; with nothing invested the percentage is 0, which avoids a division by zero.
 */
export function returnsOf(positions: readonly Pick<Position, 'invested' | 'value'>[]) {
  const invested = roundToPaise(positions.reduce((sum, position) => sum + position.invested, 0));
  const value = roundToPaise(positions.reduce((sum, position) => sum + position.value, 0));
  return {
    amountInvested: invested,
    currentMTM: value,
    profitInAmount: roundToPaise(value - invested),
    profitInPerc: invested ? roundToPaise(((value - invested) / invested) * 100) : 0,
  };
}

/** Holdings by ISIN, and their totals. */
export function portfolioOf(
  positions: readonly Position[],
  assets: readonly UnlistedEquityAsset[],
): UnlistedPortfolio {
  const portfolio: UnlistedPortfolio = {};
  for (const position of positions) {
    const { security, units, price } = position;
    // Without a matching asset these are all undefined, but the holding is still listed with its
    // figures.
    const { ISIN, product, productType, category, shareState, company, offerOnShare, blogs } =
      assets.find((asset) => asset.ISIN === security.ISIN) ?? {};
    portfolio[security.ISIN] = {
      ...returnsOf([position]),
      units,
      price: { units, unitPrice: price },
      product: {
        ...{ ISIN, product, productType, category, shareState, offerOnShare, blogs },
        company: { displayName: company?.displayName, logoUrl: company?.logoUrl },
      },
    };
  }
  // Computed from the sums, not by averaging percentages: 10,000 grown to 12,000 beside an
  // unchanged 30,000 gives 5 percent.
  portfolio.cumulative = returnsOf(positions);
  return portfolio;
}
