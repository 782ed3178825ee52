import type { UnlistedPriceDiff } from '@/api/unlistedRecords';
import { formatNumber, formatPercent } from '@/utils/figures';

const GAIN_COLOR = '#12A644';
const LOSS_COLOR = '#DC2626';

/** "+12.5 (1.2%)", with the colour of a gain or a loss. */
export function describePriceChange({ priceDiff, percDiff = 0 }: UnlistedPriceDiff = {}) {
  if (priceDiff === undefined) return { text: '0 (0%)', color: GAIN_COLOR };
  const text = `${formatNumber(priceDiff, { style: 'plain' })} (${formatPercent(percDiff)})`;
  return priceDiff < 0 ? { text, color: LOSS_COLOR } : { text: `+${text}`, color: GAIN_COLOR };
}
