import { shallowEqual } from 'react-redux';
import { heldWeight, lacksOrder } from '@/store/bullions/orderedWeight';
import { useAppSelector } from '@/store/store';
import { formatAmount } from '@/theme/formatAmount';
import { formatGrams } from '@/utils/figures';

/**
 * What the user holds of a metal, or of "ALL". After an order we know its weight before the partner
 * has the amounts, which are absent until then.
 */
export function useHolding(productCode: string) {
  const holding = useAppSelector(({ bullions }) => bullions.portfolio[productCode]);
  const weight = useAppSelector(({ bullions }) => heldWeight(bullions, productCode));
  const isUpdating = useAppSelector(({ bullions }) => lacksOrder(bullions, productCode));
  const format = (amount?: number) => (isUpdating ? undefined : formatAmount(amount).value);
  return {
    weight: formatGrams(isUpdating ? weight : holding?.total_quantity),
    currentValue: format(holding?.current_amount),
    invested: format(holding?.invested_amount),
    returnPercentage: isUpdating ? undefined : holding?.return_percentage,
  };
}

/** What the weights follow from. The prices, which change all the time, redraw nothing then. */
export const useHoldings = () =>
  useAppSelector(
    ({ bullions: { portfolio, orderedWeights } }) => ({ portfolio, orderedWeights }),
    shallowEqual,
  );
