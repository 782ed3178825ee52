import type { AssetRecord } from '@/api/bondRecords';

interface Props {
  assetDetails: AssetRecord;
}

export function AssetDetails(_props: Props) {
  return null;
}
