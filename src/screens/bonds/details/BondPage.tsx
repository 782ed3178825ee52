import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { AssetScroll } from '@/components/bonds/AssetScroll';
import { FailedCard } from '@/components/bonds/FailedCard';
import { InvestmentOverview } from '@/components/bonds/holding/InvestmentOverview';
import { BOND_FLOW } from '@/components/bonds/invest/flowOptions';
import { type Draft, isProcessing } from '@/components/bonds/invest/investStep';
import { OpenOrder } from '@/components/bonds/invest/OpenOrder';
import { useInvestFlow } from '@/components/bonds/invest/useInvestFlow';
import { buyerOf } from '@/components/bonds/investor';
import { SectionCard, SectionPlaceholder } from '@/components/bonds/SectionCard';
import { RecentTransactionsComponent } from '@/components/bonds/transactions/RecentTransactionsComponent';
import { UserStateCard } from '@/components/bonds/UserStateCard';
import { useRefreshOnFocus } from '@/components/bonds/useRefreshOnFocus';
import {
  areOrdersExpected,
  isHoldingExpected,
  needsKyc,
  stripTarget,
} from '@/components/bonds/userStateRules';
import { ProductFaqs } from '@/components/common/faq/ProductFaqs';
import type { PageScrollHandle } from '@/components/common/lists/PageScroll';
import { ProcessingLine } from '@/components/common/loading/ProcessingLine';
import { FailedOrderNotice } from '@/components/common/payment/FailedOrderNotice';
import { showOrders } from '@/components/common/payment/showOrders';
import { Screen } from '@/components/common/Screen';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import type { UserStateName } from '@/constants/userStates';
import { useHostOrders } from '@/hooks/useHostOrders';
import { AnalyticsService } from '@/services/AnalyticsService';
import { isLongAgo } from '@/services/payments/assetOrders';
import type { RouteParams } from '@/services/routeParams';
import { PAGE_BACKGROUND } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { InvestCard } from './invest/InvestCard';
import { AssetDetailsComponent } from './sections/AssetDetailsComponent';
import { BondDetailsComponent } from './sections/BondDetailsComponent';
import { BondFeaturesComponent } from './sections/BondFeaturesComponent';
import { MoreResources } from './sections/MoreResources';
import { RiskComponent } from './sections/RiskComponent';
import { InvestSheets } from './sheets/InvestSheets';
import type { BondDetails } from './useBondDetails';

const INVEST_CARD_HEIGHT = 440;

interface Props {
  params: RouteParams['BondDetailsScreen'];
  bond: AssetRecord;
  details: BondDetails;
}

export function BondPage({ params, bond, details }: Props) {
  const { bondCode, appConf, isInvestedUser } = params;
  const { user, isUserLoading, currentUserState, loadData } = details;
  const navigation = useNavigation();
  const page = useRef<PageScrollHandle>(null);
  const investSection = useRef<View>(null);
  const transactionsSection = useRef<View>(null);
  const [showAllTransactions, setShowAllTransactions] = useState(false);

  const scrollToTop = () => page.current?.scrollTo({ y: 0 });
  function refreshAllData() {
    loadData();
    scrollToTop();
  }
  useRefreshOnFocus(params, refreshAllData);

  const isLoadingOrders = isUserLoading || details.bondTransactionsLoading;
  const host = useHostOrders(
    { state: currentUserState, orders: details.currentTransactions },
    isLoadingOrders,
  );
  const { flow, step, isBuying, known, openOrders, failedOrder, shownState } = useInvestFlow(
    {
      ...{ asset: bond, buyer: buyerOf(user), host },
      ...{ refreshAllData, scrollToTop, reloadOrders: details.reloadUser },
    },
    BOND_FLOW,
  );
  const isBlocked = step.name === 'processing';
  const isOffered = bond.category?.toLowerCase() !== 'historical';

  const scrollToInvestNow = () => page.current?.scrollToView(investSection.current);
  const scrollToTransactionsTimeline = () =>
    void showOrders(known, { page, section: transactionsSection, reload: details.reloadUser });

  function openKyc(event: 'kyc_button_clicked' | 'kyc_banner_clicked') {
    const { eventName } = ANALYTICS_EVENTS[event];
    AnalyticsService.logEvent({ eventName, eventData: { bondDetails: bond } });
    navigation.navigate('Profile');
  }

  const onInvestPress = (draft: Draft) =>
    needsKyc(currentUserState) ? openKyc('kyc_button_clicked') : flow.start(draft);

  function onUserStatePress(state: UserStateName | '') {
    const target = stripTarget(state);
    if (target === 'kyc') openKyc('kyc_banner_clicked');
    if (target === 'invest') scrollToInvestNow();
    if (target === 'transactions') scrollToTransactionsTimeline();
  }

  return (
    <Screen hasHeader scrolls={false} background={isBlocked ? 'lightgray' : PAGE_BACKGROUND}>
      <View style={[styles.fill, isBlocked && styles.blocked]}>
        <AssetScroll ref={page}>
          {openOrders.map((order) => (
            <OpenOrder key={order.standing} order={order} flow={flow} />
          ))}
          {failedOrder && (
            <SectionCard>
              <FailedOrderNotice order={failedOrder} />
            </SectionCard>
          )}
          {(openOrders.length === 0 || shownState !== '') && isOffered && (
            <UserStateCard
              loading={isLoadingOrders && (shownState === '' || host.state === '')}
              currentUserState={shownState}
              isLongAgo={isLongAgo(known)}
              thirdPartyData={user?.userKycData}
              appConf={appConf}
              callback={onUserStatePress}
            />
          )}
          {details.failure && <FailedCard title={details.failure} onRetry={loadData} />}
          <InvestmentOverview
            portfolio={details.portfolio}
            portfolioLoading={details.portfolioLoading && isHoldingExpected(currentUserState)}
          />
          {isOffered && (
            <View ref={investSection} collapsable={false}>
              {/* A reload starts the card afresh: the minimum and the price may have changed. */}
              {details.isAssetLoading ? (
                <SectionPlaceholder height={INVEST_CARD_HEIGHT} />
              ) : (
                <InvestCard
                  bond={bond}
                  userState={currentUserState}
                  newUserOffer={
                    currentUserState === 'NEW' && !isInvestedUser
                      ? appConf?.upToOfferBenefit
                      : undefined
                  }
                  isBusy={isUserLoading || isBuying}
                  isUserKnown={details.isUserKnown}
                  hasOpenOrder={openOrders.length > 0}
                  onPress={onInvestPress}
                />
              )}
            </View>
          )}
          <AssetDetailsComponent assetDetails={bond} />
          <RecentTransactionsComponent
            bonds={[bond]}
            transactions={details.transactions}
            showAllTransactions={showAllTransactions}
            setShowAllTransactions={setShowAllTransactions}
            bondTransactionsLoading={
              details.bondTransactionsLoading && areOrdersExpected(currentUserState)
            }
            transactionsTimelineSectionRef={transactionsSection}
            noticedTransfer={openOrders.find(({ standing }) => standing === 'transfer')?.record?.id}
          />
          <BondDetailsComponent bond={bond} />
          <BondFeaturesComponent bond={bond} />
          <RiskComponent bond={bond} />
          <MoreResources bond={bond} />
          <View style={styles.faqs}>
            <ProductFaqs productId={bondCode} productType={bond.productType ?? 'bonds'} />
          </View>
        </AssetScroll>
      </View>
      {isProcessing(step) && <ProcessingLine />}
      <InvestSheets bond={bond} thirdPartyData={user?.userKycData} step={step} flow={flow} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  blocked: { pointerEvents: 'none' },
  faqs: { paddingHorizontal: Space.S7 },
});
