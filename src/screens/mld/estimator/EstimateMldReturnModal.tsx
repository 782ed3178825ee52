import type { AssetRecord } from '@/api/bondRecords';

interface Props {
  showModal: boolean;
  onClose(): void;
  asset?: AssetRecord;
}

export function EstimateMldReturnModal(_props: Props) {
  return null;
}
