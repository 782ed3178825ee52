import type { AssetRecord } from '@/api/bondRecords';

interface Props {
  assetDetails: AssetRecord;
}

export function HowAsset(_props: Props) {
  return null;
}
