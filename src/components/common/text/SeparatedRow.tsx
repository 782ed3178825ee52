import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';

interface Props {
  children: ReactNode;
  /** A dot by default. */
  separator?: ReactNode;
}

/** Short texts in a row, with a separator between two of them unless the line breaks there. */
export function SeparatedRow({ children, separator }: Props) {
  const { theme } = useTheme();
  return (
    <View style={styles.clip}>
      <View style={styles.row}>
        {Children.map(Children.toArray(children), (child) => (
          <View style={styles.item}>
            <View aria-hidden style={styles.separator}>
              {separator ?? (
                <View style={[styles.dot, { backgroundColor: Color.Icon.dim[theme] }]} />
              )}
            </View>
            <View style={styles.text}>{child}</View>
          </View>
        ))}
      </View>
    </View>
  );
}

const SEPARATOR_WIDTH = 5 + 2 * Space.S4;

const styles = StyleSheet.create({
  clip: { overflow: 'hidden' },
  // Every text has a separator before it. The first one of each line lies outside and is cut off.
  row: { flexDirection: 'row', flexWrap: 'wrap', marginLeft: -SEPARATOR_WIDTH },
  item: { flexDirection: 'row', alignItems: 'center', maxWidth: '100%' },
  separator: { alignItems: 'center', width: SEPARATOR_WIDTH },
  dot: { width: 5, height: 5, borderRadius: Radius.ROUND },
  text: { flexShrink: 1 },
});
