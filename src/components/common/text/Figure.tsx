/*
 * Lays out a label above a value, with an optional info button beside the label and optional
 * content beside the value. The inner rows exist only when there is something to put in them, so a
 * plain figure is one view with two texts.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Space } from '@/theme/tokens';
import { Text, type TextColor, TextStyles } from '@/theme/typography';
import { MISSING } from '@/utils/figures';
import { InfoButton } from '../buttons/InfoButton';

export interface FigureProps {
  label: string;
  /**
   * The number 0 is shown as "0"; an empty text or no value gives `MISSING`.
   */
  value?: string | number;
  /** Shown by an icon beside the label. */
  info?: string;
  labelStyle?: TextStyle;
  labelColor?: TextColor;
  valueStyle?: TextStyle;
  valueColor?: TextColor;
  style?: StyleProp<ViewStyle>;
  /** Beside the value, such as the return. */
  children?: ReactNode;
}

/** A label over its value. */
export function Figure({
  label,
  value = '',
  info,
  labelStyle = TextStyles.Compact.Regular.XS,
  labelColor = 'mid',
  valueStyle = TextStyles.Compact.Semibold.M,
  valueColor,
  style,
  children,
}: FigureProps) {
  // Beside the button the label may shrink, so a long one wraps instead of pushing the icon out.
  const heading = (
    <Text defaultStyle={labelStyle} color={labelColor} style={info ? styles.text : undefined}>
      {label}
    </Text>
  );
  const figure = (
    <Text defaultStyle={valueStyle} color={valueColor}>
      {String(value) || MISSING}
    </Text>
  );
  // Long lists are full of figures, so these have no more views than they need.
  return (
    <View style={[styles.figure, style]}>
      {info ? (
        <View style={styles.label}>
          {heading}
          <InfoButton topic={label} text={info} />
        </View>
      ) : (
        heading
      )}
      {children ? (
        <View style={styles.value}>
          {figure}
          {children}
        </View>
      ) : (
        figure
      )}
    </View>
  );
}

/**
 * Content that doesn't fit beside the value moves to the line below it.
 */
const styles = StyleSheet.create({
  figure: { gap: Space.S3 },
  label: { flexDirection: 'row', alignItems: 'center', gap: Space.S3 },
  text: { flexShrink: 1 },
  value: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', columnGap: Space.S4 },
});
