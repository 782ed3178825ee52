import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Space } from '@/theme/tokens';
import { Text, type TextColor, TextStyles } from '@/theme/typography';

interface Props {
  label: string;
  value: string;
  color?: TextColor;
  /** The largest figure of its card. */
  isMain?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Beside the value, such as the return. */
  children?: ReactNode;
}

export function LabelledAmount({ label, value, color, isMain = false, style, children }: Props) {
  const { Bold, Medium } = TextStyles.Paragraph;
  return (
    <View style={[styles.amount, style]}>
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="dim">
        {label}
      </Text>
      <View style={styles.value}>
        <Text defaultStyle={isMain ? Bold['2XL'] : Medium.M} color={color}>
          {value}
        </Text>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  amount: { gap: Space.S2 },
  value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Space.S4 },
});
