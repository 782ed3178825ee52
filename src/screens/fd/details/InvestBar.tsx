/*
 * Draws the booking button as a bar in the theme's highlight colour and leaves the action to its
 * caller.
 */
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/common/Touchable';
import { platformName } from '@/platform/platformName';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

export function InvestBar({ onPress }: { onPress(): void }) {
  const { theme } = useTheme();
  return (
    <Touchable
      pressedOpacity={0.8}
      onPress={onPress}
      style={[styles.bar, { backgroundColor: Color.Fill.highlight1[theme] }]}
    >
      <Text defaultStyle={TextStyles.Compact.Semibold.M} color="static.always-white">
        Invest Now
      </Text>
    </Touchable>
  );
}

/**
 * On iOS, 10 of the 65 points are padding at the bottom, which lifts the centred label 5 points
 * above the middle; elsewhere the bar is 46 high.
 */
const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    justifyContent: 'center',
    ...(platformName === 'ios' ? { height: 65, paddingBottom: 10 } : { height: 46 }),
  },
});
