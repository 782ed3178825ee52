import type { ReactNode } from 'react';
import { Card } from '@/components/common/Card';
import { FailedView } from '@/components/common/StateViews';
import type { Availability } from '@/store/cachedLists';
import { Placeholder } from './Placeholder';

interface Props {
  availability: Availability;
  /** What is missing if it can't be loaded, such as "fixed deposits". */
  name: string;
  /** Why it can't be, if that is known. */
  reason?: string;
  /** Of the placeholder. */
  height?: number;
  reload(): void;
  children: ReactNode;
}

/** Shows what the user holds of a product once that is known. */
export function Loaded({ availability, name, reason, height, reload, children }: Props) {
  if (availability === 'known') return children;
  if (availability === 'loading') return <Placeholder height={height} />;
  return (
    <Card>
      <FailedView title={`Your ${name} could not be loaded`} message={reason} onRetry={reload} />
    </Card>
  );
}
