import { type ReactNode, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { CopyOrderIdButton } from '@/components/common/buttons/CopyOrderIdButton';
import { Card } from '@/components/common/Card';
import { Icon } from '@/components/common/Icon';
import { Touchable } from '@/components/common/Touchable';
import { DetailRows } from '@/components/common/text/DetailRows';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { startCase } from '@/utils/text';
import { shareOrders } from '../orders/shareOrders';
import { findAccount, shownOrder } from '../orders/standing';
import { TransferDetails } from './TransferDetails';
import { getTransactionStatusColor } from './transactionRules';
import { UnlistedStatusModal } from './UnlistedStatusModal';

export interface OrderCardProps {
  transaction: UnlistedTransaction;
  /** The card's position in its list. */
  index: number;
  /** "basket" is for a member of a basket order, whose id isn't shown. */
  type?: 'basket';
  /** The page has a notice that tells where to transfer the amount. */
  hasTransferNotice?: boolean;
  /** Shown on the right of the name. */
  action?: ReactNode;
}

/** `TransactionCard` without the breakup sheet, so that the sheet itself can list it. */
export function OrderCard({
  transaction: listed,
  index,
  type,
  hasTransferNotice,
  action,
}: OrderCardProps) {
  const records = useSyncExternalStore(shareOrders.onChange, shareOrders.list);
  const transaction = shownOrder(listed, records);
  const account = findAccount(listed, records);
  const { displayName, createdAt, txnType, status, amountBreakup, units, orderId } = transaction;
  const amount = amountBreakup?.userAmount;
  const shownId = orderId || MISSING;

  return (
    <Card style={[styles.card, index === 0 && styles.first]}>
      <View style={styles.head}>
        <Text defaultStyle={TextStyles.Title['3XS']} style={styles.name}>
          {displayName || MISSING}
        </Text>
        {action}
      </View>
      <DetailRows
        rows={[
          {
            label: 'Date - Time',
            value: createdAt && formatDate(createdAt, 'ISO', 'DD MMM YYYY, hh:mm A'),
          },
          { label: 'Transaction Type', value: startCase(txnType || 'purchase') },
          {
            label: 'Status',
            value: status ? startCase(status) : MISSING,
            color: getTransactionStatusColor(status),
            wrap: (text) => <Status transaction={transaction}>{text}</Status>,
          },
          { label: 'Amount', value: amount ? formatRupees(amount) : MISSING },
          { label: 'Units', value: units ?? MISSING },
          type !== 'basket' && {
            label: 'Transaction Id',
            value: shownId,
            wrap: (id) => <CopyOrderIdButton orderId={shownId}>{id}</CopyOrderIdButton>,
          },
        ]}
      />
      {account && !hasTransferNotice && (
        <TransferDetails orderId={orderId} amount={amount} account={account} />
      )}
    </Card>
  );
}

interface StatusProps {
  transaction: UnlistedTransaction;
  children: ReactNode;
}

/** Opens the order's timeline, if it has one. */
function Status({ transaction, children }: StatusProps) {
  // Undefined until first opened, so that a long list doesn't mount a sheet for every card.
  const [statusModal, setStatusModal] = useState<boolean>();
  const { status, timeline = {} } = transaction;
  if (Object.keys(timeline).length === 0) return children;

  return (
    <>
      <Touchable
        aria-label={`Status: ${status ? startCase(status) : MISSING}`}
        hitSlop={10}
        onPress={() => setStatusModal(true)}
        style={styles.control}
      >
        {children}
        <Icon name="chevron-down" size={18} color={getTransactionStatusColor(status)} />
      </Touchable>
      {statusModal !== undefined && (
        <UnlistedStatusModal
          transaction={transaction}
          statusModal={statusModal}
          setStatusModal={setStatusModal}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  card: { gap: Space.S5, marginHorizontal: Space.S7, marginBottom: Space.S7 },
  first: { marginTop: 10 },
  head: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: Space.S3 },
  name: { flex: 1, paddingRight: Space.S6 },
  control: { flexDirection: 'row', alignItems: 'center', flexShrink: 1, gap: Space.S3 },
});
