import type { BullionPricePoint } from '@/api/bullionRecords';

/** Every point known so far, once for each time. One that comes again keeps its place. */
export function mergePrices(
  known: readonly BullionPricePoint[],
  arrived: readonly BullionPricePoint[],
): BullionPricePoint[] {
  const points = new Map(known.map((point) => [point.date_time, point]));
  for (const point of arrived) points.set(point.date_time, point);
  return [...points.values()];
}
