import { useEffect, useState } from 'react';
import type { Quantity } from '@/components/bullions/entry';
import { useEntry } from '@/components/bullions/useEntry';
import { useLimits } from '@/components/bullions/useLimits';
import { hasHoldings } from '@/store/bullions/account';
import { getSellQuote } from '@/store/bullions/quotes';
import { selectActiveProduct } from '@/store/bullions/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';

/** How much of the active product the user wants to sell. */
export function useSaleEntry(isTyping: boolean) {
  const dispatch = useAppDispatch();
  const { productId, productCode } = useAppSelector(selectActiveProduct);
  const held = useAppSelector(
    ({ bullions }) =>
      bullions.portfolio[productCode]?.total_quantity ?? (hasHoldings(bullions) ? 0 : undefined),
  );
  const limits = useLimits('SELL');
  const [typed, setTyped] = useState<Quantity>();
  const [sellsAll, setSellsAll] = useState(false);

  const quantity: Quantity | undefined = sellsAll ? { field: 'gram', text: String(held) } : typed;
  const { fields, conversion, isValid } = useEntry('SELL', quantity, { ...limits, held }, isTyping);
  // Explains the message when everything is worth too little.
  const amount = sellsAll && conversion ? String(conversion.amount) : fields.amount;

  useEffect(() => {
    void dispatch(getSellQuote({ productId, unit: 'W', quantity: '1' })); // the price of a gram
  }, [dispatch, productId]);

  /** The weight stays in its field when the box is unchecked. */
  function setAll(isChecked: boolean) {
    setTyped(quantity);
    setSellsAll(isChecked);
  }

  return {
    held,
    quantity,
    sellsAll,
    fields: { ...fields, amount },
    isValid: isValid && !fields.isConverting,
    setTyped,
    setAll,
  };
}
