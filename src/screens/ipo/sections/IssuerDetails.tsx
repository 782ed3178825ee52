import type { AssetRecord } from '@/api/bondRecords';

interface Props {
  assetDetails: AssetRecord;
}

export function IssuerDetails(_props: Props) {
  return null;
}
