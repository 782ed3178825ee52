/*
 * Lays out the page of one issue, with the bid form near the top and the user's transactions and
 * the explanatory sections below it. The page owns the scroll container and hands the bid section
 * callbacks for moving it, so the section never holds the container itself. What has been loaded
 * comes down in `details`, which the bid section, the failure card and the list of transactions
 * share.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { AssetScroll } from '@/components/bonds/AssetScroll';
import { FailedCard } from '@/components/bonds/FailedCard';
import { RecentTransactionsComponent } from '@/components/bonds/transactions/RecentTransactionsComponent';
import type { PageScrollHandle } from '@/components/common/lists/PageScroll';
import { Screen } from '@/components/common/Screen';
import { legacyColors, PAGE_BACKGROUND } from '@/theme/palette';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { InvestmentSection } from './bid/InvestmentSection';
import { AssetFAQs } from './faqs/AssetFAQs';
import { HowIpoWorksComponent } from './sections/HowIpoWorksComponent';
import { IpoDetailsComponent } from './sections/IpoDetailsComponent';
import { IssuerDetails } from './sections/IssuerDetails';
import { IssueStructureComponent } from './sections/IssueStructureComponent';
import { MoreResources } from './sections/MoreResources';
import { WhyInvest } from './sections/WhyInvest';
import type { IpoDetails } from './useIpoDetails';

interface Props {
  /**
   * Passed apart from `details`, whose own `asset` may still be undefined, so that the sections
   * need no check for it.
   */
  asset: AssetRecord;
  details: IpoDetails;
}

/**
 * The screen remounts this for each asset code, so neither the scroll position nor the expanded
 * list carries over to another issue.
 */
export function IpoPage({ asset, details }: Props) {
  // Null until the scroll container has mounted. The callbacks read it when they are called, and
  // do nothing before that.
  const page = useRef<PageScrollHandle>(null);
  // An empty marker above both the failure card and the transactions, so scrolling to it works
  // whether the bids have loaded or failed. Without `collapsable={false}`, Android could drop the
  // empty native view, and there would be nothing to measure.
  const bidList = useRef<View>(null);
  const [showAllTransactions, setShowAllTransactions] = useState(false);

  // The bid section is left out for historical issues only. The category is compared in lower
  // case, so "Historical" hides the section too, while a missing category gives undefined, which
  // differs from the text, and shows it.
  return (
    <Screen hasHeader scrolls={false} background={PAGE_BACKGROUND}>
      <AssetScroll ref={page}>
        <View style={styles.heading}>
          <Text role="heading" defaultStyle={TextStyles.Title.XS} style={styles.title}>
            {asset.displayName}
          </Text>
          <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
            {asset.tagLine}
          </Text>
        </View>
        {asset.category?.toLowerCase() !== 'historical' && (
          <InvestmentSection
            asset={asset}
            details={details}
            scrollToTop={() => page.current?.scrollTo({ y: 0 })}
            scrollToView={(view) => page.current?.scrollToView(view)}
            scrollToBids={() => page.current?.scrollToView(bidList.current)}
          />
        )}
        <IpoDetailsComponent assetDetails={asset} />
        <View ref={bidList} collapsable={false} style={styles.anchor} />
        {details.haveBidsFailed && (
          <FailedCard title="We could not load your bids" onRetry={details.retry} />
        )}
        <RecentTransactionsComponent
          bonds={[asset]}
          transactions={details.transactions}
          updateTransactions={details.updateTransactions}
          showAllTransactions={showAllTransactions}
          setShowAllTransactions={setShowAllTransactions}
          bondTransactionsLoading={false}
        />
        <HowIpoWorksComponent />
        <IssuerDetails assetDetails={asset} />
        <IssueStructureComponent assetDetails={asset} />
        <WhyInvest assetDetails={asset} />
        <MoreResources assetDetails={asset} />
        <AssetFAQs
          assetCode={asset.productType ?? ''}
          data={{ assetDetails: asset, series: asset.series }}
        />
      </AssetScroll>
    </Screen>
  );
}

const styles = StyleSheet.create({
  heading: { gap: Space.S2, paddingHorizontal: Space.S3 },
  title: { color: legacyColors.secondary },
  // Takes back the gap that the empty marker would add.
  anchor: { marginBottom: -Space.S6 },
});
