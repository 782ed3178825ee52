import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { PageList } from '@/components/common/lists/PageList';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { Touchable } from '@/components/common/Touchable';
import { TransactionCard } from '@/components/unlistedEquity/transactions/TransactionCard';
import { legacyColors } from '@/theme/palette';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { sortNewestFirst } from '@/utils/sortNewestFirst';

interface Props {
  transactions: UnlistedTransaction[];
  loading?: boolean;
  /** Shows the placeholder, like `loading`. */
  pfLoader?: boolean;
  transactionsTimelineSectionRef?: Ref<View>;
  isBasket?: boolean;
  /** "US" is the borderless style of the asset page. */
  type?: 'US';
  /** The order whose notice tells where to transfer its amount. */
  noticedTransfer?: string;
}

const COLLAPSED_COUNT = 3;
const CARD_HEIGHT = 240;

export function RecentTransactions({
  transactions,
  loading,
  pfLoader,
  transactionsTimelineSectionRef,
  isBasket,
  type,
  noticedTransfer,
}: Props) {
  const [isExpanded, setIsExpanded] = useState(false);
  const look = type === 'US' ? borderless : boxed;
  const sorted = sortNewestFirst(transactions);
  const shown = isExpanded ? sorted : sorted.slice(0, COLLAPSED_COUNT);

  if (loading || pfLoader) {
    return (
      <View style={look.placeholder}>
        <SkeletonLoader width="100%" height={300} borderRadius={Radius.M} />
      </View>
    );
  }
  if (sorted.length === 0) return null;

  return (
    <View ref={transactionsTimelineSectionRef} style={[styles.container, look.container]}>
      <View style={[look.header, isBasket && styles.basketHeader]}>
        <Text role="heading" defaultStyle={TextStyles.Compact.Bold.M}>
          Recent Transactions (Unlisted Shares)
        </Text>
      </View>
      <PageList
        data={shown}
        estimatedRowHeight={CARD_HEIGHT}
        keyExtractor={({ orderId }, index) => orderId || String(index)}
        renderItem={(order, index) =>
          order.orderId ? (
            <TransactionCard
              transaction={order}
              index={index}
              isBasket={isBasket}
              hasTransferNotice={order.orderId === noticedTransfer}
            />
          ) : null
        }
      />
      {sorted.length > COLLAPSED_COUNT && (
        <Touchable
          aria-expanded={isExpanded}
          hitSlop={8}
          onPress={() => setIsExpanded(!isExpanded)}
          style={[styles.toggle, look.toggle]}
        >
          <Text style={look.toggleLabel}>
            {isExpanded ? 'Hide transactions' : 'Show all transactions'}
          </Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  container: { backgroundColor: Color.Fill.default.LIGHT },
  basketHeader: { marginTop: Space.S11 },
  toggle: { alignSelf: 'center', marginTop: Space.S7, borderWidth: 1 },
});

const borderless = StyleSheet.create({
  placeholder: { paddingTop: Space.S8, paddingHorizontal: Space.S7 },
  container: {},
  header: { paddingTop: Space.S8, paddingBottom: Space.S7, paddingHorizontal: Space.S7 },
  toggle: {
    marginBottom: Space.S13,
    paddingVertical: Space.S5,
    paddingHorizontal: Space.S8,
    borderRadius: Radius.ROUND,
    borderColor: Color.Stroke.mid.LIGHT,
  },
  toggleLabel: TextStyles.Compact.Medium.S,
});

const boxed = StyleSheet.create({
  placeholder: {},
  container: { borderWidth: 1, borderRadius: Radius.M, borderColor: Color.Stroke.default.LIGHT },
  header: { padding: Space.S7, borderBottomWidth: 1, borderColor: Color.Stroke.default.LIGHT },
  toggle: {
    marginBottom: Space.S7,
    paddingVertical: Space.S5,
    paddingHorizontal: Space.S6,
    borderRadius: 5,
    borderColor: legacyColors.secondary,
  },
  toggleLabel: { ...TextStyles.Compact.Bold['2XS'], color: legacyColors.secondary },
});
