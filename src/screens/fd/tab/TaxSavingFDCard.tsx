import { StyleSheet } from 'react-native';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Picture } from '@/components/common/Picture';
import { Touchable } from '@/components/common/Touchable';
import { openPartner } from '@/components/fd/openPartner';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';
import { ASSET_HOST } from '@/settings/company';
import { scaledWidth } from './styles';

const { Home_FD_TaxSaving, FD_Listing_Page_FD_TaxSaving } = ANALYTICS_EVENTS;
const TAX_SAVERS = 'app/home/category/TAX_SAVER_FIXED_DEPOSIT?source=DEEPLINK';

interface Props {
  fdLoader: boolean;
  source?: 'home' | 'fd';
}

export function TaxSavingFDCard({ fdLoader, source = 'home' }: Props) {
  if (fdLoader) {
    return <SkeletonLoader width="90%" height={160} borderRadius={8} alignSelf="center" />;
  }
  const open = () => {
    const { eventName } = source === 'home' ? Home_FD_TaxSaving : FD_Listing_Page_FD_TaxSaving;
    AnalyticsService.logEvent({ eventName });
    openPartner(TAX_SAVERS);
  };
  return (
    <Touchable aria-label="Tax-saving FDs" onPress={open} style={styles.banner}>
      <Picture
        uri={`${ASSET_HOST}app/images/webp/home/tax-saving-fd.webp`}
        fit="fill"
        style={styles.picture}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { paddingHorizontal: scaledWidth(16), borderRadius: scaledWidth(8), overflow: 'hidden' },
  picture: { width: '100%', height: 160, borderRadius: 8 },
});
