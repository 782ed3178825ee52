import type { IpoSeries } from '@/api/bondRecords';

interface Props {
  series: readonly IpoSeries[];
  assetCode: string;
  FILTER_UNIT: 'couponType';
  allFilterValues: readonly string[];
  initialFilterValue: string;
  assetDetailsLoading: boolean;
  reset(): void;
  onNext(entries: readonly IpoSeries[]): void;
}

export function IpoSeriesComponent(_props: Props) {
  return null;
}
