import dayjs from 'dayjs';

/** Tells an order from another of the same product. Empty where there is only one. */
export const orderedOn = (time?: number | string): string =>
  time ? `Ordered on ${dayjs(time).format('DD MMM, hh:mm a')}. ` : '';

const LATE_MS = 10 * 60_000;

/**
 * Tells an order from the user's others of the same asset: by its time, and by a `detail` if another was
 * placed in the same minute. Empty if it is the only one, and the news of it isn't so late that there may have been
 * others since.
 */
export function orderedAmong(
  order: { startedAt: number },
  ofAsset: readonly { startedAt: number }[],
  detail: string,
): string {
  if (ofAsset.length < 2 && Date.now() - order.startedAt < LATE_MS) return '';
  const time = orderedOn(order.startedAt);
  const isShared = ofAsset.filter(({ startedAt }) => orderedOn(startedAt) === time).length > 1;
  return (isShared ? time + detail : time).trim();
}
