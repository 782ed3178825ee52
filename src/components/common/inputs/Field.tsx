import type { Ref } from 'react';
import { TextInput, type TextInputProps, View } from 'react-native';

export type FieldRef = TextInput;

export interface FieldProps extends Omit<TextInputProps, 'onTouchStart'> {
  ref?: Ref<FieldRef>;
  /** The colour of cursor and selection. */
  tint?: string;
  /** Called when the input is touched, even if it is read-only. */
  onTouch?(): void;
  /** Filters what is typed or pasted before `onChangeText` gets it: see `utils/masks.ts`. */
  mask?(text: string): string;
}

/** The base text input that all of the app's fields are built on. */
export function Field({ tint, onTouch, mask, onChangeText, ...props }: FieldProps) {
  return (
    <TextInput
      allowFontScaling={false}
      cursorColor={tint}
      selectionColor={tint}
      onTouchStart={onTouch}
      onChangeText={(text) => onChangeText?.(mask ? mask(text) : text)}
      {...props}
    />
  );
}

/** The container around a field. On the web it shows the focus ring. */
export const FieldBox = View;
