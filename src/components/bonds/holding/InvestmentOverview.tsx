import type { AssetRecord, PortfolioRecord } from '@/api/bondRecords';

interface Props {
  portfolio?: PortfolioRecord;
  portfolioLoading: boolean;
  assetType?: string;
  assetDetails?: AssetRecord;
}

export function InvestmentOverview(_: Props) {
  return null;
}
