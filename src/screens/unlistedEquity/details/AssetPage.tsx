import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ProductFaqs } from '@/components/common/faq/ProductFaqs';
import { PageScroll, type PageScrollHandle } from '@/components/common/lists/PageScroll';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { FailedOrderNotice } from '@/components/common/payment/FailedOrderNotice';
import { showOrders } from '@/components/common/payment/showOrders';
import { Screen } from '@/components/common/Screen';
import { FailedView } from '@/components/common/StateViews';
import { AppRatingModal } from '@/components/engagement/rating/AppRatingModal';
import type { UserStateName } from '@/constants/userStates';
import { useReviewRequest } from '@/hooks/useReviewRequest';
import { Radius, Space } from '@/theme/tokens';
import { createEmitter } from '@/utils/createEmitter';
import { Chart } from './chart/Chart';
import { CompanySections } from './company/CompanySections';
import { InvestmentSection } from './invest/InvestmentSection';
import { OpenOrder, OpenTransfer } from './OpenOrder';
import { RetentionCard } from './retention/RetentionCard';
import { useBackGuard } from './retention/useBackGuard';
import { InvestmentOverview } from './sections/InvestmentOverview';
import { NewsSection } from './sections/NewsSection';
import { type ScrollPosition, StickyInvestNowButton } from './sections/StickyInvestNowButton';
import { UserStateCard } from './sections/UserStateCard';
import { RecentTransactions } from './transactions/RecentTransactions';
import { UnknownShare } from './UnknownShare';
import { useAssetDetails } from './useAssetDetails';
import { useAssetHeader } from './useAssetHeader';

interface Props {
  isin: string;
  assetCode: string;
  category: string;
}

export function AssetPage({ isin, assetCode, category }: Props) {
  const navigation = useNavigation();
  const details = useAssetDetails(isin, assetCode);
  const { asset, isLoading, openOrder, transfer } = details;
  const displayName = asset?.company?.displayName;
  const isShare = !asset?.isBasket;
  const guard = useBackGuard(details);
  const { requestReview, rating } = useReviewRequest();
  useAssetHeader(displayName);

  const page = useRef<PageScrollHandle>(null);
  const investBox = useRef<View>(null);
  const investPanelEnd = useRef<View>(null);
  const transactions = useRef<View>(null);
  const [scrolls] = useState(() => createEmitter<ScrollPosition>());

  const scrollToInvestNow = () => page.current?.scrollToView(investBox.current);
  const scrollToTransactionsTimeline = () =>
    void showOrders(details, { page, section: transactions, reload: details.reloadOrders });

  function onScroll(offset: number) {
    const panelEnd = page.current?.offsetOf(investPanelEnd.current);
    if (panelEnd !== undefined) scrolls.emit({ offset, panelEnd });
  }

  function onUserStatePress(state: UserStateName | '') {
    if (['NEW', 'DOC_ERROR'].includes(state)) navigation.navigate('Profile');
    if (['USER_ONBOARDED', 'ORDER_ATTEMPT', 'ORDER_REJECTED'].includes(state)) scrollToInvestNow();
    if (['ORDER_PENDING', 'ORDER_APPROVED'].includes(state)) scrollToTransactionsTimeline();
  }

  if (details.isUnknown) return <UnknownShare />;
  if (details.hasFailed) return <FailedView onRetry={details.loadData} />;
  return (
    <Screen hasHeader scrolls={false}>
      <PageScroll
        ref={page}
        contentContainerStyle={styles.page}
        keyboardDismissMode="interactive"
        bottomOffset={Space.S9}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        onScroll={({ nativeEvent }) => onScroll(nativeEvent.contentOffset.y)}
      >
        <View style={styles.sections}>
          {openOrder && <OpenOrder order={openOrder} />}
          {transfer && <OpenTransfer order={transfer} details={details} />}
          {details.failedOrder && <FailedOrderNotice order={details.failedOrder} />}
          <UserStateCard
            type="unlistedShares"
            assetDetails={asset}
            loading={isLoading}
            currentUserState={details.userState}
            isLongAgo={details.isLongAgo}
            callback={onUserStatePress}
          />
          <InvestmentOverview holding={details.holding} loading={isLoading} />
          <InvestmentSection
            details={details}
            category={category}
            boxRef={investBox}
            openProduct={guard.openProduct}
            hasOpenOrder={openOrder !== undefined || transfer !== undefined}
            requestInAppReview={requestReview}
            scrollToTop={() => page.current?.scrollTo({ y: 0 })}
          />
        </View>
        <View
          ref={investPanelEnd}
          collapsable={false}
          style={(isShare || asset?.blogs?.enable) && styles.gap}
        />
        <View style={styles.sections}>
          {isShare && isLoading && <SkeletonLoader height={250} borderRadius={Radius.M} />}
          {isShare && !isLoading && <Chart assetDetails={asset} />}
          <NewsSection blogs={asset?.blogs} loading={isLoading} />
          {isShare && <CompanySections item={asset} loading={isLoading} />}
        </View>
        {details.haveOrdersFailed && (
          <View ref={transactions}>
            <FailedView title="We could not load your investments" onRetry={details.refresh} />
          </View>
        )}
        <RecentTransactions
          type="US"
          isBasket={asset?.isBasket}
          loading={isLoading}
          transactions={details.transactions.map((order) => ({ ...order, displayName }))}
          noticedTransfer={transfer?.record?.orderId}
          transactionsTimelineSectionRef={details.haveOrdersFailed ? undefined : transactions}
        />
        {isLoading ? (
          <SkeletonLoader
            height={40}
            borderRadius={Radius.M}
            marginHorizontal={Space.S7}
            marginTop={Space.S9}
          />
        ) : (
          <ProductFaqs productId="generic" productType="unlistedEquities" />
        )}
      </PageScroll>
      {category === 'live' && asset?.isProductAvailable && (
        <StickyInvestNowButton subscribe={scrolls.subscribe} onPress={scrollToInvestNow} />
      )}
      <AppRatingModal {...rating} />
      <RetentionCard
        isOpen={guard.isAsking}
        purchaseCount={guard.purchaseCount}
        onStay={guard.stay}
        onLeave={guard.onTxnModalConfirm}
      />
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: Space.S7 },
  sections: { gap: Space.S9, paddingHorizontal: Space.S7 },
  gap: { height: Space.S9 },
});
