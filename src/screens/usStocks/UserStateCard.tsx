import { HighlightCard } from '@/components/common/lists/HighlightCard';
import { useAppSelector } from '@/store/store';
import { needsAccount } from './eligibility';

/** Invites users without an account. */
export function UserStateCard({ openSetup }: { openSetup(): void }) {
  const isShown = useAppSelector(({ userKYC, usStocks }) => needsAccount(userKYC, usStocks));
  if (!isShown) return null;
  return (
    <HighlightCard title={'Set up global access for your\naccount'} defaultAction={openSetup} />
  );
}
