import { useEffect, useState } from 'react';
import { hasHoldings } from '@/store/bullions/account';
import { heldWeight } from '@/store/bullions/orderedWeight';
import { getSellQuote } from '@/store/bullions/quotes';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import type { Quantity } from '../parts/entry';
import { useEntry } from '../parts/useEntry';
import { useLimits } from '../parts/useLimits';

interface SaleInput {
  typed?: Quantity;
  sellsAll: boolean;
}

const NOTHING: SaleInput = { sellsAll: false };

/** What the user has typed or ticked. */
export function useSaleInput() {
  const [input, setInput] = useState(NOTHING);
  return { input, setInput, clear: () => setInput(NOTHING) };
}

/** How much of the active product the user wants to sell. */
export function useSaleEntry(
  { input, setInput }: ReturnType<typeof useSaleInput>,
  isTyping: boolean,
) {
  const dispatch = useAppDispatch();
  const { productId, productCode } = useAppSelector(selectActiveProduct);
  const held = useAppSelector(({ bullions }) =>
    hasHoldings(bullions) ? heldWeight(bullions, productCode) : undefined,
  );
  const limits = useLimits('SELL');
  const { typed } = input;
  const sellsAll = input.sellsAll && held !== undefined;

  const quantity: Quantity | undefined = sellsAll ? { field: 'gram', text: String(held) } : typed;
  const { fields, conversion, isRequesting, isValid } = useEntry(
    'SELL',
    quantity,
    { ...limits, held },
    isTyping,
  );
  // Explains the message when everything is worth too little.
  const amount = sellsAll && conversion ? String(conversion.amount) : fields.amount;

  useEffect(() => {
    if (!productId) return; // the user has just signed out
    void dispatch(getSellQuote({ productId, unit: 'W', quantity: '1' })); // the price of a gram
  }, [dispatch, productId]);

  return {
    held,
    quantity,
    sellsAll,
    isRequesting,
    fields: { ...fields, amount },
    isValid: isValid && !fields.isConverting && held !== undefined,
    setTyped: (text: Quantity) => setInput({ typed: text, sellsAll: false }),
    /** The weight stays in its field when the box is unchecked. */
    setAll: (isChecked: boolean) => setInput({ typed: quantity, sellsAll: isChecked }),
  };
}
