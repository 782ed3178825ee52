import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { ChunkyListCard } from '@/components/common/lists/ChunkyListCard';
import { linkRow } from '@/components/common/lists/linkRow';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Footer } from '@/components/common/text/Footer';
import { TitleBlock } from '@/components/common/text/TitleBlock';
import { ProductTab, type ProductTabProps } from '@/components/home/ProductTab';
import { BlogCard } from '@/components/more/blog/BlogCard';
import { fitLineBreaks } from '@/constants/metrics';
import { useFlowState } from '@/hooks/useFlowState';
import { useSupportLinks } from '@/hooks/useSupportLinks';
import { ASSET_HOST } from '@/settings/company';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { fetchStocksList, TOP_STOCKS } from '@/store/usStocks';
import { Radius, Space } from '@/theme/tokens';
import { StacksCards } from './cards/StacksCards';
import { StocksCard } from './cards/StocksCard';
import { StocksListCard } from './cards/StocksListCard';
import { isKycUnread } from './eligibility';
import { ProcessingModal } from './ProcessingModal';
import { createPartnerFlow, type PartnerPage, type PartnerStep, READY } from './partnerFlow';
import { USStocksWebViewModal } from './USStocksWebViewModal';
import { UserStateCard } from './UserStateCard';

const GUARANTEES = ['Protected by SIPC', 'Regulated US brokers', 'Overseen by SEC & FINRA'];

const STOCKS_FEATURES = [
  { text: 'Invest in global giants', icon: 'lightning-02' },
  { text: 'Access a stable, fast-growing market', icon: 'line-chart-up-03' },
  { text: 'Gain the dollar advantage', icon: 'shield-dollar' },
];
const STACKS_FEATURES = [
  { text: 'Well diversified', icon: 'pie-chart-01' },
  { text: 'Expertly managed', icon: 'briefcase-01' },
  { text: 'Auto-magical rebalancing', icon: 'stars-01' },
];
const STACKS_IMAGE = `${ASSET_HOST}app/images/us+stocks/img-stacks.png`;

/** US stocks: a tab of the home screen, and a route of its own. They are traded at a partner. */
export function USStocksScreen({ scrollViewRef }: ProductTabProps) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { consultExpert, emailSupport, callSupport } = useSupportLinks();
  const { stocks, isKycLoading } = useAppSelector(({ usStocks }) => usStocks);
  const kycStatus = useAppSelector(({ userKYC }) => userKYC.kycStatus);
  const isLoading = useAppSelector(({ userKYC }) => userKYC.loading);
  const isUnread = useAppSelector(({ userKYC }) => isKycUnread(userKYC));

  const { step, state } = useFlowState<PartnerStep, PartnerPage>(READY, { navigation });
  const [{ open, reopen, close }] = useState(() => createPartnerFlow(state));

  const { popular, trending } = stocks;
  const hasStocks = !!popular?.length || !!trending?.length;
  const hasNoStocks = popular?.length === 0 && trending?.length === 0;

  useEffect(() => {
    for (const query of TOP_STOCKS) dispatch(fetchStocksList(query));
  }, [dispatch]);

  const isDisabled = isLoading || isKycLoading || step.name === 'processing';
  const productCard = {
    loading: isUnread && isLoading,
    actionButtonLabel: kycStatus === 'SUCCESSFUL' ? 'Start investing' : 'Get started',
    actionButtonDisabled: isDisabled,
  };

  return (
    <ProductTab title="US Stocks" scrollViewRef={scrollViewRef}>
      <View style={styles.content}>
        <UserStateCard openSetup={() => open()} />
        <View style={styles.section}>
          <TitleBlock title="Go global with your investments" features={GUARANTEES} />
          <StocksCard
            {...productCard}
            title="Stocks & ETFs"
            features={STOCKS_FEATURES}
            actionButtonCallback={() => open()}
          />
          <StacksCards
            {...productCard}
            title="Stacks"
            subTitle={fitLineBreaks('Pre-configured baskets of stocks\nand ETFs.')}
            features={STACKS_FEATURES}
            backgroundImageUrl={STACKS_IMAGE}
            actionButtonCallback={() => open({ type: 'stacks' })}
          />
        </View>
        <View style={styles.section}>
          {!hasNoStocks && (
            <>
              {hasStocks ? (
                <TitleBlock title="Top stocks" />
              ) : (
                <SkeletonLoader
                  width="50%"
                  height={42}
                  borderRadius={Radius.M}
                  alignSelf="center"
                />
              )}
              <ScrollView
                horizontal
                scrollsToTop={false}
                showsHorizontalScrollIndicator={false}
                style={styles.lists}
                contentContainerStyle={styles.listsContent}
              >
                <StocksListCard
                  title="POPULAR STOCKS"
                  assets={popular}
                  loading={!popular}
                  callback={open}
                />
                <StocksListCard
                  title="TRENDING STOCKS"
                  assets={trending}
                  loading={!trending}
                  callback={open}
                />
              </ScrollView>
            </>
          )}
          <RegularButton
            size="M"
            style="secondary"
            label="View all stocks"
            disabled={isDisabled}
            onPress={() => open()}
          />
        </View>
        <View style={styles.section}>
          <TitleBlock title="Need help?" />
          <ChunkyListCard
            items={[
              linkRow('Consult an expert', 'video-recorder', consultExpert),
              linkRow('Email us', 'mail-01', emailSupport),
              linkRow('Call support', 'headphones-01', callSupport),
            ]}
          />
        </View>
        <View style={styles.section}>
          <TitleBlock title="From the blog" />
          <BlogCard />
        </View>
      </View>
      <Footer mode="usstocks" scrollViewRef={scrollViewRef} />
      <ProcessingModal
        visible={step.name === 'processing'}
        onLeave={step.name === 'processing' && step.isSlow ? close : undefined}
      />
      <USStocksWebViewModal
        visible={step.name === 'partner'}
        ssoLink={step.name === 'partner' ? step.ssoLink : ''}
        onClose={close}
        onRetry={reopen}
      />
    </ProductTab>
  );
}

const styles = StyleSheet.create({
  content: { gap: Space.S13, paddingVertical: Space.S7, paddingHorizontal: Space.S7 },
  section: { gap: Space.S8 },
  lists: { marginHorizontal: -Space.S7 },
  listsContent: { gap: Space.S6, paddingHorizontal: Space.S7 },
});
