import type { Ref } from 'react';
import { StyleSheet, type View } from 'react-native';
import type { AssetRecord, TransactionRecord } from '@/api/bondRecords';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { PageList } from '@/components/common/lists/PageList';
import { Space } from '@/theme/tokens';
import { SectionCard, SectionPlaceholder } from '../SectionCard';
import { TransactionCard } from './TransactionCard';
import type { ReloadTransactions } from './transactionRules';

interface Props {
  transactions?: readonly TransactionRecord[];
  bonds: readonly AssetRecord[];
  showAllTransactions: boolean;
  setShowAllTransactions(showsAll: boolean): void;
  bondTransactionsLoading: boolean;
  updateTransactions?: ReloadTransactions;
  transactionsTimelineSectionRef?: Ref<View>;
  isConsolidated?: boolean;
  /** The record of the order whose notice already shows where to transfer its amount. */
  noticedTransfer?: string;
}

const RECENT_COUNT = 5;
/** Of the section with a single order. */
const ONE_ORDER_HEIGHT = 276;

// Not by position: a reload must not put another bid under an open cancel confirmation.
const keyOf = ({ orderId, product }: TransactionRecord, index: number) =>
  orderId ? `${orderId}:${product}` : String(index);

/** The user's orders of a bond or a debenture, or bids for a public issue. */
export function RecentTransactionsComponent({
  transactions = [],
  bonds,
  showAllTransactions,
  setShowAllTransactions,
  bondTransactionsLoading,
  updateTransactions,
  transactionsTimelineSectionRef,
  isConsolidated,
  noticedTransfer,
}: Props) {
  if (transactions.length === 0) {
    return bondTransactionsLoading ? <SectionPlaceholder height={ONE_ORDER_HEIGHT} /> : null;
  }

  return (
    <SectionCard ref={transactionsTimelineSectionRef} title="Recent Transactions">
      <PageList
        data={showAllTransactions ? transactions : transactions.slice(0, RECENT_COUNT)}
        keyExtractor={keyOf}
        estimatedRowHeight={220}
        style={styles.list}
        renderItem={(transaction) => (
          <TransactionCard
            transaction={transaction}
            bonds={bonds}
            isConsolidated={isConsolidated}
            updateTransactions={updateTransactions}
            noticedTransfer={noticedTransfer}
          />
        )}
      />
      {transactions.length > RECENT_COUNT && (
        <RegularButton
          size="S"
          style="secondary"
          label={showAllTransactions ? 'Hide Transactions' : 'Show All Transactions'}
          onPress={() => setShowAllTransactions(!showAllTransactions)}
          buttonStyle={styles.toggle}
        />
      )}
    </SectionCard>
  );
}

const styles = StyleSheet.create({
  list: { gap: Space.S6 },
  toggle: { alignSelf: 'center' },
});
