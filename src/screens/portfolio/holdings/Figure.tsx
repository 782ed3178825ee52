import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Space } from '@/theme/tokens';
import { Text, type TextColor, TextStyles } from '@/theme/typography';

interface Props {
  label: string;
  value: string;
  valueStyle?: StyleProp<TextStyle>;
  color?: TextColor;
  /** Beside the value. */
  children?: ReactNode;
}

/** A labelled figure of a holding. Several share a row. */
export function Figure({
  label,
  value,
  valueStyle = TextStyles.Paragraph.Regular.S,
  color = 'mid',
  children,
}: Props) {
  return (
    <View style={styles.figure}>
      <Text defaultStyle={TextStyles.Compact.Medium['2XS']} color="mid">
        {label}
      </Text>
      <View style={styles.value}>
        <Text defaultStyle={valueStyle} color={color}>
          {value}
        </Text>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  figure: { flex: 1, gap: Space.S3 },
  value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Space.S3 },
});
