import type { AssetRecord } from '@/api/bondRecords';

interface Props {
  assetDetails: AssetRecord;
}

export function WhyAsset(_props: Props) {
  return null;
}
