import type { AssetRecord } from '@/api/bondRecords';
import { ResourcesCard } from '@/components/bonds/sections/ResourcesCard';

interface Props {
  assetDetails: AssetRecord;
}

export function MoreResources({ assetDetails }: Props) {
  return (
    <ResourcesCard
      resources={[
        { label: 'Rating Rationale', url: assetDetails.ratingRationaleUrl },
        { label: 'Product Information Memorandum', url: assetDetails.productInfoMemorandum },
        { label: 'Company Financials', url: assetDetails.companyFinancialsLink },
      ]}
    />
  );
}
