import type { AssetRecord } from '@/api/bondRecords';

interface Props {
  bond?: AssetRecord;
}

export function MoreResources(_: Props) {
  return null;
}
