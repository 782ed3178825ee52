import { Keyboard, StyleSheet } from 'react-native';
import { Svg } from '@/components/common/Svg';
import { Touchable } from '@/components/common/Touchable';
import { AboveKeyboard, useIsKeyboardShown } from '@/platform/views/KeyboardScroll';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';

export const BAR_HEIGHT = 48;

/** Hides the keyboard: number pads have no key for that. */
export function KeyboardBar() {
  const { theme } = useTheme();
  if (!useIsKeyboardShown()) return null;
  return (
    <AboveKeyboard style={styles.floating}>
      <Touchable
        aria-label="Hide keyboard"
        onPress={Keyboard.dismiss}
        style={[styles.bar, { backgroundColor: Color.Fill.tertiary[theme] }]}
      >
        <Svg icon="keyboard-02" />
        <Svg icon="chevron-down" size={16} />
      </Touchable>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  bar: {
    alignItems: 'flex-end',
    justifyContent: 'center',
    height: BAR_HEIGHT,
    paddingHorizontal: Space.S7,
  },
});
