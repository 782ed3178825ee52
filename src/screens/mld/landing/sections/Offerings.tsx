import type { AssetRecord } from '@/api/bondRecords';
import { Band } from '../Band';
import { OfferingCard } from './OfferingCard';

export function Offerings({ mlds }: { mlds: readonly AssetRecord[] }) {
  return (
    <Band title="Current Offerings" background="#F1F1F1">
      {mlds
        .filter(({ category }) => category === 'live')
        .map((asset) => (
          <OfferingCard key={asset.ISIN ?? asset.product} asset={asset} />
        ))}
    </Band>
  );
}
