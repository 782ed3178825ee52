import { FailedView } from '@/components/common/StateViews';
import type { BullionAccount } from './useBullionAccount';

/** Stands in for a page whose account at the partner could not be loaded. */
export const FailedAccount = ({ reason, reload }: Pick<BullionAccount, 'reason' | 'reload'>) => (
  <FailedView message={reason} onRetry={reload} />
);
