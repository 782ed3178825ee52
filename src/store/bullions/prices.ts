import type { BullionPricePoint } from '@/api/bullionRecords';

/** Merges price points by timestamp. A repeated point replaces the old one in place. */
export function mergePrices(
  stored: readonly BullionPricePoint[],
  incoming: readonly BullionPricePoint[],
): BullionPricePoint[] {
  const points = new Map(stored.map((point) => [point.date_time, point]));
  for (const point of incoming) points.set(point.date_time, point);
  return [...points.values()];
}
