import type { Ref } from 'react';
import { TextInput, type TextInputProps, View } from 'react-native';

export interface FieldProps extends Omit<TextInputProps, 'onTouchStart'> {
  ref?: Ref<TextInput>;
  /** The colour of cursor and selection. */
  tint?: string;
  /** Called when the input is touched, even if it is read-only. */
  onTouch?(): void;
}

/** The base text input that all of the app's fields are built on. */
export function Field({ tint, onTouch, ...props }: FieldProps) {
  return (
    <TextInput
      allowFontScaling={false}
      cursorColor={tint}
      selectionColor={tint}
      onTouchStart={onTouch}
      {...props}
    />
  );
}

/** The container around a field. On the web it shows the focus ring. */
export const FieldBox = View;
