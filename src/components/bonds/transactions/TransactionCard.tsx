import { StyleSheet, View } from 'react-native';
import type { AssetRecord, TransactionRecord } from '@/api/bondRecords';
import { CopyOrderIdButton } from '@/components/common/buttons/CopyOrderIdButton';
import { DetailRows } from '@/components/common/text/DetailRows';
import { judgeOrder, shownStatus } from '@/services/payments/assetOrders';
import { outcomeOf } from '@/services/payments/outcome';
import { legacyColors } from '@/theme/palette';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import { startCase } from '@/utils/text';
import { formatMoney } from '../formatMoney';
import { TransferAccount } from '../invest/TransferAccount';
import { useOrderRecord } from '../orders/bondOrders';
import { amountOf } from '../orders/standing';
import { BidActions } from './BidActions';
import { useCancellation } from './bidCancellations';
import {
  CANCELLED_BID,
  isBid,
  isOpenBid,
  type ReloadTransactions,
  statusColor,
  transactionTitle,
} from './transactionRules';

interface Props {
  transaction: TransactionRecord;
  bonds: readonly AssetRecord[];
  isConsolidated?: boolean;
  updateTransactions?: ReloadTransactions;
  noticedTransfer?: string;
}

export function TransactionCard({
  transaction: listed,
  bonds,
  isConsolidated,
  updateTransactions,
  noticedTransfer,
}: Props) {
  // The list shows a cancellation only once it is reloaded.
  const isCancelled = useCancellation(listed.applicationNo)?.isDone;
  const own = useOrderRecord(listed.orderId);
  const status = isCancelled ? CANCELLED_BID : shownStatus(own, listed.status);
  const isAwaited = own && judgeOrder(own, outcomeOf(listed.status)) === 'transfer';
  const transaction = { ...listed, status };
  const { timeStamp, type, amountBreakup, applicationNo, orderId = '' } = transaction;
  const shownId = orderId || MISSING;

  return (
    <View style={styles.card}>
      <Text defaultStyle={TextStyles.Compact.Semibold.S} style={styles.title}>
        {transactionTitle(transaction, bonds, isConsolidated)}
      </Text>
      <View style={styles.rows}>
        <DetailRows
          labelStyle={TextStyles.Compact.Regular.XS}
          valueStyle={TextStyles.Compact.Medium.XS}
          valueColor="default"
          rows={[
            {
              label: 'Date - Time',
              value: timeStamp && formatDate(timeStamp, 'ISO', 'DD MMM, YYYY - hh:mm a'),
            },
            { label: 'Transaction Type', value: startCase(type || 'Purchase') },
            { label: 'Status', value: status || MISSING, color: statusColor(status) },
            { label: 'Amount', value: formatMoney(amountBreakup?.amount) },
            { label: 'Units', value: amountBreakup?.units ?? MISSING },
            isBid(transaction) && {
              label: 'Application Id',
              value: applicationNo || MISSING,
              color: legacyColors.secondary,
            },
            {
              label: 'Transaction Id',
              value: shownId,
              color: legacyColors.secondary,
              wrap: (id) => <CopyOrderIdButton orderId={shownId}>{id}</CopyOrderIdButton>,
            },
          ]}
        />
        {isAwaited && own.id !== noticedTransfer && (
          <TransferAccount id={own.id} amount={amountOf(own)} />
        )}
        {isOpenBid(transaction, bonds[0]?.closeDate) && (
          <BidActions
            orderId={orderId}
            applicationNo={applicationNo}
            assetCode={bonds[0]?.product}
            issue={bonds[0]?.displayName}
            updateTransactions={updateTransactions}
          />
        )}
      </View>
    </View>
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
    color: legacyColors.secondary,
  },
  rows: { gap: Space.S5, padding: Space.S6 },
});
