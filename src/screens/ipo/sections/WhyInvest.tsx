import type { AssetRecord } from '@/api/bondRecords';

interface Props {
  assetDetails: AssetRecord;
}

export function WhyInvest(_props: Props) {
  return null;
}
