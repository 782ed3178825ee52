import { Text as NativeText, type TextProps, type TextStyle } from 'react-native';

/** Acumin Pro needs a licence; Roboto is used until the app has one. */
export const ACUMINPRO_FONT = {
  REGULAR: 'Roboto-Regular',
  SEMIBOLD: 'Roboto-SemiBold',
} as const;

/** react-native-web truncates with "…" regardless of `ellipsizeMode`. */
const clipped: TextStyle & { textOverflow: 'clip' } = { textOverflow: 'clip' };

interface Props extends Pick<TextProps, 'children' | 'numberOfLines' | 'ellipsizeMode'> {
  variant?: 'regular' | 'semibold';
  style?: Omit<TextStyle, 'fontFamily' | 'fontWeight'>;
}

/** The text component of the oldest screens. */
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
