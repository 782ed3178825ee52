import { formatNumber } from '@/utils/money';
import { numberOf } from '@/utils/readers';
import { Color, type ThemedColor } from './tokens';

/** An amount in rupees ("₹1,500", with its sign "+ ₹1,500") and the colour of its gain or loss. */
export function formatAmount(
  value: unknown,
  showSign = false,
): { value: string; color: ThemedColor } {
  const amount = numberOf(value) ?? 0;
  const digits = `₹${formatNumber(Math.abs(amount))}`;

  if (amount > 0) {
    return { value: showSign ? `+ ${digits}` : digits, color: Color.Text.validation.success };
  }
  if (amount < 0) {
    return { value: showSign ? `- ${digits}` : digits, color: Color.Text.validation.error };
  }
  return { value: digits, color: Color.Text.default };
}
