import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import type { BullionSubscription } from '@/api/bullionRecords';
import { TransactionList } from '@/components/bullions/transactions/TransactionList';
import { toTransactionItem } from '@/components/bullions/transactions/transactionItem';
import type { Result } from '@/components/bullions/useResult';
import { getTransactionsForBullionSubscription } from '@/store/bullions/holdings';
import { selectSubscriptionTransactions } from '@/store/bullions/selectors';
import { useAppDispatch, useAppSelector } from '@/store/store';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatGrams } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { capitalize } from '@/utils/text';
import { ActiveSIPCard } from './ActiveSIPCard';

interface Props {
  subscription: Partial<BullionSubscription>;
  productName: string;
  onResult(result: Result): void;
}

export function SipDetails({ subscription, productName, onResult }: Props) {
  const { theme } = useTheme();
  const dispatch = useAppDispatch();
  const { plan_id: planId = '', plan_name: planName, status } = subscription;
  const { summary, timeline = [] } = useAppSelector(selectSubscriptionTransactions(planId));

  useEffect(() => {
    void dispatch(getTransactionsForBullionSubscription({ planId }));
  }, [dispatch, planId]);

  const figures = [
    ['Invested', formatRupees(summary?.total_amount ?? 0)],
    [`${productName} saved`, formatGrams(summary?.total_quantity ?? 0)],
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
      <View style={[styles.summary, { borderColor: Color.Stroke.default[theme] }]}>
        {figures.map(([label, value]) => (
          <View key={label} style={styles.figure}>
            <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
              {label}
            </Text>
            <Text defaultStyle={TextStyles.Title['2XS']}>{value}</Text>
          </View>
        ))}
      </View>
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
  summary: {
    flexDirection: 'row',
    gap: Space.S7,
    padding: Space.S7,
    borderWidth: 1,
    borderRadius: Radius.XL,
  },
  figure: { flex: 1, gap: Space.S3 },
});
