/*
 * Draws a pressable row with a text and a chevron that points up while open. It holds no state:
 * the parent has to flip `isOpen` in `onPress` and render the content itself. The same row serves
 * section titles and questions, which differ in type style, spacing and colour.
 */
import { StyleSheet } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';

interface Props {
  text: string;
  isOpen: boolean;
  isTitle?: boolean;
  isInset: boolean;
  onPress(): void;
}

/** The header row that expands and collapses the content below it. */
export function AccordionRow({ text, isOpen, isTitle = false, isInset, onPress }: Props) {
  const { theme } = useTheme();
  // Affects the text colour only. A question that is neither a title nor inset gets the softer
  // `mid` colour.
  const isDark = isTitle || isInset;
  return (
    <Touchable
      aria-expanded={isOpen}
      onPress={onPress}
      style={[styles.row, isTitle && styles.title, isInset && styles.inset]}
    >
      <Text
        defaultStyle={isTitle ? TextStyles.Title['3XS'] : TextStyles.Paragraph.Medium.S}
        style={[styles.text, { color: (isDark ? Color.Text.default : Color.Text.mid)[theme] }]}
      >
        {text}
      </Text>
      <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} size={24} color={Color.Icon.mid[theme]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S6, paddingVertical: Space.S6 },
  title: { marginTop: Space.S5 },
  inset: { paddingHorizontal: Space.S7 },
  text: { flex: 1 },
});
