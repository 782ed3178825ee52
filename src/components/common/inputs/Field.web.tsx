import { type MouseEvent, useState } from 'react';
import { StyleSheet, TextInput, type TextStyle, View, type ViewProps } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';
import { REDDIT_SANS_FONT } from '@/theme/typography';
import type { FieldProps } from './Field';
import { limitText } from './limitText';

/** Changes the text in place. If React did, the caret would jump to the end. */
function maskInPlace(input: unknown, mask: (text: string) => string): void {
  if (!(input instanceof HTMLInputElement) || input.selectionStart === null) return;
  const masked = mask(input.value);
  if (masked === input.value) return;
  const caret = mask(input.value.slice(0, input.selectionStart)).length;
  input.value = masked;
  input.setSelectionRange(caret, caret);
}

export function Field({
  tint,
  mask,
  maxLength,
  onChange,
  onChangeText,
  style,
  ...props
}: FieldProps) {
  const applyMask = (text: string) => (mask ? limitText(mask(text), props.value, maxLength) : text);
  const webStyle: TextStyle & { caretColor?: string; fieldSizing?: 'content' } = {
    outlineStyle: 'solid', // browsers ignore the width with their default style
    outlineWidth: 0,
    minWidth: 0, // overrides the input's intrinsic width
    caretColor: tint,
    fieldSizing: props.multiline ? 'content' : undefined, // grows with its text
  };
  // As on native, where an enclosing Pressable doesn't fire.
  const mouseHandlers = { onClick: (event: MouseEvent) => event.stopPropagation() };
  return (
    <TextInput
      maxLength={mask ? undefined : maxLength}
      onChange={(event) => {
        maskInPlace(event.target, applyMask);
        onChange?.(event);
      }}
      onChangeText={(text) => onChangeText?.(applyMask(text), text)}
      {...props}
      {...mouseHandlers}
      style={[styles.text, style, webStyle]}
    />
  );
}

export function FieldBox({ style, ...props }: ViewProps) {
  const { theme } = useTheme();
  const [hasFocus, setHasFocus] = useState(false);
  const focusRing = { outlineColor: Color.Stroke.brand.dim[theme] };
  return (
    <View
      {...props}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
      style={[style, hasFocus && [styles.focusRing, focusRing]]}
    />
  );
}

const styles = StyleSheet.create({
  text: { fontFamily: REDDIT_SANS_FONT.REGULAR },
  focusRing: { outlineWidth: 2, outlineStyle: 'solid' },
});
