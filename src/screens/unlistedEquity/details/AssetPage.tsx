import { StyleSheet, View } from 'react-native';
import { ProductFaqs } from '@/components/common/faq/ProductFaqs';
import { PageScroll } from '@/components/common/lists/PageScroll';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Screen } from '@/components/common/Screen';
import { FailedView } from '@/components/common/StateViews';
import { useRequest } from '@/hooks/useRequest';
import { Space } from '@/theme/tokens';
import { BasketSections } from './basket/BasketSections';
import { Chart } from './chart/Chart';
import { CompanySections } from './company/CompanySections';
import { CrossSellProducts } from './invest/CrossSellProducts';
import { fetchQuote } from './quotes';
import { InvestmentOverview } from './sections/InvestmentOverview';
import { NewsSection } from './sections/NewsSection';
import { UserStateCard } from './sections/UserStateCard';
import { RecentTransactions } from './transactions/RecentTransactions';
import { useAssetDetails } from './useAssetDetails';

interface Props {
  isin: string;
  assetCode: string;
  category: string;
}

export function AssetPage({ isin, assetCode }: Props) {
  const details = useAssetDetails(isin, assetCode);
  const { asset, isLoading } = details;
  const isShare = !asset?.isBasket;
  const quote = useRequest(fetchQuote, [isin, 1]);
  const transactions = details.transactions.map((transaction) => ({
    ...transaction,
    displayName: asset?.company?.displayName,
  }));

  if (details.hasFailed) return <FailedView onRetry={details.loadData} />;
  return (
    <Screen hasHeader scrolls={false}>
      <PageScroll contentContainerStyle={styles.page}>
        <View style={styles.sections}>
          <UserStateCard
            type="unlistedShares"
            assetDetails={asset}
            loading={isLoading}
            currentUserState={details.userState}
            callback={() => {}}
          />
          <InvestmentOverview holding={details.holding} loading={isLoading} />
          <CrossSellProducts products={asset?.crossSellProducts} onSelect={() => {}} />
          {!isLoading && asset?.isBasket && (
            <BasketSections basket={asset} distribution={quote.data?.distribution} />
          )}
          {isShare &&
            (isLoading ? (
              <SkeletonLoader height={250} borderRadius={8} />
            ) : (
              <Chart assetDetails={asset} />
            ))}
          <NewsSection blogs={asset?.blogs} loading={isLoading} />
          {isShare && <CompanySections item={asset} loading={isLoading} />}
        </View>
        <RecentTransactions
          type="US"
          isBasket={asset?.isBasket}
          loading={isLoading}
          transactions={transactions}
        />
        {!isLoading && <ProductFaqs productId="generic" productType="unlistedEquities" />}
      </PageScroll>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { paddingVertical: Space.S7 },
  sections: { gap: Space.S9, paddingHorizontal: Space.S7 },
});
