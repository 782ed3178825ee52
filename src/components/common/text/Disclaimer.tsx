/*
 * Shows a heading that opens and closes the text which `useDisclaimer` finds for a mode. A press
 * asks for an animated layout and flips `isOpen`; once open, an effect waits for the expansion and
 * then scrolls the given page to its end. Closing or unmounting within that time cancels the
 * scroll.
 */
import { memo, type RefObject, useEffect, useRef, useState } from 'react';
import { Pressable, type ScrollView, StyleSheet, View } from 'react-native';
import { platformName } from '@/platform/platformName';
import { animateNextLayout } from '@/platform/views/animateNextLayout';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Svg } from '../Svg';
import { useDisclaimer } from './useDisclaimer';

/** Until the text has expanded there is nothing to scroll to. */
const EXPAND_MS = 300;

/**
 * Just the one method that is called, so a plain object that has it will do as well.
 */
type Page = Pick<ScrollView, 'scrollToEnd'>;

interface Props {
  mode?: string;
  /** Scrolled to its end when the text expands. */
  scrollViewRef?: RefObject<Page | null>;
}

function scrollToEnd(page?: Page | null): void {
  try {
    page?.scrollToEnd({ animated: true });
  } catch {} // scrolling is optional; the text has expanded either way
}

/** A product's disclaimer at the bottom of its page, initially collapsed. */
export const Disclaimer = memo(function Disclaimer({ mode = '', scrollViewRef }: Props) {
  const { theme } = useTheme();
  const text = useDisclaimer(mode);
  const column = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);

  // The ref is read when the timer fires, not when it is set, so a page that is null by then is
  // skipped.
  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => scrollToEnd(scrollViewRef?.current), EXPAND_MS);
    return () => clearTimeout(timer);
  }, [isOpen, scrollViewRef]);

  // The animation is asked for before the state changes, so that the layout this change causes is
  // the one to animate.
  const toggle = () => {
    animateNextLayout(column.current);
    setIsOpen(!isOpen);
  };

  return (
    <View ref={column} style={[styles.column, { borderTopColor: Color.Stroke.disabled[theme] }]}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        hitSlop={12}
        onPress={toggle}
        style={styles.header}
      >
        <Text defaultStyle={TextStyles.Compact.Semibold.S}>Disclaimer</Text>
        <Svg icon={isOpen ? 'chevron-up' : 'chevron-down'} />
      </Pressable>
      {isOpen && (
        <View style={styles.body}>
          <Text defaultStyle={TextStyles.Compact.Medium.XS} color="dim" style={styles.text}>
            {text}
          </Text>
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  column: { paddingTop: Space.S9, borderTopWidth: 1 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  body: { paddingTop: Space.S7 },
  text: { textAlign: platformName === 'ios' ? 'justify' : 'auto' },
});
