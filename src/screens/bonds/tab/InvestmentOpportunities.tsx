import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord } from '@/api/bondRecords';
import { ScreenHeaderComponent } from '@/components/common/headers/ScreenHeaderComponent';
import { PageList } from '@/components/common/lists/PageList';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { FailedView } from '@/components/common/StateViews';
import { Tabs } from '@/components/common/tabs/Tabs';
import {
  fetchBondsList,
  selectBondsList,
  selectLastFetched,
  selectLoadingState,
} from '@/store/bonds';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { startCase } from '@/utils/text';
import { BondCard } from './BondCard';
import { EmptyBondComponent } from './EmptyBondComponent';
import type { HomeProps } from './ExploreButton';
import { assetsUnder, FILTERS, type Filter } from './listing';

interface Props extends HomeProps {
  scrollToTop(): void;
}

const TABS = FILTERS.map((value) => ({ value, title: startCase(value) }));

/** The Bonds tab: bonds, MLDs and public issues. The home screen loads the list. */
export function InvestmentOpportunities({ scrollToTop, ...home }: Props) {
  const dispatch = useAppDispatch();
  const assets = useAppSelector(selectBondsList);
  const hasFailed = useAppSelector((state) => selectLoadingState(state, 'bondsList') === 'failed');
  const wasFetched = useAppSelector((state) => selectLastFetched(state, 'bondsList') !== null);
  const [filter, setFilter] = useState<Filter>('live');
  const isEmpty = assets.length === 0;
  if (isEmpty && wasFetched && !hasFailed) return null;

  const selectFilter = (value: string | number) => {
    setFilter(FILTERS.find((next) => next === value) ?? filter);
    scrollToTop();
  };

  return (
    <View style={styles.tab}>
      <ScreenHeaderComponent activeTab="bonds" />
      <View style={styles.content}>
        <Tabs
          type="UnderlineTab"
          size="lg"
          tabs={TABS}
          activeTab={filter}
          onTabPress={selectFilter}
        />
        {!isEmpty && <Offerings assets={assetsUnder(filter, assets)} filter={filter} {...home} />}
        {isEmpty &&
          (hasFailed ? <FailedView onRetry={() => dispatch(fetchBondsList())} /> : <Placeholder />)}
      </View>
    </View>
  );
}

function Placeholder() {
  return [1, 2].map((key) => (
    <SkeletonLoader key={key} width="100%" height={350} borderRadius={Radius.XL} />
  ));
}

interface OfferingsProps extends HomeProps {
  assets: readonly AssetRecord[];
  filter: Filter;
}

function Offerings({ assets, filter, ...home }: OfferingsProps) {
  if (assets.length > 0) {
    return (
      <PageList
        data={assets}
        keyExtractor={({ product }) => product}
        renderItem={(item) => <BondCard item={item} {...home} />}
        estimatedRowHeight={370}
        style={styles.cards}
      />
    );
  }
  if (filter === 'upcoming') return <EmptyBondComponent />;
  return (
    <Text defaultStyle={TextStyles.Compact.Bold.M} style={styles.empty}>
      {`No ${filter} bonds`}
    </Text>
  );
}

const styles = StyleSheet.create({
  // Both grow so that the footer stays at the bottom under a short list.
  tab: { flexGrow: 1, paddingHorizontal: Space.S7 },
  content: { flexGrow: 1, gap: Space.S7 },
  cards: { gap: Space.S7 },
  empty: { paddingVertical: Space.S16, textAlign: 'center' },
});
