/*
 * Sets a label, an optional info button and an amount on one line, with heavier type for a total.
 */
import { StyleSheet, View } from 'react-native';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { InfoButton } from '../buttons/InfoButton';

export interface AmountRow {
  label: string;
  value: string;
  /** Shown by an icon beside the label. */
  info?: string;
  isTotal?: boolean;
}

const { Regular, Semibold } = TextStyles.Compact;

export function FigureRow({ label, value, info, isTotal = false }: AmountRow) {
  return (
    <View style={styles.row}>
      <Text
        defaultStyle={isTotal ? Semibold.S : Regular.S}
        color={isTotal ? 'default' : 'mid'}
        style={styles.label}
      >
        {label}
      </Text>
      {info && <InfoButton topic={label} text={info} />}
      <Text defaultStyle={isTotal ? Semibold.M : Semibold.S} style={styles.value}>
        {value}
      </Text>
    </View>
  );
}

/**
 * The automatic margin takes up all free space, so the amount sits at the right edge with or
 * without the button. When space is short, the label wraps and the amount keeps its width.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S4 },
  label: { flexShrink: 1 },
  value: { flexShrink: 0, marginLeft: 'auto' },
});
