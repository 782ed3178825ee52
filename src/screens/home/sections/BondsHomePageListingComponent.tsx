/*
 * Lists a few bonds that are on sale, followed by a button to the bonds tab. Records are filtered
 * and cut here, then each goes to a card together with `kivoModal`, which the card calls when
 * pressed. While the page loads, `HomeSection` shows a skeleton instead.
 */
import type { AssetRecord } from '@/api/bondRecords';
import type { KivoModal } from '@/components/bonds/kivo/kivoModal';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AssetGrid } from './AssetGrid';
import { BondsAssetDetailsCard } from './BondsAssetDetailsCard';
import { HomeSection } from './HomeSection';
import { SectionHeading } from './SectionHeading';

interface ButtonProps {
  setBottomTab(segment: 'bonds'): void;
}

interface Props extends ButtonProps {
  bonds?: readonly AssetRecord[];
  /** Marks every bond as selling out. */
  badge?: boolean;
  /**
   * Handed on to every card, so that all of them open the same modal.
   */
  kivoModal: KivoModal;
  isHomePageLoading: boolean;
}

const CLAIMS = ['SEBI regulated', 'Anytime liquidity', 'No hidden charges', 'Listed on exchanges'];

/**
 * All four conditions must hold: a live, active bond is still left out if it is hidden either from
 * browsing or on mobile.
 */
const isOnSale = ({ category, isActive, showOnBrowse, showOnMobile }: AssetRecord) =>
  category === 'live' && isActive && showOnBrowse && showOnMobile;

/** The first four live bonds and MLDs. */
export function BondsHomePageListingComponent({
  bonds = [],
  badge,
  kivoModal,
  setBottomTab,
  isHomePageLoading,
}: Props) {
  // Filtered first, so that records not on sale don't use up places: of six bonds with the second
  // one inactive, the first, third, fourth and fifth are shown. With none on sale, the heading and
  // the button remain.
  const shown = bonds.filter(isOnSale).slice(0, 4);
  return (
    <HomeSection isLoading={isHomePageLoading} height={400}>
      <SectionHeading title="Bonds" hasAsterisk claims={CLAIMS} />
      <AssetGrid gap={14}>
        {shown.map((bond) => (
          <BondsAssetDetailsCard
            key={bond.product}
            data={bond}
            badge={badge}
            kivoModal={kivoModal}
          />
        ))}
        <BondsHomePageButtonComponent setBottomTab={setBottomTab} />
      </AssetGrid>
    </HomeSection>
  );
}

/**
 * The full width gives the button a row of its own in the wrapping grid, below the tiles.
 */
export function BondsHomePageButtonComponent({ setBottomTab }: ButtonProps) {
  return (
    <RegularButton
      size="M"
      style="secondary"
      width="100%"
      label="View bonds on Kivo"
      trailIcon="arrow-up-right"
      trailIconStyle={{ size: 18 }}
      eventName={ANALYTICS_EVENTS.Home_Viewall_Bonds.eventName}
      onPress={() => setBottomTab('bonds')}
    />
  );
}
