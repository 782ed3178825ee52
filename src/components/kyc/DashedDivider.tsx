/*
 * Draws a thin dashed line across its parent, hidden from screen readers because it is decoration.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DashLine } from '@/components/common/text/DashLine';
import { GlobalColors } from '@/theme/tokens';

interface Props {
  style?: StyleProp<ViewStyle>;
  dashWidth?: number;
  dashGap?: number;
  color?: string;
}

/**
 * With the defaults a dash and its gap take 6, so a width of 300 holds 50 dashes.
 */
export function DashedDivider({
  style,
  dashWidth = 3,
  dashGap = 3,
  color = GlobalColors.strokeLight,
}: Props) {
  return (
    <View aria-hidden style={[styles.divider, style]}>
      {/* Clipped to its upper half: a stroke of 1 would straddle two rows of pixels. */}
      <DashLine dashWidth={dashWidth} dashGap={dashGap} strokeWidth={2} strokeColor={color} />
    </View>
  );
}

/**
 * The height of 1 and the hidden overflow do the clipping; a greater height in `style` would show
 * more of the stroke.
 */
const styles = StyleSheet.create({
  divider: { alignSelf: 'stretch', flexDirection: 'row', height: 1, overflow: 'hidden' },
});
