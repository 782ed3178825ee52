/*
 * Lists an issue's documents in a fixed order under fixed labels.
 */
import type { AssetRecord } from '@/api/bondRecords';
import { ResourcesCard } from '@/components/bonds/sections/ResourcesCard';

interface Props {
  assetDetails: AssetRecord;
}

export function MoreResources({ assetDetails }: Props) {
  const resources = [
    { label: 'Rating Rationale', url: assetDetails.ratingRationaleUrl },
    { label: 'Prospectus', url: assetDetails.productInfoMemorandum },
    { label: 'Company Financials', url: assetDetails.companyFinancialsLink },
  ];
  // A missing link and an empty one are both falsy, so neither gets an entry.
  return <ResourcesCard resources={resources.filter(({ url }) => url)} />;
}
