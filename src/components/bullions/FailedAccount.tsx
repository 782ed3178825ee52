import { FailedView } from '@/components/common/StateViews';
import type { BullionAccount } from './useBullionAccount';

/** Stands in for a page whose account at the partner could not be loaded. */
export function FailedAccount({ reason, reload }: Pick<BullionAccount, 'reason' | 'reload'>) {
  return (
    <FailedView
      title={reason && 'We could not open your gold and silver account'}
      message={reason}
      onRetry={reload}
    />
  );
}
