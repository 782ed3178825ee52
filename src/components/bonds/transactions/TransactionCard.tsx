import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AssetRecord, TransactionRecord } from '@/api/bondRecords';
import { CopyOrderIdButton } from '@/components/common/buttons/CopyOrderIdButton';
import Colors from '@/theme/palette';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import { startCase } from '@/utils/text';
import { formatMoney } from '../formatMoney';
import { BidActions } from './BidActions';
import { isBid, isOpenBid, statusColor, transactionTitle } from './transactionRules';

interface Props {
  transaction: TransactionRecord;
  bonds: readonly AssetRecord[];
  isConsolidated?: boolean;
  updateTransactions?(): unknown;
}

export function TransactionCard({ transaction, bonds, isConsolidated, updateTransactions }: Props) {
  const { timeStamp, type, status, amountBreakup, applicationNo, orderId = '' } = transaction;
  const shownId = orderId || MISSING;

  return (
    <View style={styles.card}>
      <Text defaultStyle={TextStyles.Compact.Semibold.S} style={styles.title}>
        {transactionTitle(transaction, bonds, isConsolidated)}
      </Text>
      <View style={styles.rows}>
        <Row label="Date - Time">
          <Value>{timeStamp && formatDate(timeStamp, 'ISO', 'DD MMM, YYYY - hh:mm a')}</Value>
        </Row>
        <Row label="Transaction Type">
          <Value>{startCase(type || 'Purchase')}</Value>
        </Row>
        <Row label="Status">
          <Value color={statusColor(status)}>{status || MISSING}</Value>
        </Row>
        <Row label="Amount">
          <Value>{formatMoney(amountBreakup?.amount)}</Value>
        </Row>
        <Row label="Units">
          <Value>{amountBreakup?.units ?? MISSING}</Value>
        </Row>
        {isBid(transaction) && (
          <Row label="Application Id">
            <Value color={Colors.secondary}>{applicationNo || MISSING}</Value>
          </Row>
        )}
        <Row label="Transaction Id">
          <CopyOrderIdButton orderId={shownId}>
            <Value color={Colors.secondary}>{shownId}</Value>
          </CopyOrderIdButton>
        </Row>
        {isOpenBid(transaction, bonds[0]?.closeDate) && (
          <BidActions orderId={orderId} updateTransactions={updateTransactions} />
        )}
      </View>
    </View>
  );
}

function Row({ label, children }: { label: string; children: ReactNode }) {
  return (
    <View style={styles.row}>
      <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid" style={styles.label}>
        {label}
      </Text>
      {children}
    </View>
  );
}

function Value({ color, children }: { color?: string; children: ReactNode }) {
  return (
    <Text
      defaultStyle={TextStyles.Compact.Medium.XS}
      style={[styles.value, color !== undefined && { color }]}
    >
      {children}
    </Text>
  );
}

const borderColor = Color.Stroke.default.LIGHT;

const styles = StyleSheet.create({
  card: { borderWidth: 1, borderRadius: Radius.M, borderColor },
  title: {
    paddingVertical: 10,
    paddingHorizontal: Space.S6,
    borderBottomWidth: 1,
    borderColor,
    color: Colors.secondary,
  },
  rows: { gap: Space.S5, padding: Space.S6 },
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Space.S5 },
  label: { flexShrink: 0 },
  value: { flexShrink: 1, minWidth: 0, textAlign: 'right' },
});
