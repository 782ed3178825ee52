import type { AssetRecord } from '@/api/bondRecords';

interface Props {
  bond?: AssetRecord;
}

export function RiskComponent(_: Props) {
  return null;
}
