import type { AssetRecord } from '@/api/bondRecords';

interface Props {
  assetDetails: AssetRecord;
}

export function MoreResources(_props: Props) {
  return null;
}
