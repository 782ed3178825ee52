import { useNavigation } from '@react-navigation/native';
import { type RefObject, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ShareCategory } from '@/api/unlistedRecords';
import { ScreenHeaderComponent } from '@/components/common/headers/ScreenHeaderComponent';
import type { PageScrollHandle } from '@/components/common/lists/PageScroll';
import { Screen } from '@/components/common/Screen';
import { FooterComponent } from '@/components/home/FooterComponent';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { AnalyticsService } from '@/services/AnalyticsService';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { fetchUnlistedEquities, selectCategory, setCategory } from '@/store/unlistedEquities';
import { GlobalColors, Space } from '@/theme/tokens';
import { Filter } from './Filter';
import { ShareList } from './ShareList';
import type { AssetId } from './UnlistedEquityCard';

interface Props {
  /** The home screen's scroll view. Absent when this is opened as a route. */
  scrollViewRef?: RefObject<PageScrollHandle | null>;
}

/** The shares and baskets on offer: a tab of the home screen, and a route of its own. */
export function UnlistedEquityScreen({ scrollViewRef }: Props) {
  return scrollViewRef ? <Listing scrollViewRef={scrollViewRef} /> : <StandaloneListing />;
}

/** Scrolls and loads the list, which the home screen does for the tab. */
function StandaloneListing() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(fetchUnlistedEquities());
  }, [dispatch]);

  return (
    <Screen background={GlobalColors.white}>
      <Listing />
    </Screen>
  );
}

function Listing({ scrollViewRef }: Props) {
  const navigation = useNavigation();
  const dispatch = useAppDispatch();
  const category = useAppSelector(selectCategory);

  const scrollToTop = () => scrollViewRef?.current?.scrollTo({ y: 0, animated: false });

  const setFilter = (next: ShareCategory) => {
    dispatch(setCategory(next));
    scrollToTop();
    dispatch(fetchUnlistedEquities());
  };

  const goToAssetDetails = ({ isin, assetCode }: AssetId) => {
    const { eventName } = ANALYTICS_EVENTS.US_Listing_Page_View_Details_Product_Code;
    AnalyticsService.logEvent({ eventName: eventName + assetCode });
    navigation.navigate('UnlistedEquityAssetDetailsScreen', { isin, category, assetCode });
    scrollToTop();
  };

  return (
    <>
      <ScreenHeaderComponent activeTab="unlistedEquity" />
      <View style={styles.content}>
        <Filter filter={category} setFilter={setFilter} />
        <ShareList category={category} goToAssetDetails={goToAssetDetails} />
      </View>
      <FooterComponent mode="unlistedEquity" scrollViewRef={scrollViewRef} />
    </>
  );
}

const styles = StyleSheet.create({
  // Grows so that the footer stays at the bottom under a short list.
  content: { flexGrow: 1, gap: Space.S7, paddingHorizontal: Space.S7 },
});
