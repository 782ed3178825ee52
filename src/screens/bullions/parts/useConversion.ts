import { useState } from 'react';
import type { QuoteInput } from '@/api/BullionsService';
import type { PartnerId, TradeSide } from '@/api/bullionRecords';
import { useIsCovered } from '@/hooks/useIsCovered';
import { useRequest } from '@/hooks/useRequest';
import { priceInputOf } from '@/store/bullions/priceInput';
import { getQuote, getSellQuote } from '@/store/bullions/quotes';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { store, useAppSelector } from '@/store/store';
import type { Quantity } from './entry';

export const quoteInputOf = ({ field, text }: Quantity): Pick<QuoteInput, 'unit' | 'quantity'> => ({
  unit: field === 'amount' ? 'A' : 'W',
  quantity: text,
});

const convert = (side: TradeSide) => async (productId: PartnerId, quantity: Quantity) => {
  const fetchQuote = side === 'BUY' ? getQuote : getSellQuote;
  const quote = await store.dispatch(fetchQuote({ productId, ...quoteInputOf(quantity) }));
  if (!quote) throw new Error('There is no price for this quantity.');
  return priceInputOf(quote, side);
};
const CONVERT = { BUY: convert('BUY'), SELL: convert('SELL') };

const DEBOUNCE_MS = 500;

/**
 * The partner's price for what has been typed, half a second after the last change. It is never
 * that of an earlier text.
 */
export function useConversion(side: TradeSide, quantity: Quantity, enabled: boolean) {
  const { productId } = useAppSelector(selectActiveProduct);
  const isCovered = useIsCovered();
  const [pending, setPending] = useState<Promise<unknown>>();
  const isEnabled = enabled && !isCovered;

  function request(...args: Parameters<(typeof CONVERT)['BUY']>) {
    const conversion = CONVERT[side](...args);
    setPending(conversion);
    return conversion.finally(() =>
      setPending((latest) => (latest === conversion ? undefined : latest)),
    );
  }
  const { data, isLoading } = useRequest(request, [productId, quantity], {
    enabled: isEnabled,
    debounceMs: DEBOUNCE_MS,
  });
  return {
    conversion: data,
    isConverting: isLoading && !data,
    /** The request has been sent. */
    isRequesting: isEnabled && pending !== undefined,
  };
}
