import type { AssetRecord } from '@/api/bondRecords';

interface Props {
  assetDetails?: AssetRecord;
}

export function AssetDetailsComponent(_: Props) {
  return null;
}
