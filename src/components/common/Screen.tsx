import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Edge, SafeAreaView } from 'react-native-safe-area-context';
import { AboveKeyboard, KeyboardScroll } from '@/platform/views/KeyboardScroll';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';

interface Props {
  children: ReactNode;
  /** Stays at the bottom while the rest scrolls, above the keyboard and the phone's own bar. */
  footer?: ReactNode;
  /** Off for a screen whose content scrolls by itself, such as a long list. */
  scrolls?: boolean;
  /** Set where the navigator draws a header, which keeps clear of the top by itself. */
  hasHeader?: boolean;
  style?: StyleProp<ViewStyle>;
  footerStyle?: StyleProp<ViewStyle>;
  /** The theme's, unless the design has its own. */
  background?: string;
}

/** The footer rises with the keyboard, and would cover the field that has the focus. */
const FOOTER_ROOM = 100;

const edges = (hasHeader: boolean): Edge[] => [
  ...(hasHeader ? [] : ['top' as const]),
  'bottom',
  'left',
  'right',
];

/** The frame of a screen: clear of notch and bars, with its fields above the keyboard. */
export function Screen({
  children,
  footer,
  scrolls = true,
  hasHeader = false,
  style,
  footerStyle,
  background,
}: Props) {
  const { theme } = useTheme();
  return (
    <SafeAreaView
      edges={edges(hasHeader)}
      style={[styles.fill, { backgroundColor: background ?? Color.Canvas.alternate[theme] }]}
    >
      {scrolls ? (
        <KeyboardScroll
          style={styles.fill}
          contentContainerStyle={[styles.content, style]}
          bottomOffset={footer ? FOOTER_ROOM : 0}
        >
          {children}
        </KeyboardScroll>
      ) : (
        <View style={[styles.fill, style]}>{children}</View>
      )}
      {footer && <AboveKeyboard style={[styles.footer, footerStyle]}>{footer}</AboveKeyboard>}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  footer: { paddingHorizontal: Space.S7, paddingVertical: Space.S6 },
});
