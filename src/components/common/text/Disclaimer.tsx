import { memo, type RefObject, useEffect, useRef, useState } from 'react';
import { Pressable, type ScrollView, StyleSheet, View } from 'react-native';
import { platformName } from '@/platform/platformName';
import { animateNextLayout } from '@/platform/views/animateNextLayout';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Svg } from '../Svg';
import { useDisclaimer } from './useDisclaimer';

/** The time in which the text unfolds: there is nothing to scroll to before. */
const UNFOLDING = 300;

type Page = Pick<ScrollView, 'scrollToEnd'>;

interface Props {
  mode?: string;
  /** Is scrolled to its end when the text opens. */
  scrollViewRef?: RefObject<Page | null>;
}

function scrollToEnd(page?: Page | null): void {
  try {
    page?.scrollToEnd({ animated: true });
  } catch {} // the text is open all the same
}

/** The disclaimer of a product at the foot of its page, folded at first. */
export const Disclaimer = memo(function Disclaimer({ mode = '', scrollViewRef }: Props) {
  const { theme } = useTheme();
  const text = useDisclaimer(mode);
  const column = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    if (!isOpen) return;
    const timer = setTimeout(() => scrollToEnd(scrollViewRef?.current), UNFOLDING);
    return () => clearTimeout(timer);
  }, [isOpen, scrollViewRef]);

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
          <Text
            defaultStyle={TextStyles.Compact.Medium.XS}
            style={[styles.text, { color: Color.Text.dim[theme] }]}
          >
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
