import type { AssetRecord } from '@/api/bondRecords';
import { ResourcesCard } from '@/components/bonds/sections/ResourcesCard';

interface Props {
  bond?: AssetRecord;
}

export function MoreResources({ bond }: Props) {
  const resources = [
    { label: 'Rating Rationale', url: bond?.ratingRationaleUrl },
    { label: 'Product Information Memorandum', url: bond?.productInfoMemorandum },
    { label: 'Company Financials', url: bond?.companyFinancialsLink },
  ];
  return <ResourcesCard resources={resources.filter(({ url }) => url)} />;
}
