import type { UnlistedEquityAsset, UnlistedPriceQuote } from '@/api/unlistedRecords';
import { useRequest } from '@/hooks/useRequest';
import { logFailure } from '@/http/logFailure';
import { fetchQuote } from '../quotes';

/** A failed request gives an empty quote, so that the other shares keep their prices. */
const getCurrentPrice = (orders: { isin: string; units: number }[]) =>
  Promise.all(
    orders.map(({ isin, units }) =>
      fetchQuote(isin, units).catch((error): UnlistedPriceQuote => {
        logFailure('Error fetching prices:', error);
        return {};
      }),
    ),
  );

/** Quotes each of a basket's shares for its smallest order. */
export function useConstituentQuotes(constituents: UnlistedEquityAsset[]) {
  const orders = constituents.flatMap(({ ISIN, minUnits }) =>
    ISIN ? { isin: ISIN, units: minUnits || 1 } : [],
  );
  const { data: quotes, isLoading } = useRequest(getCurrentPrice, [orders]);
  const getUnit = (isin?: string) =>
    isin ? quotes?.find(({ ISIN }) => ISIN === isin)?.unitPrice : undefined;
  return { getUnit, isLoading };
}
