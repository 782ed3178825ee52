import type { AssetRecord } from '@/api/bondRecords';

interface Props {
  bond?: AssetRecord;
}

export function BondFeaturesComponent(_: Props) {
  return null;
}
