import type { AssetRecord, IpoSeries } from '@/api/bondRecords';

interface Props {
  selectedSeries: readonly IpoSeries[];
  assetDetails: AssetRecord;
  upiId: string;
  assetCode: string;
  setCurrentStep(step: 3): void;
  scrollToTransactionsTimeline(): void;
  /** Reloads the list of bids. */
  updateTransactions(): void;
}

export function SeriesOverviewComponent(_props: Props) {
  return null;
}
