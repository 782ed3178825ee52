import dayjs from 'dayjs';

/** Tells an order from another of the same product. Empty where there is only one. */
export const orderedOn = (time?: number | string): string =>
  time ? `Ordered on ${dayjs(time).format('DD MMM, hh:mm a')}. ` : '';

/** Tells an order from the user's others of the same asset. Empty if it is the only one. */
export const orderedAmong = (order: { startedAt: number }, ofAsset: readonly unknown[]): string =>
  ofAsset.length > 1 ? orderedOn(order.startedAt).trim() : '';
