import type { ReactNode } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { fitText } from '@/constants/metrics';
import { Space } from '@/theme/tokens';
import { Text, type TextColor, TextStyles } from '@/theme/typography';

interface DetailRow {
  label: string;
  value?: string | number;
  color?: string;
  /** Puts the value into a control. */
  wrap?(value: ReactNode): ReactNode;
}

interface Props {
  /** `false` leaves a row out. */
  rows: readonly (DetailRow | false)[];
  labelStyle?: TextStyle;
  labelColor?: TextColor;
  valueStyle?: TextStyle;
  /** Of the values without a colour of their own. */
  valueColor?: TextColor;
}

/** The details of an order: labels on the left, their values on the right. */
export function DetailRows({
  rows,
  labelStyle = TextStyles.Compact.Regular.S,
  labelColor = 'mid',
  valueStyle = TextStyles.Compact.Medium.S,
  valueColor = 'mid',
}: Props) {
  return rows.map((row) => {
    if (!row) return null;
    const { label, value, color, wrap } = row;
    const text = (
      <Text
        defaultStyle={fitText(valueStyle)}
        color={valueColor}
        style={[styles.value, color !== undefined && { color }]}
      >
        {value}
      </Text>
    );
    return (
      <View key={label} style={styles.row}>
        <Text defaultStyle={fitText(labelStyle)} color={labelColor} style={styles.label}>
          {label}
        </Text>
        {wrap ? wrap(text) : text}
      </View>
    );
  });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Space.S5 },
  label: { flexShrink: 0 },
  value: { flexShrink: 1, minWidth: 0, textAlign: 'right' }, // a long id wraps
});
