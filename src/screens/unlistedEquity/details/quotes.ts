import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import type { UnlistedPriceQuote } from '@/api/unlistedRecords';
import { inIndia } from '@/utils/dates';

/** The trade date of quotes and orders. */
export const today = () => inIndia().format('MM/DD/YYYY');

/** Today's price of these units. It is empty if the server sends none. */
export async function fetchQuote(isin: string, units: number): Promise<UnlistedPriceQuote> {
  const params = { units, tradeDate: today() };
  return (await UnlistedEquityService.getPrice({ isin, params })).data.data ?? {};
}
