/*
 * Picks one category out of the shares in the store and shows them as cards, with skeletons while
 * loading and a text or a failure view when there is nothing to show. Requests start elsewhere,
 * apart from the retry. Every category is cut from the same list, so a change of tab can show its
 * cards before a new response arrives.
 */
import { StyleSheet, View } from 'react-native';
import type { ShareCategory } from '@/api/unlistedRecords';
import { PageList } from '@/components/common/lists/PageList';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { FailedView } from '@/components/common/StateViews';
import { useAppDispatch, useAppSelector } from '@/store/store';
import {
  fetchUnlistedEquities,
  selectUnlistedEquities,
  selectUnlistedEquitiesFailed,
  selectUnlistedEquitiesLoading,
} from '@/store/unlistedEquities';
import { Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { type AssetId, UnlistedEquityCard } from './UnlistedEquityCard';

interface Props {
  category: ShareCategory;
  goToAssetDetails(asset: AssetId): void;
}

/**
 * 'live' has no entry, so an empty live list shows no text.
 */
const EMPTY_TEXTS: Partial<Record<ShareCategory, string>> = {
  upcoming: 'Coming Soon',
  historical: 'No History',
};

/** The cards of one category, or what stands in for them. */
export function ShareList({ category, goToAssetDetails }: Props) {
  const dispatch = useAppDispatch();
  const allShares = useAppSelector(selectUnlistedEquities);
  const isLoading = useAppSelector(selectUnlistedEquitiesLoading);
  const hasFailed = useAppSelector(selectUnlistedEquitiesFailed);

  // A failure takes over the view only while the store holds no shares at all. After a failed
  // reload the earlier cards stay. The test is on the whole list, since an empty category alone
  // doesn't mean that loading failed.
  if (hasFailed && allShares.length === 0) {
    return <FailedView onRetry={() => dispatch(fetchUnlistedEquities())} />;
  }

  const shares = allShares.filter((share) => share.category === category);
  // Becomes false when there are shares and undefined when the category has no text; React renders
  // nothing for either.
  const emptyText = shares.length === 0 && EMPTY_TEXTS[category];
  // Both codes of a share may be absent, so the list key falls back from ISIN to product and then
  // to the position.
  return (
    <View>
      {isLoading ? (
        [1, 2, 3].map((key) => (
          <SkeletonLoader
            key={key}
            width="100%"
            height={200}
            borderRadius={Radius.M}
            marginVertical={10}
          />
        ))
      ) : (
        <PageList
          data={shares}
          keyExtractor={({ ISIN, product }, index) => ISIN ?? product ?? String(index)}
          renderItem={(item) => (
            <UnlistedEquityCard item={item} goToAssetDetails={goToAssetDetails} />
          )}
          estimatedRowHeight={270}
          style={styles.cards}
        />
      )}
      {emptyText && (
        <Text defaultStyle={TextStyles.Compact.Medium.M} color="mid" style={styles.empty}>
          {emptyText}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: Space.S7 },
  empty: { paddingVertical: Space.S16, textAlign: 'center' },
});
