import { FailedView } from '@/components/common/StateViews';
import { SectionCard } from './SectionCard';

/** Tells that a part of an asset's page could not be loaded. */
export function FailedCard({ title, onRetry }: { title: string; onRetry(): void }) {
  return (
    <SectionCard>
      <FailedView title={title} onRetry={onRetry} />
    </SectionCard>
  );
}
