import { StyleSheet } from 'react-native';
import { CELL_TEXT, SMALL_CELL_TEXT } from '@/components/common/lists/Table';
import { FigureRow } from '@/components/common/text/FigureRow';
import { fitEnlarged } from '@/constants/metrics';
import { Text } from '@/theme/typography';
import { formatRupees } from '@/utils/money';

/** Longer amounts are wider than their column, the second kind even in the smallest token's size. */
const MAX_LENGTH = '₹1,00,000'.length;
const MAX_SMALL_LENGTH = '₹10,00,000'.length;
const ZERO_WIDTH_SPACE = '\u200B';

/** An amount in a table's cell. It shrinks to fit, and then wraps only after a comma. */
export function BidAmount({ amount, color }: { amount: number; color: string }) {
  const text = formatRupees(amount);
  const isLong = text.length > MAX_SMALL_LENGTH;
  return (
    <Text
      defaultStyle={text.length > MAX_LENGTH ? SMALL_CELL_TEXT : CELL_TEXT}
      style={[styles.amount, { color }, isLong && styles.tiny]}
    >
      {isLong ? text.replaceAll(',', `,${ZERO_WIDTH_SPACE}`) : text}
    </Text>
  );
}

export function TotalBidAmount({ amount }: { amount: number }) {
  return <FigureRow label="Total Bid Amount" value={formatRupees(amount)} isTotal />;
}

const styles = StyleSheet.create({
  amount: { maxWidth: '100%', textAlign: 'center' },
  tiny: { fontSize: fitEnlarged(8) },
});
