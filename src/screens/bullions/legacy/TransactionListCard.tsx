/*
 * Lists a product's orders under a title, with a bordered box for each payment status. The
 * component reads the orders and the product from the store, `groupByPayment` splits the orders,
 * and `toTransactionItem` prepares each one for `TransactionRows`.
 */
import { StyleSheet, View } from 'react-native';
import type { BullionOrder } from '@/api/bullionRecords';
import { TransactionRows } from '@/components/bullions/transactions/TransactionRows';
import { toTransactionItem } from '@/components/bullions/transactions/transactionItem';
import { selectTransactionsForProduct } from '@/store/bullions/selectors';
import { useAppSelector } from '@/store/store';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { capitalize } from '@/utils/text';

interface Props {
  title: string;
  productCode: string;
}

/**
 * A Map keeps the order in which its keys were first set, so the groups follow the first order of
 * each status, and orders keep their sequence within a group. Statuses A, B, A give two groups: A
 * with the first and third order, then B with the second.
 */
function groupByPayment(orders: readonly BullionOrder[]): [status: string, BullionOrder[]][] {
  const groups = new Map<string, BullionOrder[]>();
  for (const order of orders) {
    // Orders whose label comes out empty share the `MISSING` group. Grouping by the label rather
    // than the raw status also keeps the labels unique, which their use as React keys requires.
    const status = capitalize(order.payment_status) || MISSING;
    groups.set(status, [...(groups.get(status) ?? []), order]);
  }
  return [...groups];
}

/** A metal's orders, grouped by the status of their payment. */
export function TransactionListCard({ title, productCode }: Props) {
  const { theme } = useTheme();
  const orders = useAppSelector(selectTransactionsForProduct(productCode));
  // May find nothing, in which case the rows get an empty product name.
  const product = useAppSelector(({ bullions }) =>
    bullions.products.find(({ code }) => code === productCode),
  );
  // Has to stay below the hooks, which React needs to run in the same order on every render.
  // Without orders the title is left out as well.
  if (orders.length === 0) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" defaultStyle={TextStyles.Title.XS}>
        {title}
      </Text>
      {groupByPayment(orders).map(([status, group]) => (
        <View key={status} style={styles.group}>
          <Text role="heading" defaultStyle={TextStyles.Compact.Semibold.M} color="mid">
            {status}
          </Text>
          <View style={[styles.box, { borderColor: Color.Stroke.default[theme] }]}>
            <TransactionRows
              transactions={group.map((order) => toTransactionItem(order, product?.name ?? ''))}
            />
          </View>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: Space.S7 },
  group: { gap: Space.S5 },
  box: { borderWidth: 1, borderRadius: Radius.XL },
});
