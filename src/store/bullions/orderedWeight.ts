import type { BullionsState } from './state';

/** What the user holds of a product before and after an order, in grams. */
export interface WeightChange {
  before: number;
  after: number;
}

const listedWeight = ({ portfolio }: BullionsState, productCode: string) =>
  portfolio[productCode]?.total_quantity ?? 0;

/** Whether the partner's holdings don't show an order yet: they are as they were before it. */
export const lacksOrder = (bullions: BullionsState): boolean =>
  Object.entries(bullions.orderedWeights).some(
    ([code, ordered]) => ordered?.before === listedWeight(bullions, code),
  );

/** In grams, with the orders that the partner doesn't show yet. */
export function heldWeight(bullions: BullionsState, productCode: string): number {
  const weight = listedWeight(bullions, productCode);
  const ordered = bullions.orderedWeights[productCode];
  return ordered?.before === weight ? ordered.after : weight;
}

/** What buying these grams will change, or selling them if they are negative. */
export const weightChange = (
  bullions: BullionsState,
  productCode: string,
  grams: number,
): WeightChange => ({
  before: listedWeight(bullions, productCode),
  // Without floating-point noise: whoever sells all enters it.
  after: Number((heldWeight(bullions, productCode) + grams).toFixed(8)),
});
