import type { Ref } from 'react';
import { Keyboard, StyleSheet, type TextInput } from 'react-native';
import { platformName } from '@/platform/platformName';
import { REDDIT_SANS_FONT, Text } from '@/theme/typography';
import { ContactField } from './ContactField';
import { digitsOf, mobileText } from './mobileText';

interface Props {
  /** As it is shown, with a space in the middle. */
  value: string;
  onChange(text: string): void;
  ref?: Ref<TextInput>;
}

const PLACEHOLDER = '#9195A9';

/** An Indian mobile number. The keyboard goes when it is complete. */
export function MobileField({ value, onChange, ref }: Props) {
  const change = (typed: string) => {
    const text = mobileText(typed);
    onChange(text);
    if (digitsOf(text).length === 10) Keyboard.dismiss();
  };

  return (
    <ContactField
      ref={ref}
      lead={<Text style={[styles.text, { color: value ? 'black' : PLACEHOLDER }]}>+91</Text>}
      aria-label="Mobile number"
      value={value}
      onChangeText={change}
      placeholder="00000 00000"
      placeholderTextColor={PLACEHOLDER}
      keyboardType="phone-pad"
      autoComplete="tel"
      textStyle={styles.text}
    />
  );
}

const styles = StyleSheet.create({
  text: {
    fontFamily: REDDIT_SANS_FONT.REGULAR,
    fontSize: platformName === 'android' ? 22 : 18,
    lineHeight: 28,
    letterSpacing: 1,
  },
});
