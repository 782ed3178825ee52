import { StyleSheet } from 'react-native';
import { scaleWidth } from '@/constants/metrics';
import { GlobalColors, Radius, Space } from '@/theme/tokens';

const MARGIN = scaleWidth(Space.S7);

/** Shared by the profile and its skeleton, so that nothing jumps when one replaces the other. */
export const pageStyles = StyleSheet.create({
  profileCard: {
    gap: Space.S7,
    marginVertical: Space.S9,
    marginHorizontal: MARGIN,
    padding: Space.S7,
    borderWidth: 1,
    borderColor: GlobalColors.strokeDefault,
    borderRadius: Radius.XL,
  },
  steps: { gap: Space.S9, marginVertical: Space.S9, marginHorizontal: MARGIN },
  step: { gap: Space.S6 },
  stepCard: {
    gap: Space.S7,
    padding: Space.S7,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: GlobalColors.strokeLight,
    borderRadius: Radius.XL,
  },
  stepStatus: { flexDirection: 'row', alignItems: 'center', gap: Space.S6 },
  stepTexts: { flex: 1, gap: Space.S2 },
  footer: { gap: Space.S7, marginBottom: Space.S9, marginHorizontal: MARGIN },
});
