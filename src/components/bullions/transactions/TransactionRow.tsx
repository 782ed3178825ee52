import { StyleSheet, View } from 'react-native';
import type { BullionTransactionItem } from '@/api/bullionRecords';
import { Badge } from '@/components/common/Badge';
import { Svg } from '@/components/common/Svg';
import { formatAmount } from '@/theme/formatAmount';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';
import { capitalize } from '@/utils/text';
import { outcomeInList } from './orderStatus';

export const ORDER_TIME = 'DD MMM YYYY, hh:mm A';

const LOOKS = {
  success: { icon: 'check', variant: 'success' },
  error: { icon: 'x-close', variant: 'error' },
  warning: { icon: 'clock', variant: 'warning' },
  info: { icon: 'info-circle', variant: 'neutral' },
} as const;

const ICON_SIZE = 16;

export function TransactionRow({ transaction }: { transaction: BullionTransactionItem }) {
  const { theme } = useTheme();
  const { name, createdAt, quantity, amount, status } = transaction;
  const outcome = outcomeInList(status);
  const { icon, variant } = LOOKS[outcome];
  return (
    <View style={styles.row}>
      <Svg icon={icon} size={ICON_SIZE} stroke={Color.Icon.validation[outcome][theme]} />
      <View style={styles.details}>
        <Text defaultStyle={TextStyles.Compact.Regular.XS} color="dim">
          {formatDate(createdAt, 'ISO', ORDER_TIME)}
        </Text>
        <View style={styles.figures}>
          <Text defaultStyle={TextStyles.Compact.Semibold.S} style={styles.name}>
            {name}
          </Text>
          <Text defaultStyle={TextStyles.Compact.Semibold.S}>
            {amount === undefined ? MISSING : formatAmount(amount).value}
          </Text>
        </View>
        <Text defaultStyle={TextStyles.Compact.Regular.XS} color="mid">
          {quantity}
        </Text>
        <View style={styles.badge}>
          <Badge size="S" style="subtle" variant={variant} label={capitalize(status) || MISSING} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Space.S5 },
  details: { flex: 1, gap: Space.S3 },
  figures: { flexDirection: 'row', justifyContent: 'space-between', gap: Space.S6 },
  name: { flexShrink: 1 },
  badge: { flexDirection: 'row', marginTop: Space.S3 },
});
