import type { AssetRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { ReasonCard } from '@/components/bonds/sections/ReasonCard';
import { reasonsOf } from '@/components/bonds/sections/reasons';

interface Props {
  assetDetails: AssetRecord;
}

/** The strengths of the issue. */
export function WhyInvest({ assetDetails }: Props) {
  const reasons = reasonsOf(assetDetails.whyInvest);
  if (!reasons.some(Boolean)) return null;
  return (
    <SectionCard title="What we like about Parvel Financials & the issue?">
      {reasons.map((reason, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a reason is identified by its position
        <ReasonCard key={index} position={index + 1}>
          {reason}
        </ReasonCard>
      ))}
    </SectionCard>
  );
}
