/*
 * Lists the rewards a user has earned, one row for each. Absent texts become a placeholder and
 * absent amounts become zero rupees, so a row always has five cells. An empty list is not handled
 * here, as `RewardsSection` shows another text in that case.
 */
import { StyleSheet, View } from 'react-native';
import type { Reward } from '@/api/ReferralService';
import { SMALL_CELL_TEXT } from '@/components/common/lists/Table';
import { ShortText } from '@/components/common/text/ShortText';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { FoldedTable } from '../programme/FoldedTable';

/**
 * The order has to match the cells built in `Rewards`, which carry no column names.
 */
const COLUMNS = [
  { header: 'Transaction Date' },
  { header: 'Product Name' },
  { header: 'Product Type' },
  { header: 'Cashback' },
  { header: 'Purchase Discount' },
];

/**
 * The date uses `||` so that an empty string also gets the placeholder; the product fields replace
 * just null and undefined. `ShortText` needs a key because it is an element inside an array.
 */
export const Rewards = ({ rewards }: { rewards: readonly Reward[] }) => (
  <View style={styles.rewards}>
    <Text role="heading" defaultStyle={TextStyles.Title.XS}>
      Rewards Earned
    </Text>
    <FoldedTable
      minWidth={700}
      columns={COLUMNS}
      rows={rewards.map(({ date, productName, productType, cashback, purchaseDiscount }) => [
        date || MISSING,
        <ShortText key="name" length={12} defaultStyle={SMALL_CELL_TEXT}>
          {productName ?? MISSING}
        </ShortText>,
        productType ?? MISSING,
        formatRupees(cashback ?? 0),
        formatRupees(purchaseDiscount ?? 0),
      ])}
    />
  </View>
);

const styles = StyleSheet.create({ rewards: { gap: Space.S6 } });
