import type { ReactNode } from 'react';
import { FailedView, LoadingView } from '@/components/common/StateViews';
import type { Referrals } from './useReferrals';

interface Props {
  referrals: Referrals;
  children: ReactNode;
}

/** A dashboard's content. Before it is loaded it would look as if the user had no friends. */
export function LoadedReferrals({ referrals: { state, reload }, children }: Props) {
  if (state === 'loading') return <LoadingView />;
  if (state === 'failed') return <FailedView onRetry={reload} />;
  return children;
}
