import { ScrollView, StyleSheet, View } from 'react-native';
import type { Reward } from '@/api/ReferralService';
import { Table, TableRow } from '@/components/common/lists/Table';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { shorten } from '@/utils/text';
import { FoldedRows } from '../programme/FoldedRows';

const COLUMNS = [
  { header: 'Transaction Date' },
  { header: 'Product Name' },
  { header: 'Product Type' },
  { header: 'Cashback' },
  { header: 'Purchase Discount' },
];
const SHOWN_REWARDS = 10;

export const Rewards = ({ rewards }: { rewards: readonly Reward[] }) => (
  <View style={styles.rewards}>
    <Text role="heading" defaultStyle={TextStyles.Title.XS}>
      Rewards Earned
    </Text>
    <FoldedRows rows={rewards} limit={SHOWN_REWARDS}>
      {(shown) => (
        <ScrollView horizontal>
          <View style={styles.table}>
            <Table columns={COLUMNS}>
              {shown.map(
                ({ date, productName, productType, cashback, purchaseDiscount }, index) => (
                  <TableRow
                    // biome-ignore lint/suspicious/noArrayIndexKey: rewards have no id
                    key={index}
                    columns={COLUMNS}
                    cells={[
                      date || MISSING,
                      shorten(productName ?? MISSING, 12),
                      productType ?? MISSING,
                      formatRupees(cashback ?? 0),
                      formatRupees(purchaseDiscount ?? 0),
                    ]}
                  />
                ),
              )}
            </Table>
          </View>
        </ScrollView>
      )}
    </FoldedRows>
  </View>
);

const styles = StyleSheet.create({
  rewards: { gap: Space.S6 },
  table: { width: 700 },
});
