import type { AssetRecord, IpoSeries } from '@/api/bondRecords';

interface Props {
  assetCode: string;
  data?: { assetDetails?: AssetRecord; series?: readonly IpoSeries[] };
}

export function AssetFAQs(_props: Props) {
  return null;
}
