import { heldWeight } from '@/store/bullions/orderedWeight';
import { useAppSelector } from '@/store/store';
import { formatAmount } from '@/theme/formatAmount';
import { formatGrams } from '@/utils/figures';

/** What the user holds of a metal. After an order, we know its weight before the partner has its value. */
export function useHolding(productCode: string) {
  const holding = useAppSelector(({ bullions }) => bullions.portfolio[productCode]);
  const weight = useAppSelector(({ bullions }) => heldWeight(bullions, productCode));
  const isShown = weight === (holding?.total_quantity ?? 0);
  const format = (amount?: number) => (isShown ? formatAmount(amount).value : 'Updating...');
  return {
    weight: formatGrams(weight),
    currentValue: format(holding?.current_amount),
    invested: format(holding?.invested_amount),
  };
}
