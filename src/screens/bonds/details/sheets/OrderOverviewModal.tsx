import type { AssetRecord, InvestmentAmountRecord, PriceRecord } from '@/api/bondRecords';
import type { ThirdPartyData } from '@/api/userRecords';

interface Props {
  product: string;
  showModal: boolean;
  setShowModal(isShown: boolean): void;
  createOrder(): void;
  bondDetails: AssetRecord;
  bondPrice?: PriceRecord;
  investmentAmount?: InvestmentAmountRecord;
  thirdPartyData?: ThirdPartyData;
}

export function OrderOverviewModal(_: Props) {
  return null;
}
