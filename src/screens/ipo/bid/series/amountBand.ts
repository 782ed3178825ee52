import { ONLINE_LIMIT } from '../../series';

/** In rupees. */
export const MINIMUM_BID = 10_000;
/** The most that one UPI mandate may block. */
const APPLICATION_LIMIT = 500_000;

/** `UPI_LIMIT` must be split over several applications; `AMOUNT_LIMIT` can only go offline. */
export type AmountBand = 'BELOW_MINIMUM' | 'ONLINE' | 'UPI_LIMIT' | 'AMOUNT_LIMIT';

export function amountBand(total: number): AmountBand {
  if (total < MINIMUM_BID) return 'BELOW_MINIMUM';
  if (total <= APPLICATION_LIMIT) return 'ONLINE';
  return total <= ONLINE_LIMIT ? 'UPI_LIMIT' : 'AMOUNT_LIMIT';
}
