import type { AssetRecord } from '@/api/bondRecords';
import { PAGE_BACKGROUND } from '@/theme/palette';
import { Band } from '../Band';
import { OfferingCard } from './OfferingCard';

export function Offerings({ mlds }: { mlds: readonly AssetRecord[] }) {
  const live = mlds.filter(({ category }) => category === 'live');
  if (live.length === 0) return null;
  return (
    <Band title="Current Offerings" background={PAGE_BACKGROUND}>
      {live.map((asset) => (
        <OfferingCard key={asset.ISIN ?? asset.product} asset={asset} />
      ))}
    </Band>
  );
}
