/*
 * Wraps React Native's spinner with a label for screen readers, a default colour and a style that
 * grows into the parent's free space.
 */
import {
  ActivityIndicator,
  type ActivityIndicatorProps,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { legacyColors } from '@/theme/palette';

interface Props extends Pick<ActivityIndicatorProps, 'size' | 'color'> {
  style?: StyleProp<ViewStyle>;
}

export function ActivityIndicatorComponent({ size, color = legacyColors.secondary, style }: Props) {
  return (
    <ActivityIndicator
      aria-label="Loading"
      size={size}
      color={color}
      style={[styles.spinner, style]}
    />
  );
}

/**
 * The caller's `style` is merged after this and can undo the growth.
 */
const styles = StyleSheet.create({ spinner: { flex: 1, marginVertical: 10 } });
