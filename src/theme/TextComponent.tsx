/*
 * Turns the caller's weight into a font family and layers three styles on native text: black, then
 * the caller's style, then the face.
 */
import type { ReactNode } from 'react';
import { Text as NativeText, StyleSheet, type TextProps, type TextStyle } from 'react-native';
import { resolveFontFace } from './typography';

type Style = TextStyle | false | null | undefined;

interface Props extends Pick<TextProps, 'aria-label' | 'numberOfLines' | 'onPress' | 'role'> {
  children?: ReactNode;
  style?: Style | Style[];
}

/** Text for older screens: black Reddit Sans in every theme. New screens use `Text`. */
export function TextComponent({
  children,
  style: ownStyle,
  numberOfLines,
  onPress,
  role = onPress && 'button',
  'aria-label': label,
}: Props) {
  const { face, style } = resolveFontFace(StyleSheet.flatten([ownStyle]));

  // The face comes last, so a caller's colour replaces black but a caller's fontFamily is
  // discarded.
  return (
    <NativeText
      allowFontScaling={false}
      numberOfLines={numberOfLines}
      onPress={onPress}
      role={role}
      aria-label={label}
      style={[{ color: 'black' }, style, face]}
    >
      {children}
    </NativeText>
  );
}
