import type { KYCSliceState } from '@/store/userKYC/kycState';
import type { USStocksState } from '@/store/usStocks';

/** Until the KYC has been loaded, its status is that of a new user. */
export const isKycUnread = ({ kycStatus, loading, hasLoadFailed }: KYCSliceState): boolean =>
  kycStatus === 'NOT_STARTED' && (loading || hasLoadFailed === true);

/** Whether the user is known to have no account, or to lack the KYC for one. */
export function needsAccount(kyc: KYCSliceState, usStocks: USStocksState): boolean {
  if (isKycUnread(kyc)) return false;
  return kyc.kycStatus !== 'SUCCESSFUL' || (usStocks.isKycKnown && !usStocks.kyc.customerId);
}
