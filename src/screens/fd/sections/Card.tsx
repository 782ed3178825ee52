import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { scaledWidth } from './styles';

interface Props {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function Card({ children, style }: Props) {
  const { theme } = useTheme();
  const colors = {
    borderColor: Color.Stroke.default[theme],
    backgroundColor: Color.Fill.default[theme],
  };
  return <View style={[styles.card, colors, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  card: { padding: scaledWidth(Space.S7), borderWidth: 1, borderRadius: Radius.M },
});
