import type { AssetRecord, InvestmentAmountRecord } from '@/api/bondRecords';

interface Props {
  assetCode: string;
  showModal: boolean;
  setShowModal(isShown: boolean): void;
  callback(hasConfirmed: true): void;
  dematNumber: string;
  assetDetails?: AssetRecord;
  assetInvestmentAmount?: InvestmentAmountRecord;
}

export function AssetInvestmentOverviewModal(_: Props) {
  return null;
}
