import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { AssetScroll } from '@/components/bonds/AssetScroll';
import { FailedCard } from '@/components/bonds/FailedCard';
import { InvestmentOverview } from '@/components/bonds/holding/InvestmentOverview';
import { MLD_FLOW } from '@/components/bonds/invest/flowOptions';
import { isProcessing } from '@/components/bonds/invest/investStep';
import { OpenOrder } from '@/components/bonds/invest/OpenOrder';
import { useInvestFlow } from '@/components/bonds/invest/useInvestFlow';
import { buyerOf } from '@/components/bonds/investor';
import { SectionCard } from '@/components/bonds/SectionCard';
import { RecentTransactionsComponent } from '@/components/bonds/transactions/RecentTransactionsComponent';
import { UserStateCard } from '@/components/bonds/UserStateCard';
import { useRefreshOnFocus } from '@/components/bonds/useRefreshOnFocus';
import {
  areOrdersExpected,
  isHoldingExpected,
  needsKyc,
  stripTarget,
} from '@/components/bonds/userStateRules';
import { FaqComponent } from '@/components/common/faq/FaqComponent';
import type { PageScrollHandle } from '@/components/common/lists/PageScroll';
import { ProcessingLine } from '@/components/common/loading/ProcessingLine';
import { FailedOrderNotice } from '@/components/common/payment/FailedOrderNotice';
import { showOrders } from '@/components/common/payment/showOrders';
import { Screen } from '@/components/common/Screen';
import type { UserStateName } from '@/constants/userStates';
import { useHostOrders } from '@/hooks/useHostOrders';
import { isLongAgo } from '@/services/payments/assetOrders';
import type { RouteParams } from '@/services/routeParams';
import { PAGE_BACKGROUND } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { ConsultationStrip } from '../ConsultationStrip';
import { faqsOf } from '../variant';
import { faqRecords } from './faqRecords';
import { InvestCard, type InvestCardHandle } from './invest/InvestCard';
import { InvestSheets } from './invest/InvestSheets';
import { AssetDetails } from './sections/AssetDetails';
import { HowAsset } from './sections/HowAsset';
import { IssuerDetails } from './sections/IssuerDetails';
import { MoreResources } from './sections/MoreResources';
import { Risks } from './sections/Risks';
import { WhyAsset } from './sections/WhyAsset';
import { WhyInvest } from './sections/WhyInvest';
import type { MldDetails } from './useMldDetails';

interface Props {
  params: RouteParams['MldAssetDetailsScreen'];
  asset: AssetRecord;
  details: MldDetails;
}

export function MldPage({ params, asset, details }: Props) {
  const { user, isUserLoading, currentUserState } = details;
  const navigation = useNavigation();
  const page = useRef<PageScrollHandle>(null);
  const investCard = useRef<InvestCardHandle>(null);
  const investSection = useRef<View>(null);
  const transactionsSection = useRef<View>(null);
  const [showAllTransactions, setShowAllTransactions] = useState(false);

  const scrollToTop = () => page.current?.scrollTo({ y: 0 });
  function refreshAllData() {
    details.loadData();
    investCard.current?.reloadPrice();
    scrollToTop();
  }
  useRefreshOnFocus(params, refreshAllData);

  const buyer = buyerOf(user);
  const isLoadingOrders = isUserLoading || details.bondTransactionsLoading;
  const host = useHostOrders(
    { state: currentUserState, orders: details.currentTransactions },
    isLoadingOrders,
  );
  const { flow, step, isBuying, known, openOrders, failedOrder, shownState } = useInvestFlow(
    { asset, buyer, host, refreshAllData, scrollToTop, reloadOrders: details.reloadUser },
    MLD_FLOW,
  );

  const onInvestPress = (units: number) =>
    needsKyc(currentUserState) ? navigation.navigate('Profile') : flow.start({ units });

  function onUserStatePress(state: UserStateName | '') {
    const target = stripTarget(state);
    if (target === 'kyc') navigation.navigate('Profile');
    if (target === 'invest') page.current?.scrollToView(investSection.current);
    if (target === 'transactions') {
      void showOrders(known, { page, section: transactionsSection, reload: details.reloadUser });
    }
  }

  return (
    <Screen hasHeader scrolls={false} background={PAGE_BACKGROUND}>
      <AssetScroll ref={page}>
        {openOrders.map((order) => (
          <OpenOrder key={order.standing} order={order} flow={flow} />
        ))}
        {failedOrder && (
          <SectionCard>
            <FailedOrderNotice order={failedOrder} />
          </SectionCard>
        )}
        {(openOrders.length === 0 || shownState !== '') &&
          asset.category?.toLowerCase() !== 'historical' && (
            <UserStateCard
              loading={isLoadingOrders && (shownState === '' || host.state === '')}
              currentUserState={shownState}
              isLongAgo={isLongAgo(known)}
              thirdPartyData={user?.userKycData}
              appConf={params.appConf}
              callback={onUserStatePress}
            />
          )}
        {details.failure && <FailedCard title={details.failure} onRetry={refreshAllData} />}
        <InvestmentOverview
          portfolio={details.portfolio}
          portfolioLoading={details.portfolioLoading && isHoldingExpected(currentUserState)}
          assetDetails={asset}
          assetType={asset.productType}
        />
        <View ref={investSection} collapsable={false}>
          <InvestCard
            ref={investCard}
            asset={asset}
            userState={currentUserState}
            isUserLoading={isUserLoading}
            isBuying={isBuying}
            hasOpenOrder={openOrders.length > 0}
            onPress={onInvestPress}
          />
        </View>
        <AssetDetails assetDetails={asset} />
        <RecentTransactionsComponent
          bonds={[asset]}
          transactions={details.transactions}
          showAllTransactions={showAllTransactions}
          setShowAllTransactions={setShowAllTransactions}
          bondTransactionsLoading={
            details.bondTransactionsLoading && areOrdersExpected(currentUserState)
          }
          transactionsTimelineSectionRef={transactionsSection}
          noticedTransfer={openOrders.find(({ standing }) => standing === 'transfer')?.record?.id}
        />
        <WhyAsset assetDetails={asset} />
        <HowAsset assetDetails={asset} />
        <IssuerDetails assetDetails={asset} />
        <WhyInvest assetDetails={asset} />
        <Risks assetDetails={asset} />
        <MoreResources assetDetails={asset} />
        <View style={styles.faqs}>
          <FaqComponent faqs={faqRecords(faqsOf(asset))} productType={asset.productType} />
        </View>
      </AssetScroll>
      <ConsultationStrip />
      {isProcessing(step) && <ProcessingLine />}
      <InvestSheets asset={asset} dematNumber={buyer.demat} step={step} flow={flow} />
    </Screen>
  );
}

const styles = StyleSheet.create({
  faqs: { paddingHorizontal: Space.S7 },
});
