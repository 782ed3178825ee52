/*
 * Lists fixed-deposit bookings as cards, newest first, with the five latest by default. The
 * bookings are sorted and cut before anything is drawn, and the result feeds the list whether it
 * shows cards or placeholders. Each card turns raw fields into text with the shared formatters and
 * takes the wording and colour of its status from `transactionRules`.
 */
import type { Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { FdTransaction } from '@/api/FdService';
import { CopyOrderIdButton } from '@/components/common/buttons/CopyOrderIdButton';
import { Card } from '@/components/common/Card';
import { PageList } from '@/components/common/lists/PageList';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { DetailRows } from '@/components/common/text/DetailRows';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { sortNewestFirst } from '@/utils/sortNewestFirst';
import { startCase } from '@/utils/text';
import { describeStatus, formatTenure } from './transactionRules';

const RECENT_COUNT = 5;

interface Props {
  transactions: readonly FdTransaction[];
  /** Shows the older ones too. */
  showsAll?: boolean;
  /** Shows placeholders for the cards. */
  loading?: boolean;
  /**
   * Refers to the outer view, so it stays null while there are no bookings to show.
   */
  sectionRef?: Ref<View>;
  style?: StyleProp<ViewStyle>;
}

/** The user's bookings of fixed deposits: the latest, unless it shows all. */
export function FdRecentTransactions({
  transactions,
  showsAll = false,
  loading,
  sectionRef,
  style,
}: Props) {
  const { theme } = useTheme();
  // Sorting has to precede the cut: slicing first would keep the first five as received, not the
  // newest five.
  const sorted = sortNewestFirst(transactions);
  const shown = showsAll ? sorted : sorted.slice(0, RECENT_COUNT);
  // Applies during loading as well. Placeholders are drawn one per known booking, so a first load
  // with an empty list shows nothing, while a reload of seven bookings shows five placeholders.
  if (shown.length === 0) return null;

  // `collapsable={false}` stops React Native from flattening the view away, so that `sectionRef`
  // has a native view to measure. The key falls back to the index for a booking without an id;
  // such a row is tied to its position, not to its booking.
  return (
    <View
      ref={sectionRef}
      collapsable={false}
      style={[styles.container, { backgroundColor: Color.Fill.default[theme] }, style]}
    >
      <PageList
        data={shown}
        keyExtractor={({ orderId }, index) => orderId ?? String(index)}
        renderItem={(transaction) =>
          loading ? (
            <SkeletonLoader width="100%" height={200} borderRadius={Radius.XL} />
          ) : (
            <TransactionCard transaction={transaction} />
          )
        }
        estimatedRowHeight={230}
        style={styles.cards}
      />
    </View>
  );
}

function TransactionCard({ transaction }: { transaction: FdTransaction }) {
  const { theme } = useTheme();
  // The default covers an undefined `type` only, giving `startCase` a string to work on.
  const { displayName, createdAt, type = '', amount, tenureParsed, orderId } = transaction;
  const status = describeStatus(transaction.status);
  // `||` also replaces an empty id with "--", whereas the list key above uses `??` and replaces
  // only null and undefined.
  const shownId = orderId || MISSING;

  // `amount || undefined` passes an amount of 0 on as undefined, so it is formatted like a missing
  // amount, not as zero rupees. The status colour holds one value per theme, hence the lookup by
  // `theme`.
  return (
    <Card style={styles.card}>
      <Text defaultStyle={TextStyles.Title['3XS']} style={styles.name}>
        {displayName}
      </Text>
      <DetailRows
        labelStyle={TextStyles.Paragraph.Medium.S}
        labelColor="default"
        valueStyle={TextStyles.Paragraph.Regular.S}
        rows={[
          { label: 'Date-Time', value: formatDate(createdAt, 'ISO', 'DD MMM, YYYY - hh:mm a') },
          { label: 'Transaction Type', value: startCase(type) },
          { label: 'Amount', value: formatRupees(amount || undefined, { space: true }) },
          { label: 'Tenure', value: formatTenure(tenureParsed) },
          { label: 'Status', value: status.label, color: status.color[theme] },
          {
            label: 'Transaction Id',
            value: shownId,
            // Wraps the rendered value in the copy button, which gets the same text that is
            // displayed.
            wrap: (id) => <CopyOrderIdButton orderId={shownId}>{id}</CopyOrderIdButton>,
          },
        ]}
      />
    </Card>
  );
}

const styles = StyleSheet.create({
  container: {
    paddingTop: 10,
    paddingBottom: 15,
    paddingHorizontal: Space.S7,
    borderRadius: Radius.M,
  },
  cards: { gap: 15 },
  card: { gap: Space.S3 },
  name: { marginBottom: Space.S3 },
});
