import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';

/** Parts two ways to do the same. */
export function OrLine() {
  const { theme } = useTheme();
  // Phones draw no dots along a single side: the others are cut off.
  const dots = (
    <View style={styles.line}>
      <View style={[styles.dots, { borderColor: Color.Stroke.mid[theme] }]} />
    </View>
  );
  return (
    <View style={styles.row}>
      {dots}
      <Text defaultStyle={TextStyles.Compact.Regular.S} style={{ color: Color.Text.dim[theme] }}>
        OR
      </Text>
      {dots}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  line: { flex: 1, height: 1, overflow: 'hidden' },
  dots: { height: 10, borderWidth: 1, borderStyle: 'dotted' },
});
