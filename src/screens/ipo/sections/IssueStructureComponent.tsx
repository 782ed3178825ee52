import type { AssetRecord } from '@/api/bondRecords';

interface Props {
  assetDetails: AssetRecord;
}

export function IssueStructureComponent(_props: Props) {
  return null;
}
