import type { ReactNode, Ref } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Edge, useSafeAreaInsets } from 'react-native-safe-area-context';
import { AboveKeyboard, type KeyboardScrollProps } from '@/platform/views/KeyboardScroll';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { PageScroll, type PageScrollHandle } from './lists/PageScroll';
import { SafeArea } from './SafeArea';

interface Props extends Pick<KeyboardScrollProps, 'bottomOffset' | 'extraKeyboardSpace'> {
  children: ReactNode;
  /** Pinned to the bottom, above the keyboard and the system bar. */
  footer?: ReactNode;
  /** Set to false when the content scrolls by itself, such as a long list. */
  scrolls?: boolean;
  scrollRef?: Ref<PageScrollHandle>;
  /** Set when the navigator renders a header, which already handles the top inset. */
  hasHeader?: boolean;
  style?: StyleProp<ViewStyle>;
  footerStyle?: StyleProp<ViewStyle>;
  /** Defaults to the theme's background. */
  background?: string;
}

/** The footer rises with the keyboard and would otherwise cover the focused field. */
const FOOTER_OFFSET = 100;

const edges = (hasHeader: boolean): Edge[] => [
  ...(hasHeader ? [] : ['top' as const]),
  'bottom',
  'left',
  'right',
];

/** A screen's container: respects the safe area and keeps inputs above the keyboard. */
export function Screen({
  children,
  footer,
  scrolls = true,
  scrollRef,
  hasHeader = false,
  style,
  footerStyle,
  background,
  bottomOffset = footer ? FOOTER_OFFSET : 0,
  extraKeyboardSpace,
}: Props) {
  const { theme } = useTheme();
  const { bottom } = useSafeAreaInsets();
  const backgroundColor = background ?? Color.Canvas.alternate[theme];
  return (
    <SafeArea edges={edges(hasHeader)} style={[styles.fill, { backgroundColor }]}>
      {scrolls ? (
        <PageScroll
          ref={scrollRef}
          style={styles.fill}
          contentContainerStyle={[styles.content, style]}
          {...{ bottomOffset, extraKeyboardSpace }}
        >
          {children}
        </PageScroll>
      ) : (
        <View style={[styles.fill, style]}>{children}</View>
      )}
      {footer && (
        // It rises from above the system bar, which the keyboard's height includes, and covers the content there.
        <AboveKeyboard
          offset={{ opened: bottom }}
          style={[styles.footer, { backgroundColor }, footerStyle]}
        >
          {footer}
        </AboveKeyboard>
      )}
    </SafeArea>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1 },
  footer: { paddingHorizontal: Space.S7, paddingVertical: Space.S6 },
});
