import { StyleSheet } from 'react-native';
import { GlobalColors, Radius, Space } from '@/theme/tokens';

export const dim = GlobalColors['slate-gray'][300];

/** The look that all labelled boxes of a form have in common. */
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
  wrong: { borderColor: GlobalColors.red[500] },
});
