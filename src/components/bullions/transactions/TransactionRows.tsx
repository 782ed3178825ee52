import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BullionTransactionItem } from '@/api/bullionRecords';
import { DashLine } from '@/components/common/text/DashLine';
import { Space } from '@/theme/tokens';
import { TransactionRow } from './TransactionRow';

interface Props {
  transactions: readonly BullionTransactionItem[];
}

export function TransactionRows({ transactions }: Props) {
  return (
    <View style={styles.rows}>
      {transactions.map((transaction, index) => (
        <Fragment key={transaction.orderId ?? index}>
          {index > 0 && <DashLine />}
          <TransactionRow transaction={transaction} />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: Space.S7, padding: Space.S7 },
});
