/*
 * Lists a few live deposits in two columns, with a button to the deposits tab beneath them. The
 * list comes in through props and is narrowed down on each render; the cards handle their own
 * presses, so only the button uses `setBottomTab`.
 */
import type { FdProduct } from '@/api/FdService';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AssetGrid } from './AssetGrid';
import { FDAssetDetailsCard } from './FDAssetDetailsCard';
import { HomeSection } from './HomeSection';
import { SectionHeading } from './SectionHeading';

interface ButtonProps {
  setBottomTab(segment: 'fd'): void;
}

interface Props extends ButtonProps {
  fdListing?: readonly FdProduct[];
  /** Marks every deposit as the one with the best rate. */
  badge?: boolean;
  /**
   * Refers to the page as a whole: once it is false, the section is shown even if no deposits have
   * come in.
   */
  isHomePageLoading: boolean;
}

const CLAIMS = ['DICGC insured', 'Easy withdrawal', 'Earn ₹250 on 1st bank FD'];

/** The first four bookable fixed deposits. */
export function FDHomeListingPage({
  fdListing = [],
  badge,
  setBottomTab,
  isHomePageLoading,
}: Props) {
  // A deposit whose `isActive` is undefined doesn't count as active. The order of the input is
  // kept, so the caller decides which deposits come first.
  const deposits = fdListing
    .filter(({ category, isActive }) => category === 'live' && isActive === true)
    .slice(0, 4);
  // `product` is the key and has to be unique among the deposits shown.
  return (
    <HomeSection isLoading={isHomePageLoading} height={400}>
      <SectionHeading title="High-interest FDs" claims={CLAIMS} />
      <AssetGrid>
        {deposits.map((deposit) => (
          <FDAssetDetailsCard key={deposit.product} data={deposit} badge={badge} />
        ))}
        <FDHomePageButtonComponent setBottomTab={setBottomTab} />
      </AssetGrid>
    </HomeSection>
  );
}

/**
 * At full width the button can't share a row with a tile, so it also stands alone after an odd
 * number of deposits.
 */
export function FDHomePageButtonComponent({ setBottomTab }: ButtonProps) {
  return (
    <RegularButton
      size="M"
      style="secondary"
      width="100%"
      label="View all FDs"
      eventName={ANALYTICS_EVENTS.Home_Viewall_FD.eventName}
      onPress={() => setBottomTab('fd')}
    />
  );
}
