import type { UnlistedEquityAsset } from '@/api/unlistedRecords';

interface Props {
  assetDetails?: UnlistedEquityAsset;
}

export function Chart(_props: Props) {
  return null;
}
