import type { AssetRecord } from '@/api/bondRecords';

interface Props {
  assetDetails: AssetRecord;
}

export function IpoDetailsComponent(_props: Props) {
  return null;
}
