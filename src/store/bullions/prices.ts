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

const MONTH_MS = 30 * 24 * 60 * 60_000;

/** Whether the history of five years has been loaded, and not only that of the last week. */
export const hasLongHistory = (points: readonly BullionPricePoint[] = []): boolean =>
  points.some(({ date_time }) => Date.now() - Date.parse(date_time) > MONTH_MS);
