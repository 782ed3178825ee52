import { Platform, Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface Props {
  /** Without it, a press does nothing, and screen readers skip the backdrop. */
  onPress?(): void;
  style?: StyleProp<ViewStyle>;
}

/**
 * Fills the layer behind a sheet, a card or a list, and closes it. Screen readers press the middle
 * of a button that doesn't take their own presses, and the content lies over this one's.
 */
export function Backdrop({ onPress, style }: Props) {
  const isButton = onPress !== undefined;
  return (
    <Pressable
      accessible={isButton}
      role={isButton ? 'button' : undefined}
      aria-label={isButton ? 'Close' : undefined}
      onPress={onPress}
      onAccessibilityTap={onPress} // VoiceOver
      tabIndex={isButton && Platform.OS !== 'web' ? 0 : -1} // TalkBack. Browsers have Escape
      style={[StyleSheet.absoluteFill, styles.backdrop, style]}
    />
  );
}

const styles = StyleSheet.create({ backdrop: { cursor: 'auto' } });
