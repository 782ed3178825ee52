import dayjs from 'dayjs';

/** Tells an order from another of the same product. Empty where there is only one. */
export const orderedOn = (time?: number | string): string =>
  time ? `Ordered on ${dayjs(time).format('DD MMM, hh:mm a')}. ` : '';
