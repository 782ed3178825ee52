/*
 * Splits an amount into its size, which becomes the text, and its sign, which picks the prefix and
 * the colour.
 */
import { formatRupees } from '@/utils/money';
import { numberOf } from '@/utils/readers';
import { Color, type ThemedColor } from './tokens';

/** Formats rupees ("₹1,500", or "+ ₹1,500" with `showSign`) and picks the gain or loss colour. */
export function formatAmount(
  value: unknown,
  showSign = false,
): { value: string; color: ThemedColor } {
  const amount = numberOf(value) ?? 0;
  // The size alone is formatted, so without `showSign` -1500 reads "₹1,500" and only the colour
  // marks the loss.
  const digits = formatRupees(Math.abs(amount));

  if (amount > 0) {
    return { value: showSign ? `+ ${digits}` : digits, color: Color.Text.validation.success };
  }
  if (amount < 0) {
    return { value: showSign ? `- ${digits}` : digits, color: Color.Text.validation.error };
  }
  return { value: digits, color: Color.Text.default };
}
