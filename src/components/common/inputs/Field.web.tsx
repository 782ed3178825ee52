import { type MouseEvent, useState } from 'react';
import { StyleSheet, TextInput, type TextStyle, View, type ViewProps } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';
import type { FieldProps } from './Field';

export function Field({ tint, onTouch, mask, onChangeText, style, ...props }: FieldProps) {
  const isReadOnly = props.editable === false;
  const webStyle: TextStyle & { caretColor?: string; fieldSizing?: 'content' } = {
    outlineStyle: 'solid', // browsers ignore the width with their default style
    outlineWidth: 0,
    minWidth: 0, // overrides the input's intrinsic width
    caretColor: tint,
    cursor: isReadOnly && onTouch ? 'pointer' : undefined,
    fieldSizing: props.multiline ? 'content' : undefined, // grows with its text
  };
  // On click, not touch start: whatever opens would receive the following click and close.
  const mouseHandlers = {
    onClick(event: MouseEvent) {
      event.stopPropagation(); // as on native, where an enclosing Pressable doesn't fire
      onTouch?.();
    },
  };
  return (
    <TextInput
      onSubmitEditing={isReadOnly ? onTouch : undefined}
      onChangeText={(text) => onChangeText?.(mask ? mask(text) : text)}
      {...props}
      {...mouseHandlers}
      style={[style, webStyle]}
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
  focusRing: { outlineWidth: 2, outlineStyle: 'solid' },
});
