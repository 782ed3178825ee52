import type { Ref } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { REDDIT_SANS_FONT } from '@/theme/typography';
import { limitText } from './limitText';

export type FieldRef = TextInput;

export interface FieldProps extends TextInputProps {
  ref?: Ref<FieldRef>;
  /** The colour of cursor and selection. */
  tint?: string;
  /**
   * Filters what is typed or pasted: see `utils/masks.ts`. `maxLength` applies to the result, so
   * that separators in pasted text don't use it up.
   */
  mask?(text: string): string;
}

/** The base text input that all of the app's fields are built on. */
export function Field({ tint, mask, maxLength, onChangeText, style, ...props }: FieldProps) {
  return (
    <TextInput
      allowFontScaling={false}
      cursorColor={tint}
      selectionColor={tint}
      maxLength={mask ? undefined : maxLength}
      onChangeText={(text) =>
        onChangeText?.(mask ? limitText(mask(text), props.value, maxLength) : text)
      }
      {...props}
      style={[styles.text, style]}
    />
  );
}

const styles = StyleSheet.create({ text: { fontFamily: REDDIT_SANS_FONT.REGULAR } });

/** The container around a field. On the web it shows the focus ring. */
export const FieldBox = View;
