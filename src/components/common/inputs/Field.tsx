import type { Ref } from 'react';
import { TextInput, type TextInputProps, View } from 'react-native';

export interface FieldProps extends Omit<TextInputProps, 'onTouchStart'> {
  ref?: Ref<TextInput>;
  /** The colour of cursor and selection. */
  tint?: string;
  /** Runs when the text is touched, also where it is read-only. */
  onTouch?(): void;
}

/** The phone's text field. Every field of the app is one, whatever is drawn around it. */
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

/** The box that is drawn around a field. */
export const FieldBox = View;
