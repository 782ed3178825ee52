import { StyleSheet } from 'react-native';
import { FigureRow } from '@/components/common/text/FigureRow';
import { Text, TextStyles } from '@/theme/typography';
import { formatRupees } from '@/utils/money';

/** From "₹1,00,00,000" on, an amount is wider than its column on a narrow screen. */
const MAX_LENGTH = 10;
const ZERO_WIDTH_SPACE = '\u200B';

/** An amount in a table's cell. It shrinks to fit, and then wraps only after a comma. */
export function BidAmount({ amount, color }: { amount: number; color: string }) {
  const text = formatRupees(amount);
  const isLong = text.length > MAX_LENGTH;
  return (
    <Text
      defaultStyle={TextStyles.Compact.Regular['2XS']}
      style={[styles.amount, { color }, isLong && styles.small]}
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
  small: { fontSize: 8 },
});
