import type { UnlistedEquityAsset } from '@/api/unlistedRecords';

/** The first shares on sale, without the baskets. */
export const liveShares = (
  shares: readonly UnlistedEquityAsset[],
  count: number,
): UnlistedEquityAsset[] =>
  shares
    .filter(({ category, ISIN }) => category === 'live' && !ISIN?.includes('BASKET'))
    .slice(0, count);
