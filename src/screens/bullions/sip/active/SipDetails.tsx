import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BullionSubscription } from '@/api/bullionRecords';
import type { Result } from '@/components/bullions/orders/result';
import { TransactionList } from '@/components/bullions/transactions/TransactionList';
import { toTransactionItem } from '@/components/bullions/transactions/transactionItem';
import { Card } from '@/components/common/Card';
import { Figure } from '@/components/common/text/Figure';
import { getTransactionsForBullionSubscription } from '@/store/bullions/holdings';
import { selectSubscriptionTransactions } from '@/store/bullions/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { Space } from '@/theme/tokens';
import { TextStyles } from '@/theme/typography';
import { formatGrams } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { capitalize } from '@/utils/text';
import { ActiveSIPCard } from './ActiveSIPCard';

interface Props {
  subscription: Partial<BullionSubscription>;
  productName: string;
  onResult(result: Result): Promise<unknown>;
}

export function SipDetails({ subscription, productName, onResult }: Props) {
  const dispatch = useAppDispatch();
  const { plan_id: planId = '', plan_name: planName, status } = subscription;
  const { summary, timeline = [] } = useAppSelector(selectSubscriptionTransactions(planId));

  useEffect(() => {
    void dispatch(getTransactionsForBullionSubscription({ planId }));
  }, [dispatch, planId]);

  const figures = [
    { label: 'Invested', value: formatRupees(summary?.total_amount ?? 0) },
    { label: `${productName} saved`, value: formatGrams(summary?.total_quantity ?? 0) },
  ];
  const orders = timeline.map(({ quantity, ...order }) =>
    toTransactionItem(
      {
        ...order,
        quantity_in_grams: quantity,
        transaction_type: 'BUY',
        investment_mode: 'recurring',
        plan_details: { name: planName },
      },
      productName,
    ),
  );

  return (
    <View style={styles.page}>
      <Card style={styles.summary}>
        {figures.map((figure) => (
          <Figure
            key={figure.label}
            {...figure}
            labelStyle={TextStyles.Compact.Regular.S}
            valueStyle={TextStyles.Title['2XS']}
            style={styles.figure}
          />
        ))}
      </Card>
      {status?.toLowerCase() === 'active' && (
        <ActiveSIPCard {...{ subscription, productName, onResult }} />
      )}
      <TransactionList
        title="Transactions in this SIP"
        product={productName}
        mode={`${capitalize(planName)} SIP`}
        transactions={orders}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: Space.S8, padding: Space.S7 },
  summary: { flexDirection: 'row' },
  figure: { flex: 1 },
});
