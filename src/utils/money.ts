import { formatNumber, MISSING, type NumberOptions } from './figures';

/**
 * "₹1,23,456.5", or "₹ 1,23,456.5" with `space`. A negative amount reads "₹-250"; for a gain or
 * loss with its sign in front and its colour, use `formatAmount`.
 */
export function formatRupees(
  value: unknown,
  { space = false, ...options }: NumberOptions & { space?: boolean } = {},
): string {
  const text = formatNumber(value, options);
  if (text === MISSING) return MISSING;
  return space ? `₹ ${text}` : `₹${text}`;
}
