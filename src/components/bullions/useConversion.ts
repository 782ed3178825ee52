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
 * that of an earlier text. Nothing is requested while `enabled` is false: any request would end
 * the countdown of a locked price.
 */
export function useConversion(side: TradeSide, quantity: Quantity, enabled: boolean) {
  const { productId } = useAppSelector(selectActiveProduct);
  const isCovered = useIsCovered();
  const { data, isLoading } = useRequest(CONVERT[side], [productId, quantity], {
    enabled: enabled && !isCovered,
    debounceMs: DEBOUNCE_MS,
  });
  return { conversion: data, isConverting: isLoading && !data };
}
