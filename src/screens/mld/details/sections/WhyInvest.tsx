import type { AssetRecord } from '@/api/bondRecords';
import { ReasonsCard } from '@/components/bonds/sections/ReasonsCard';

export function WhyInvest({ assetDetails }: { assetDetails: AssetRecord }) {
  return (
    <ReasonsCard
      title="What we like about Parvel Financials & the issue?"
      whyInvest={assetDetails.whyInvest}
    />
  );
}
