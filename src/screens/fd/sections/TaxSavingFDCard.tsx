/*
 * Shows a picture that leads to the partner's tax-saving deposits and logs the press. It can stand
 * on its own as well as among the sections, so its props have defaults, and source tells the log
 * where the press came from. Loading shows a skeleton in place of the picture.
 */
import { StyleSheet } from 'react-native';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { openPartner } from '@/components/fd/openPartner';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { scaleFactor } from '@/constants/metrics';
import { AnalyticsService } from '@/services/AnalyticsService';
import { ASSET_HOST } from '@/settings/company';
import { Radius } from '@/theme/tokens';
import type { FdSectionProps } from './design';
import { SectionSkeleton } from './SectionSkeleton';
import { styles as shared } from './styles';

const { Home_FD_TaxSaving, FD_Listing_Page_FD_TaxSaving } = ANALYTICS_EVENTS;
/**
 * Handed to openPartner as the place to open, where the other sections pass nothing or just a
 * query.
 */
const TAX_SAVERS = 'app/home/category/TAX_SAVER_FIXED_DEPOSIT?source=DEEPLINK';

/**
 * Partial makes design and fdLoader optional: without props the card has the page design, is not
 * loading and counts as shown on home.
 */
interface Props extends Partial<FdSectionProps> {
  source?: 'home' | 'fd';
}

/** Opens the partner's five-year deposits that save tax. */
export function TaxSavingFDCard({ design = 'page', fdLoader = false, source = 'home' }: Props) {
  const isTab = design === 'tab';
  if (fdLoader) {
    return <SectionSkeleton design={design} height={isTab ? 160 : 120} />;
  }
  // The event is logged first, before the user is taken away from the screen. Its name depends on
  // source, not on design, so a card in the page design can still report the listing page.
  const open = () => {
    const { eventName } = source === 'home' ? Home_FD_TaxSaving : FD_Listing_Page_FD_TaxSaving;
    AnalyticsService.logEvent({ eventName });
    openPartner(TAX_SAVERS);
  };
  return (
    <Touchable aria-label="Tax-saving FDs" onPress={open} style={shared.margins}>
      <Picture
        uri={`${ASSET_HOST}app/images/webp/home/tax-saving-fd.webp`}
        fit={isTab ? 'fill' : 'contain'}
        style={[styles.picture, !isTab && styles.scaled]}
      />
    </Touchable>
  );
}

/**
 * On a page, scaled comes second and replaces the 160 with a height that follows the screen: a
 * scaleFactor of 0.9 gives 153. The tab keeps 160 and stretches the picture to fill it.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: 160, borderRadius: Radius.M },
  scaled: { height: 170 * scaleFactor },
});
