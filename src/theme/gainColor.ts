import { formatNumber } from '@/utils/figures';

/** The text colour of a gain, a loss, or neither. */
export function gainColor(value: number | undefined, neutral: 'default' | 'mid' = 'default') {
  // By what is shown: a thousandth of a per cent is neither.
  const shown = Number(formatNumber(value ?? 0, { style: 'fixed' }));
  if (shown === 0) return neutral;
  return shown > 0 ? 'validation.success' : 'validation.error';
}
