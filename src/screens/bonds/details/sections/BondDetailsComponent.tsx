import type { AssetRecord } from '@/api/bondRecords';

interface Props {
  bond?: AssetRecord;
}

export function BondDetailsComponent(_: Props) {
  return null;
}
