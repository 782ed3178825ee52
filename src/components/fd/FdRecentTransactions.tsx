import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { FdTransaction } from '@/api/FdService';
import { CopyOrderIdButton } from '@/components/common/buttons/CopyOrderIdButton';
import { SkeletonLoader } from '@/components/common/loading/SkeletonLoader';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, type TextColor, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { sortNewestFirst } from '@/utils/sortNewestFirst';
import { startCase } from '@/utils/text';
import { describeStatus, formatTenure } from './transactionRules';

const RECENT_COUNT = 5;

interface Props {
  transactions: readonly FdTransaction[];
  /** Shows placeholders for the cards. */
  loading?: boolean;
  sectionRef?: Ref<View>;
  style?: StyleProp<ViewStyle>;
}

/** The user's latest bookings of fixed deposits. */
export function FdRecentTransactions({ transactions, loading, sectionRef, style }: Props) {
  const { theme } = useTheme();
  const recent = sortNewestFirst(transactions).slice(0, RECENT_COUNT);
  if (recent.length === 0) return null;

  return (
    <View
      ref={sectionRef}
      collapsable={false}
      style={[styles.container, { backgroundColor: Color.Fill.default[theme] }, style]}
    >
      {recent.map((transaction, index) =>
        loading ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: placeholders are all alike
          <SkeletonLoader key={index} width="100%" height={200} borderRadius={Radius.XL} />
        ) : (
          <TransactionCard key={transaction.orderId ?? index} transaction={transaction} />
        ),
      )}
    </View>
  );
}

function TransactionCard({ transaction }: { transaction: FdTransaction }) {
  const { theme } = useTheme();
  const { displayName, createdAt, type = '', amount, tenureParsed, orderId } = transaction;
  const status = describeStatus(transaction.status);
  const shownId = orderId || MISSING;

  return (
    <View style={[styles.card, { borderColor: Color.Stroke.default[theme] }]}>
      <Text defaultStyle={TextStyles.Title['3XS']} style={styles.name}>
        {displayName}
      </Text>
      <Row label="Date-Time">
        <Value>{formatDate(createdAt, 'ISO', 'DD MMM, YYYY - hh:mm a')}</Value>
      </Row>
      <Row label="Transaction Type">
        <Value>{startCase(type)}</Value>
      </Row>
      <Row label="Amount">
        <Value>{formatRupees(amount || undefined, { space: true })}</Value>
      </Row>
      <Row label="Tenure">
        <Value>{formatTenure(tenureParsed)}</Value>
      </Row>
      <Row label="Status">
        <Value color={status.color}>{status.label}</Value>
      </Row>
      <Row label="Transaction Id">
        <CopyOrderIdButton orderId={shownId}>
          <Value>{shownId}</Value>
        </CopyOrderIdButton>
      </Row>
    </View>
  );
}

function Row({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Text defaultStyle={TextStyles.Paragraph.Medium.S} style={styles.label}>
        {label}
      </Text>
      <View style={styles.value}>{children}</View>
    </View>
  );
}

function Value({ color = 'mid', children }: { color?: TextColor; children: string }) {
  return (
    <Text defaultStyle={TextStyles.Paragraph.Regular.S} color={color} style={styles.valueText}>
      {children}
    </Text>
  );
}

const styles = StyleSheet.create({
  container: {
    gap: 15,
    paddingTop: 10,
    paddingBottom: 15,
    paddingHorizontal: Space.S7,
    borderRadius: Radius.M,
  },
  card: { gap: Space.S3, padding: Space.S7, borderWidth: 1, borderRadius: Radius.XL },
  name: { marginBottom: Space.S3 },
  row: { flexDirection: 'row', gap: Space.S5 },
  label: { flex: 1 },
  value: { flex: 1.5, alignItems: 'flex-end' },
  valueText: { flexShrink: 1, textAlign: 'right' },
});
