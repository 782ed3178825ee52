import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/** The foot of the deposits' card, which leads to the partner's dashboard. */
export function DashboardStrip({ onPress }: { onPress(): void }) {
  const { theme } = useTheme();
  return (
    <Touchable
      onPress={onPress}
      style={[styles.strip, { borderTopColor: Color.Stroke.default[theme] }]}
    >
      <Text defaultStyle={TextStyles.Paragraph.Medium.M} color="dim">
        View transaction details
      </Text>
      <View style={[styles.circle, { borderColor: Color.Stroke.default[theme] }]}>
        <Svg icon="arrow-narrow-right" size={12} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space.S5,
    paddingVertical: Space.S6,
    paddingHorizontal: Space.S7,
    borderTopWidth: 1,
  },
  circle: { padding: Space.S3, borderWidth: 1, borderRadius: Radius.ROUND },
});
