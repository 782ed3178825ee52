/*
 * Draws a page footer with the logo and rights notice above a disclaimer that folds open and shut.
 * The open state lives here; a parent learns of opening through `onOpened` but is not told of
 * closing. Colours and the logo follow the theme.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { animateNextLayout } from '@/platform/animateNextLayout';
import { ASSET_HOST, RIGHTS_NOTICE } from '@/settings/company';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Picture } from '../common/Picture';
import { Svg } from '../common/Svg';

interface Props {
  disclaimer: string;
  /** The text begins to unfold, which takes 300 ms. */
  onOpened?(): void;
}

/** The foot of a page: whose app this is, and a disclaimer that is folded at first. */
export function CompanyFooter({ disclaimer, onOpened }: Props) {
  const { theme } = useTheme();
  // Points at the view that holds both the button and the text, the part whose height changes on a
  // toggle.
  const column = useRef<View>(null);
  const [isOpen, setIsOpen] = useState(false);
  const notice = { color: Color.Text.mid[theme] };
  const logo = theme === 'DARK' ? 'parvel-money-white' : 'parvel-money';

  // The animation has to be requested before the state changes, since it applies to the next
  // layout. `isOpen` still has its old value after `setIsOpen`, so `!isOpen` on the last line
  // means the text is now opening. `onOpened` therefore runs before React has rendered the text; a
  // parent that scrolls to it must allow for the height still to come.
  const toggle = () => {
    animateNextLayout(column.current);
    setIsOpen(!isOpen);
    if (!isOpen) onOpened?.();
  };

  // The folded disclaimer is left out of the tree, not just hidden, so screen readers and text
  // queries do not find it. `aria-expanded` announces the state that sighted users read from the
  // chevron.
  return (
    <View style={[styles.footer, { backgroundColor: Color.Fill.secondary[theme] }]}>
      <View style={[styles.company, { borderBottomColor: Color.Stroke.default[theme] }]}>
        <Picture
          uri={`${ASSET_HOST}app/images/logos/${logo}.png`}
          alt="Parvel Money"
          style={styles.logo}
        />
        <View style={styles.rights}>
          <Text style={[styles.mark, notice]}>©</Text>
          <Text defaultStyle={TextStyles.Compact.Regular.XS} style={[styles.notice, notice]}>
            {`${RIGHTS_NOTICE}\nBuilt with love in India.`}
          </Text>
        </View>
      </View>
      <View ref={column}>
        <Pressable role="button" aria-expanded={isOpen} onPress={toggle} style={styles.row}>
          <Text defaultStyle={TextStyles.Compact.Semibold.S}>Disclaimer</Text>
          <Svg icon={isOpen ? 'chevron-up' : 'chevron-down'} size={20} />
        </Pressable>
        {isOpen && (
          <Text
            defaultStyle={TextStyles.Compact.Medium.XS}
            style={[styles.disclaimer, { color: Color.Text.mid[theme] }]}
          >
            {disclaimer}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  footer: { paddingTop: Space.S11, paddingBottom: Space.S9, paddingHorizontal: Space.S7 },
  company: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: Space.S9,
    borderBottomWidth: 1,
  },
  logo: { width: 90.8, height: 32 },
  rights: { flexDirection: 'row', alignItems: 'center', gap: Space.S4 },
  mark: { fontSize: 20, lineHeight: 24 },
  notice: { textAlign: 'right' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: Space.S7,
  },
  disclaimer: { paddingBottom: Space.S5 },
});
