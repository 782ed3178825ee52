import { numberOf } from './readers';

const formatters = new Map<number, Intl.NumberFormat>();

/** Made on first use and kept: making one costs far more than formatting with it. */
function formatterFor(decimals: number): Intl.NumberFormat {
  const formatter =
    formatters.get(decimals) ?? new Intl.NumberFormat('en-IN', { maximumFractionDigits: decimals });
  formatters.set(decimals, formatter);
  return formatter;
}

/** "12,34,567.5": Indian grouping, no trailing zeros; "--" when there is no number to show. */
export function formatNumber(value: unknown, decimals = 2): string {
  const number = numberOf(value);
  if (number === undefined) return '--';
  const text = formatterFor(decimals).format(number);
  return text === '-0' ? '0' : text;
}
