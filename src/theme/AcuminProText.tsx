import { Text as NativeText, type TextProps, type TextStyle } from 'react-native';

/** Acumin Pro needs a licence of its own; until the app has one, Roboto stands in for it. */
export const ACUMINPRO_FONT = {
  REGULAR: 'Roboto-Regular',
  SEMIBOLD: 'Roboto-SemiBold',
} as const;

/** react-native-web ends a cut line with "…" whatever its `ellipsizeMode`. */
const clipped: TextStyle & { textOverflow: 'clip' } = { textOverflow: 'clip' };

interface Props extends Pick<TextProps, 'children' | 'numberOfLines' | 'ellipsizeMode'> {
  variant?: 'regular' | 'semibold';
  style?: Omit<TextStyle, 'fontFamily' | 'fontWeight'>;
}

/** The text of the oldest views. */
export function AcuminProText({ variant = 'regular', style, ellipsizeMode, ...props }: Props) {
  const fontFamily = variant === 'semibold' ? ACUMINPRO_FONT.SEMIBOLD : ACUMINPRO_FONT.REGULAR;

  return (
    <NativeText
      allowFontScaling={false}
      ellipsizeMode={ellipsizeMode}
      style={[{ color: 'black' }, style, { fontFamily }, ellipsizeMode === 'clip' && clipped]}
      {...props}
    />
  );
}
