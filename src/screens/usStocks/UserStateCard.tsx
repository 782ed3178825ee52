import { useSyncExternalStore } from 'react';
import { HighlightCard } from '@/components/common/lists/HighlightCard';
import { fitLineBreaks } from '@/constants/metrics';
import { useAppSelector } from '@/store/store';
import { needsAccount } from './eligibility';
import { applications, findApplication } from './setup/applications';

const INVITATION = fitLineBreaks('Set up global access for your\naccount');
const PENDING = fitLineBreaks('Your account for US stocks\nis being set up');
const ANSWERED = fitLineBreaks('See the answer to your application\nfor US stocks');

/** Invites users without an account, unless they have just applied for one. */
export function UserStateCard({ openSetup }: { openSetup(): void }) {
  const isShown = useAppSelector(({ userKYC, usStocks }) => needsAccount(userKYC, usStocks));
  const application = useSyncExternalStore(applications.onChange, findApplication);
  if (!isShown) return null;
  const pending = application?.stage === 'reviewed' ? ANSWERED : PENDING;
  return <HighlightCard title={application ? pending : INVITATION} defaultAction={openSetup} />;
}
