import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { KivoTarget } from '@/components/bonds/kivo/kivoModal';
import { LazyView, lazyCode } from '@/components/common/LazyView';
import { PageScroll, type PageScrollHandle } from '@/components/common/lists/PageScroll';
import { SafeArea } from '@/components/common/SafeArea';
import { AppRatingModal } from '@/components/engagement/rating/AppRatingModal';
import { CodePushBannerComponent } from '@/components/home/CodePushBannerComponent';
import { FooterComponent } from '@/components/home/FooterComponent';
import type { TabName } from '@/constants/tabNames';
import { useRequest } from '@/hooks/useRequest';
import { useReviewRequest } from '@/hooks/useReviewRequest';
import { checkStoreVersion } from '@/platform/storeVersion';
import { ignoreSecondTap } from '@/platform/views/PressShield';
import { RefreshControl } from '@/platform/views/RefreshControl';
import type { PortfolioType } from '@/screens/portfolio/portfolioType';
import { AnalyticsService } from '@/services/AnalyticsService';
import { BondOverlays } from './BondOverlays';
import { HomeScreenComponent } from './HomeScreenComponent';
import { useStartUp } from './start/useStartUp';
import { loadTab } from './tabLoads';
import { BottomTabsComponent } from './tabs/BottomTabsComponent';
import { logTabClick } from './tabs/logTabClick';
import { useSegment } from './useSegment';
import { useTabRefresh } from './useTabRefresh';

const UNLISTED_EQUITY_SCREEN = lazyCode(
  async () =>
    (await import('@/screens/unlistedEquity/listing/UnlistedEquityScreen')).UnlistedEquityScreen,
);
const FD_HOME = lazyCode(async () => (await import('@/screens/fd/FDHome')).FDHome);
const BONDS_TAB = lazyCode(
  async () => (await import('@/screens/bonds/tab/InvestmentOpportunities')).InvestmentOpportunities,
);
const BULLIONS_SCREEN = lazyCode(
  async () => (await import('@/screens/bullions/tab/BullionsScreen')).BullionsScreen,
);
const US_STOCKS_SCREEN = lazyCode(
  async () => (await import('@/screens/usStocks/USStocksScreen')).USStocksScreen,
);
const PORTFOLIO = lazyCode(async () => (await import('@/screens/portfolio/Portfolio')).Portfolio);
const MORE_SCREEN = lazyCode(async () => (await import('@/screens/more/MoreScreen')).MoreScreen);

/** The main screen for signed-in users: the active tab above the tab bar. */
export function AppHomeScreen() {
  const scrollViewRef = useRef<PageScrollHandle>(null);
  const { userType, thirdPartyData, appConf, referralBanner } = useStartUp();
  const { data: versionDetails } = useRequest(checkStoreVersion);
  const { data: installationId = '' } = useRequest(AnalyticsService.getFirebaseInstallationId);
  const { requestReview, rating } = useReviewRequest();
  const { segment, setActiveTab } = useSegment(requestReview);
  const { isRefreshing, refresh } = useTabRefresh(segment);
  const [kivoTarget, setKivoTarget] = useState<KivoTarget>();
  const [portfolioType, setPortfolioType] = useState<PortfolioType>('overall');
  const isMenu = segment === 'more';

  const scrollToTop = () => scrollViewRef.current?.scrollTo({ y: 0, animated: false });

  const onTabShown = useEffectEvent(scrollToTop);
  useEffect(() => {
    loadTab(segment);
    ignoreSecondTap();
    const frame = requestAnimationFrame(() => onTabShown());
    return () => cancelAnimationFrame(frame);
  }, [segment]);

  const showPortfolio = (type: PortfolioType) => {
    ignoreSecondTap(); // the chips move, and a card's page appears in its place
    if (type === portfolioType) return;
    setPortfolioType(type);
    scrollToTop();
  };

  const setBottomTab = (next: TabName) => {
    setActiveTab(next);
    logTabClick(next);
  };

  return (
    <SafeArea
      edges={['top', 'left', 'right']} // the tab bar handles the bottom inset
      style={[styles.screen, isMenu && styles.menu]}
    >
      <PageScroll
        ref={scrollViewRef}
        style={styles.page}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        nestedScrollEnabled
        keyboardDismissMode="on-drag"
        refreshControl={
          isMenu ? undefined : (
            <RefreshControl refreshing={isRefreshing} onRefresh={refresh} title="Loading..." />
          )
        }
      >
        <HomeScreenComponent
          activeTab={segment}
          userType={userType}
          thirdPartyData={thirdPartyData}
          versionDetails={versionDetails}
          setActiveTab={setActiveTab}
          setBottomTab={setBottomTab}
          kivoModal={setKivoTarget}
          scrollViewRef={scrollViewRef}
        />
        {segment === 'unlistedEquities' && (
          <LazyView code={UNLISTED_EQUITY_SCREEN} props={{ scrollViewRef }} />
        )}
        {segment === 'fd' && (
          <LazyView
            code={FD_HOME}
            props={{ thirdPartyData, scrollViewRef, reload: () => loadTab(segment) }}
          />
        )}
        {segment === 'bonds' && (
          <>
            <LazyView
              code={BONDS_TAB}
              props={{ thirdPartyData, appConf, kivoModal: setKivoTarget, scrollToTop }}
            />
            <FooterComponent activeTab="bonds" scrollViewRef={scrollViewRef} />
          </>
        )}
        {segment === 'usstocks' && <LazyView code={US_STOCKS_SCREEN} props={{ scrollViewRef }} />}
        {segment === 'bullion' && <LazyView code={BULLIONS_SCREEN} props={{ scrollViewRef }} />}
        {segment === 'portfolio' && (
          <LazyView
            code={PORTFOLIO}
            props={{
              scrollViewRef,
              portfolioType,
              setPortfolioType: showPortfolio,
              setActiveTab,
            }}
          />
        )}
        {isMenu && (
          <LazyView
            code={MORE_SCREEN}
            props={{
              thirdPartyData,
              firebaseInstallationId: installationId,
              requestReview,
              setPortfolioType: showPortfolio,
            }}
          />
        )}
      </PageScroll>
      <CodePushBannerComponent />
      <BottomTabsComponent userType={userType} segment={segment} setSegment={setActiveTab} />
      <BondOverlays
        segment={segment}
        referralBannerData={referralBanner}
        kivoTarget={kivoTarget}
        closeHandOff={() => setKivoTarget(undefined)}
      />
      <AppRatingModal {...rating} />
    </SafeArea>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  menu: { backgroundColor: '#F1F5F9' },
  page: { flex: 1 },
  content: { flexGrow: 1 },
});
