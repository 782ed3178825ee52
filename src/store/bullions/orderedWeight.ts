import type { BullionPortfolio } from '@/api/bullionRecords';
import type { BullionsState } from './state';

/** What the user holds of a product before and after an order, in grams. */
export interface WeightChange {
  before: number;
  after: number;
}

/** An order that has been carried out. The partner's holdings follow some time later. */
export interface OrderedWeight extends WeightChange {
  /** As `performance.now()` had it when we heard of that. */
  at: number;
}

/** By then nearly all orders are shown. A page that nobody uses must not ask for ever. */
const ASKING_MS = 60_000;
/** From then on, the partner's holdings count as they are. */
const MAX_DELAY_MS = 15 * 60_000;

/** The partner rounds each order. The smallest one is three times as much. */
const TOLERANCE = 0.0002;

const weightIn = (portfolio: BullionPortfolio, productCode: string) =>
  portfolio[productCode]?.total_quantity ?? 0;

function isMissing({ before, after, at }: OrderedWeight, weight: number, maxDelayMs: number) {
  // Any other weight comes from something that we don't know of, such as another phone's order.
  const isBetween =
    before < after
      ? before - TOLERANCE < weight && weight < after - TOLERANCE
      : after + TOLERANCE < weight && weight < before + TOLERANCE;
  return isBetween && performance.now() - at < maxDelayMs;
}

/** Whether an order of the last minute is missing in these holdings. `maxDelayMs` replaces the minute. */
export const lacksOrder = (
  { orderedWeights }: BullionsState,
  portfolio: BullionPortfolio,
  maxDelayMs = ASKING_MS,
): boolean =>
  Object.entries(orderedWeights).some(
    ([code, ordered]) => ordered && isMissing(ordered, weightIn(portfolio, code), maxDelayMs),
  );

/** In grams, with the orders that the partner doesn't show yet. */
export function heldWeight(
  { portfolio, orderedWeights }: BullionsState,
  productCode: string,
): number {
  const weight = weightIn(portfolio, productCode);
  const ordered = orderedWeights[productCode];
  return ordered && isMissing(ordered, weight, MAX_DELAY_MS) ? ordered.after : weight;
}

/** What buying these grams will change, or selling them if they are negative. */
export const weightChange = (
  bullions: BullionsState,
  productCode: string,
  grams: number,
): WeightChange => ({
  before: weightIn(bullions.portfolio, productCode),
  after: heldWeight(bullions, productCode) + grams,
});
