/*
 * Shows a card for each live debenture, or a placeholder while the list is loading. With nothing
 * live and nothing loading, the whole band is left out.
 */
import type { AssetRecord } from '@/api/bondRecords';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { PAGE_BACKGROUND } from '@/theme/palette';
import { Radius } from '@/theme/tokens';
import { Band } from '../Band';
import { OfferingCard } from './OfferingCard';

interface Props {
  mlds: readonly AssetRecord[];
  isLoading: boolean;
}

export function Offerings({ mlds, isLoading }: Props) {
  const live = mlds.filter(({ category }) => category === 'live');
  // Live offers win over the loading state, so cards already known stay in view.
  if (live.length === 0) return isLoading ? <Placeholder /> : null;
  // The ISIN is preferred as the key, with the product code in its place when it is missing.
  return (
    <Band title="Current Offerings" background={PAGE_BACKGROUND}>
      {live.map((asset) => (
        <OfferingCard key={asset.ISIN ?? asset.product} asset={asset} />
      ))}
    </Band>
  );
}

/** Without the title, which would go again if there are no offers. */
const Placeholder = () => (
  <Band background={PAGE_BACKGROUND}>
    <SkeletonLoader height={620} borderRadius={Radius.L} />
  </Band>
);
