import { type MouseEvent, useState } from 'react';
import { StyleSheet, TextInput, type TextStyle, View, type ViewProps } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';
import type { FieldProps } from './Field';

export function Field({ tint, onTouch, style, ...props }: FieldProps) {
  const isReadOnly = props.editable === false;
  const look: TextStyle & { caretColor?: string; fieldSizing?: 'content' } = {
    outlineStyle: 'solid', // browsers ignore the width of their own style
    outlineWidth: 0,
    minWidth: 0, // browsers give fields a width of their own
    caretColor: tint,
    cursor: isReadOnly && onTouch ? 'pointer' : undefined,
    fieldSizing: props.multiline ? 'content' : undefined, // grows with its text
  };
  // Not at the touch itself: what opens then would get the click that follows, and close.
  const mouse = {
    onClick(event: MouseEvent) {
      event.stopPropagation(); // as on phones, where a press target around the field isn't pressed
      onTouch?.();
    },
  };
  return (
    <TextInput
      onSubmitEditing={isReadOnly ? onTouch : undefined}
      {...props}
      {...mouse}
      style={[style, look]}
    />
  );
}

export function FieldBox({ style, ...props }: ViewProps) {
  const { theme } = useTheme();
  const [hasFocus, setHasFocus] = useState(false);
  const frame = { outlineColor: Color.Stroke.brand.dim[theme] };
  return (
    <View
      {...props}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
      style={[style, hasFocus && [styles.frame, frame]]}
    />
  );
}

const styles = StyleSheet.create({
  frame: { outlineWidth: 2, outlineStyle: 'solid' },
});
