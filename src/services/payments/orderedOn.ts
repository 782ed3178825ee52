import dayjs from 'dayjs';

/** Tells an order from another of the same product. Empty where there is only one. */
export const orderedOn = (time?: number | string): string =>
  time ? `Ordered on ${dayjs(time).format('DD MMM, hh:mm a')}. ` : '';

const LATE_MS = 10 * 60_000;

/**
 * Tells an order from the user's others of the same asset: by its time, and by a `detail` if another was
 * placed in the same minute. Empty if it is the only one, and the news of it isn't so late that there may have been
 * others since. An order from a time to come was placed before the phone's clock was set back: no list shows that time.
 */
export function orderedAmong(
  order: { startedAt: number },
  ofAsset: readonly { startedAt: number }[],
  detail: string,
): string {
  const age = Date.now() - order.startedAt;
  if (age < 0) return detail;
  if (ofAsset.length < 2 && age < LATE_MS) return '';
  const time = orderedOn(order.startedAt);
  const isShared = ofAsset.filter(({ startedAt }) => orderedOn(startedAt) === time).length > 1;
  return (isShared ? time + detail : time).trim();
}
