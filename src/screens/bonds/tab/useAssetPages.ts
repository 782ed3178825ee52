import { useNavigation } from '@react-navigation/native';
import type { OfferConfig } from '@/api/bondRecords';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';

const PAGES = new Map<
  string | undefined,
  'BondDetailsScreen' | 'MldAssetDetailsScreen' | 'IpoAssetDetailsScreen'
>([
  ['bonds', 'BondDetailsScreen'],
  ['mld', 'MldAssetDetailsScreen'],
  ['ipo', 'IpoAssetDetailsScreen'],
]);

interface AssetId {
  assetType?: string;
  assetCode: string;
}

export function useAssetPages(appConf?: OfferConfig, isInvestedUser?: boolean) {
  const navigation = useNavigation();

  const goToAssetDetails = ({ assetType, assetCode }: AssetId) => {
    if (!assetCode) return;
    const { eventName } = ANALYTICS_EVENTS.clicked_viewdetails;
    AnalyticsService.logEvent({ eventName: `${assetCode}_${eventName}`, eventData: { assetCode } });
    const page = PAGES.get(assetType);
    const details = { appConf, isInvestedUser };
    if (page === 'BondDetailsScreen')
      navigation.navigate(page, { ...details, bondCode: assetCode });
    else if (page) navigation.navigate(page, { ...details, assetCode });
  };

  return { goToAssetDetails };
}
