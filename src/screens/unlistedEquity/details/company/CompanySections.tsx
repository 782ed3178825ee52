import type { UnlistedEquityAsset } from '@/api/unlistedRecords';

interface Props {
  /** The page's share, or one of a basket's. */
  item?: UnlistedEquityAsset;
  loading?: boolean;
}

export function CompanySections(_props: Props) {
  return null;
}
