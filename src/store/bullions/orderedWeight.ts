import type { BullionsState } from './state';

/** What an order makes of the user's holding of a product, in grams. */
export interface WeightChange {
  /** What the partner may still show: the weight before this order, and before each one that it lacks. */
  earlier: number[];
  after: number;
}

type Holdings = Pick<BullionsState, 'portfolio' | 'orderedWeights'>;

/** The key of the partner's totals. */
const ALL = 'ALL';

/** The partner may round the last of its four decimals differently. */
const isSame = (a: number, b: number) => Math.abs(a - b) < 0.00015;

const listedWeight = ({ portfolio }: Holdings, productCode: string) =>
  portfolio[productCode]?.total_quantity ?? 0;

function mayLack(holdings: Holdings, productCode: string): boolean {
  const listed = listedWeight(holdings, productCode);
  const { earlier = [] } = holdings.orderedWeights[productCode] ?? {};
  return earlier.some((weight) => isSame(weight, listed));
}

/**
 * Whether the partner may still have to show an order. Who buys and sells at once holds as much as
 * before, so a weight can look right without either.
 */
export const mayLackOrder = (holdings: Holdings): boolean =>
  Object.keys(holdings.orderedWeights).some((code) => mayLack(holdings, code));

/** In grams, with the orders that the partner doesn't show yet. */
export function heldWeight(holdings: Holdings, productCode: string): number {
  const listed = listedWeight(holdings, productCode);
  const after = holdings.orderedWeights[productCode]?.after ?? listed;
  return mayLack(holdings, productCode) && !isSame(after, listed) ? after : listed;
}

/** Whether the partner's amounts for a product, or its totals, are those of another weight. */
export const lacksOrder = (holdings: Holdings, productCode = ALL): boolean =>
  productCode === ALL
    ? Object.keys(holdings.orderedWeights).some((code) => lacksOrder(holdings, code))
    : heldWeight(holdings, productCode) !== listedWeight(holdings, productCode);

/** The products that the user has invested in, with those that the partner doesn't show yet. */
export function investedProducts(holdings: Holdings): string[] {
  const { portfolio, orderedWeights } = holdings;
  const codes = new Set([...Object.keys(portfolio), ...Object.keys(orderedWeights)]);
  codes.delete(ALL);
  return [...codes].filter((code) =>
    lacksOrder(holdings, code) ? heldWeight(holdings, code) > 0 : portfolio[code]?.invested_amount,
  );
}

/** What buying these grams will change, or selling them if they are negative. */
export function weightChange(holdings: Holdings, productCode: string, grams: number): WeightChange {
  const held = heldWeight(holdings, productCode);
  const { earlier = [] } = holdings.orderedWeights[productCode] ?? {};
  return {
    earlier: mayLack(holdings, productCode) ? [...earlier, held] : [held],
    // Without floating-point noise: whoever sells all enters it.
    after: Number((held + grams).toFixed(8)),
  };
}
