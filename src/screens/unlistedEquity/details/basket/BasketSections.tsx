import type { UnlistedEquityAsset, UnlistedPriceQuote } from '@/api/unlistedRecords';

interface Props {
  basket: UnlistedEquityAsset;
  /** How the last quote splits the order over the basket's shares. */
  distribution: UnlistedPriceQuote['distribution'];
}

export function BasketSections(_props: Props) {
  return null;
}
