/*
 * Draws a narrow, centered rule with a star in the middle, and hides it from screen readers
 * because it is pure decoration with nothing to announce.
 */
import { StyleSheet, View } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { DashLine } from '@/components/common/text/DashLine';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';

export function StarSeparator() {
  const { theme } = useTheme();
  return (
    <View aria-hidden style={styles.separator}>
      <DashLine dashGap={0} />
      <Svg icon="star-04" size={20} stroke={Color.Icon.dim[theme]} />
      <DashLine dashGap={0} />
    </View>
  );
}

const styles = StyleSheet.create({
  separator: {
    alignSelf: 'center',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S5,
    width: 160,
  },
});
