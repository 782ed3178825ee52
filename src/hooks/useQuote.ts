import { useState } from 'react';
import { type RequestOptions, useRequest } from './useRequest';

const QUOTE_DEBOUNCE_MS = 500;

/**
 * The price of a quantity that the user is still changing. An order may use only `quote`.
 * `lastQuote` can be for an earlier quantity: it is for display, so that figures don't flicker.
 */
export function useQuote<Quote, Asset extends string | number, Quantity>(
  fetchQuote: (asset: Asset, quantity: Quantity) => Promise<Quote>,
  asset: Asset,
  quantity: Quantity,
  { enabled = true, debounceMs = QUOTE_DEBOUNCE_MS }: RequestOptions = {},
) {
  const { data, error, isLoading, reload } = useRequest(fetchQuote, [asset, quantity], {
    enabled,
    debounceMs,
  });
  const [last, setLast] = useState<{ asset: Asset; quote: Quote }>();
  if (data !== undefined && data !== last?.quote) setLast({ asset, quote: data });

  return {
    quote: !enabled || isLoading || error ? undefined : data,
    lastQuote: last?.asset === asset ? last.quote : undefined,
    error,
    isLoading,
    reload,
  };
}
