/*
 * Draws a horizontal line, dashed or solid, as wide as its container, in the given colour or else
 * the theme's.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Svg, { Line } from 'react-native-svg';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';

interface Props {
  dashWidth?: number;
  /** 0 draws a solid line. */
  dashGap?: number;
  /**
   * Up to 2 fits: the line runs at y = 1 in a drawing 2 high, so a stroke of 2 covers it from 0 to
   * 2.
   */
  strokeWidth?: number;
  strokeColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

export const DashLine = memo(function DashLine({
  dashWidth = 4,
  dashGap = 2,
  strokeWidth = 1,
  strokeColor = '',
  containerStyle,
}: Props) {
  const { theme } = useTheme();
  return (
    <View style={[styles.container, containerStyle]}>
      <Svg aria-hidden width="100%" height={2}>
        <Line
          x1="0"
          y1="1"
          x2="100%"
          y2="1"
          stroke={strokeColor || Color.Stroke.mid[theme]}
          strokeWidth={strokeWidth}
          strokeDasharray={dashGap > 0 ? [dashWidth, dashGap] : undefined}
        />
      </Svg>
    </View>
  );
});

/**
 * In a row the line takes the width that is left; `minHeight` keeps room for it where flex gives
 * no height.
 */
const styles = StyleSheet.create({ container: { flex: 1, minHeight: 2 } });
