import { type Ref, useState } from 'react';
import { StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { platformName } from '@/platform/platformName';
import { noteTyping } from '@/platform/typing';
import { REDDIT_SANS_FONT } from '@/theme/typography';
import { limitText } from './limitText';

export type FieldRef = TextInput;

export interface FieldProps extends Omit<TextInputProps, 'onChangeText'> {
  ref?: Ref<FieldRef>;
  /** The colour of cursor and selection. */
  tint?: string;
  /**
   * Filters what is typed or pasted: see `utils/masks.ts`. `maxLength` applies to the result, so
   * that separators in pasted text don't use it up.
   */
  mask?(text: string): string;
  /** `typed` is the text before the mask. */
  onChangeText?(text: string, typed: string): void;
}

/**
 * Android's keyboards compose words: each key replaces the whole word, not just the last letter.
 * Those for numbers and passwords don't.
 */
const composesWords = ({ keyboardType = 'default', inputMode }: FieldProps) =>
  platformName === 'android' &&
  !inputMode &&
  (keyboardType === 'default' || keyboardType === 'email-address');

/** The base text input that all of the app's fields are built on. */
export function Field({
  tint,
  mask,
  maxLength,
  onChangeText,
  onBlur,
  style,
  ...props
}: FieldProps) {
  const [edit, setEdit] = useState<{ typed: string; text: string }>();
  // If the app changes the word meanwhile, Samsung's keyboard and SwiftKey add theirs to it. So the
  // field keeps what was typed, and shows the masked text once it loses the focus.
  const composes = composesWords(props);
  const value = composes && edit?.text === props.value ? edit?.typed : props.value;
  // Android itself refuses more once the masked text is full. Else the end of an address would be lost unnoticed.
  const isFull = composes && maxLength !== undefined && props.value?.length === maxLength;
  const typedLimit = isFull ? Math.max(maxLength, value?.length ?? 0) : undefined;
  return (
    <TextInput
      allowFontScaling={false}
      cursorColor={tint}
      selectionColor={tint}
      maxLength={mask ? typedLimit : maxLength}
      onChangeText={(typed) => {
        noteTyping();
        const text = mask ? limitText(mask(typed), props.value, maxLength) : typed;
        setEdit({ typed, text });
        onChangeText?.(text, typed);
      }}
      onBlur={(event) => {
        setEdit(undefined);
        onBlur?.(event);
      }}
      {...props}
      value={value}
      style={[styles.text, style]}
    />
  );
}

const styles = StyleSheet.create({ text: { fontFamily: REDDIT_SANS_FONT.REGULAR } });

/** The container around a field. On the web it shows the focus ring. */
export const FieldBox = View;
