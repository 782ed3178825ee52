import type { ViewStyle } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';

/** The side padding of a basket's cards. */
export const CARD_PADDING = Space.S7;

/** The thin lines of the company and basket sections, in the theme's colour. */
export function useOutlines() {
  const borderColor = Color.Stroke.default[useTheme().theme];
  return {
    lineAbove: { borderColor, borderTopWidth: 1 },
    box: { borderColor, borderWidth: 1, borderRadius: Radius.M },
    card: { borderColor, borderWidth: 1, borderRadius: Radius.XL, paddingHorizontal: CARD_PADDING },
  } satisfies Record<string, ViewStyle>;
}
