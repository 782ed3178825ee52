import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A bordered box. */
export function Card({ style, children }: Props) {
  const { theme } = useTheme();
  return (
    <View
      style={[
        styles.card,
        { borderColor: Color.Stroke.default[theme], backgroundColor: Color.Fill.default[theme] },
        style,
      ]}
    >
      {children}
    </View>
  );
}

/** A line across a card. */
export function Divider() {
  const { theme } = useTheme();
  return <View style={[styles.divider, { backgroundColor: Color.Stroke.default[theme] }]} />;
}

const styles = StyleSheet.create({
  card: { gap: Space.S7, padding: Space.S7, borderWidth: 1, borderRadius: Radius.XL },
  divider: { height: 1 },
});
