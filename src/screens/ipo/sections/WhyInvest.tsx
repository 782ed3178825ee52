import type { AssetRecord } from '@/api/bondRecords';
import { SectionCard } from '@/components/bonds/SectionCard';
import { ReasonCard } from '@/components/bonds/sections/ReasonCard';
import { reasonsOf } from '@/components/bonds/sections/reasons';

interface Props {
  assetDetails: AssetRecord;
}

export function WhyInvest({ assetDetails }: Props) {
  return (
    <SectionCard title={`Why we like ${assetDetails.issuer ?? ''}?`}>
      {reasonsOf(assetDetails.whyInvest).map((reason, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a reason is identified by its position
        <ReasonCard key={index} position={index + 1} iconSize={20}>
          {reason}
        </ReasonCard>
      ))}
    </SectionCard>
  );
}
