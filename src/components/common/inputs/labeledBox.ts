import { Platform, StyleSheet } from 'react-native';
import { GlobalColors, Radius, Space } from '@/theme/tokens';

export const dim = GlobalColors['slate-gray'][300];

/** Styles shared by the labelled form fields. */
export const boxStyles = StyleSheet.create({
  column: { alignSelf: 'stretch', minHeight: 84, gap: Space.S5 },
  disabled: { opacity: 0.6 },
  box: {
    minHeight: 56,
    paddingHorizontal: Space.S7,
    borderWidth: 1,
    borderColor: GlobalColors.strokeDefault,
    borderRadius: Radius.L,
  },
  invalid: { borderColor: GlobalColors.red[500] },
  /**
   * The content of a scroll view around a field. On iOS `KeyboardScroll` would take one whose content
   * is no wider than itself for the page, and leave the field under the keyboard.
   */
  scrolled: { flexGrow: 1, marginRight: Platform.OS === 'ios' ? -1 : 0 },
});
