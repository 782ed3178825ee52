/*
 * Passes an issue's `whyInvest` on to a card whose title is a question naming the issuer.
 */
import type { AssetRecord } from '@/api/bondRecords';
import { ReasonsCard } from '@/components/bonds/sections/ReasonsCard';

export function WhyInvest({ assetDetails }: { assetDetails: AssetRecord }) {
  return (
    <ReasonsCard
      title={`Why we like ${assetDetails.issuer ?? ''}?`}
      whyInvest={assetDetails.whyInvest}
    />
  );
}
