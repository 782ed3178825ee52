import { useState } from 'react';
import { BondsService } from '@/api/BondsService';
import { useQuote } from '@/hooks/useQuote';
import { errorMessage } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';

const NO_PRICE = 'Something went wrong, unable to get price for the entered units.';

export async function getPrice(product: string, units: number) {
  const request = BondsService.getBondPrice({ product, params: { product, units } });
  const { data } = await requireSuccess(request, { fallback: NO_PRICE });
  if (!data) throw new Error('The response holds no price');
  return data;
}

/** The price follows the units. An error stays until a later request has ended. */
export function useBondPrice(product: string, units: number) {
  const { quote, lastQuote, error, isLoading } = useQuote(getPrice, product, units, {
    enabled: units > 0,
    debounceMs: 0,
  });
  const [lastError, setLastError] = useState(error);
  if (units > 0 && !isLoading && error !== lastError) setLastError(error);

  return {
    bondPrice: lastQuote,
    /** Absent until the price of these very units has arrived. */
    quote,
    priceError: lastError && errorMessage(lastError, NO_PRICE),
    isPriceLoading: isLoading,
  };
}
