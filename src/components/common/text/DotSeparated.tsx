import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';

/** Short texts in a row, with a dot between two of them unless the line breaks there. */
export function DotSeparated({ children }: { children: ReactNode }) {
  const { theme } = useTheme();
  return (
    <View style={styles.clip}>
      <View style={styles.row}>
        {Children.map(Children.toArray(children), (child) => (
          <View style={styles.item}>
            <View style={[styles.dot, { backgroundColor: Color.Icon.dim[theme] }]} />
            <View style={styles.text}>{child}</View>
          </View>
        ))}
      </View>
    </View>
  );
}

const SIZE = 5;

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  // Every text has a dot before it. The first one of each line lies outside and is cut off.
  row: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -(SIZE + 2 * Space.S4) },
  item: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  dot: { width: SIZE, height: SIZE, marginHorizontal: Space.S4, borderRadius: Radius.ROUND },
  text: { flexShrink: 1 },
});
