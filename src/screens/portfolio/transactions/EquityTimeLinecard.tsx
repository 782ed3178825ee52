/*
 * Fills the shared LatestTransactions card with orders of unlisted shares. Each order becomes a
 * TransactionRow whose look and note come from transactionRules, with a status pill that opens a
 * modal for that order. "See all" hands the complete list to PortScreen without a type, which that
 * screen treats as unlisted shares.
 */
import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Badge } from '@/components/common/Badge';
import { Touchable } from '@/components/common/Touchable';
import { UnlistedStatusModal } from '@/components/unlistedEquity/transactions/UnlistedStatusModal';
import { LatestTransactions } from './LatestTransactions';
import type { ShareOrder } from './shareOrders';
import { TransactionRow } from './TransactionRow';
import { fulfilmentDate, shareStatus } from './transactionRules';

interface Props {
  title?: string;
  transactions: ShareOrder[];
}

/** The latest orders of unlisted shares. */
export function EquityTimeLinecard({ title, transactions }: Props) {
  const navigation = useNavigation();
  return (
    <LatestTransactions
      title={title}
      transactions={transactions}
      renderRow={(order) => <TransactionItem item={order} />}
      onSeeAll={() => navigation.navigate('PortScreen', { transactions })}
    />
  );
}

function TransactionItem({ item }: { item: ShareOrder }) {
  // Each row holds its own flag, so opening the status of one order leaves the modals of the
  // others closed.
  const [isStatusOpen, setIsStatusOpen] = useState(false);
  const { icon, variant, label } = shareStatus(item.status);
  // Undefined unless the order waits for its payment and the date is not past. The note is then
  // left out; otherwise it reads like "To be fulfilled by Mar 9, 2026".
  const fulfilment = fulfilmentDate(item);
  return (
    <TransactionRow
      icon={icon}
      createdAt={item.createdAt}
      type={item.txnType}
      name={item.displayName}
      note={fulfilment && `To be fulfilled by ${fulfilment}`}
      amount={item.amount}
    >
      <Touchable
        aria-label={`Status: ${label}`}
        hitSlop={10}
        onPress={() => setIsStatusOpen(true)}
        style={styles.pill}
      >
        <Badge size="S" style="subtle" variant={variant} label={label} trailIcon="chevron-down" />
      </Touchable>
      <UnlistedStatusModal
        transaction={item}
        statusModal={isStatusOpen}
        setStatusModal={setIsStatusOpen}
      />
    </TransactionRow>
  );
}

const styles = StyleSheet.create({ pill: { alignSelf: 'flex-start' } });
