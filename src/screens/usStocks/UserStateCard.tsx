import { HighlightCard } from '@/components/common/lists/HighlightCard';
import { useAppSelector } from '@/store/store';

/** Invites users without an account. It stays hidden until we know that there is none. */
export function UserStateCard({ openSetup }: { openSetup(): void }) {
  const isUnverified = useAppSelector(
    ({ userKYC }) => userKYC.kycStatus !== 'SUCCESSFUL' && !userKYC.hasLoadFailed,
  );
  const isLoading = useAppSelector(
    ({ userKYC, usStocks }) => userKYC.loading || usStocks.isKycLoading,
  );
  const hasNoAccount = useAppSelector(
    ({ usStocks }) => usStocks.isKycKnown && !usStocks.kyc.customerId,
  );
  if (isLoading || !(isUnverified || hasNoAccount)) return null;
  return (
    <HighlightCard title={'Set up global access for your\naccount'} defaultAction={openSetup} />
  );
}
