import type { Ref } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import type { FieldRef } from '@/components/common/inputs/Field';
import { platformName } from '@/platform/platformName';
import { REDDIT_SANS_FONT, Text } from '@/theme/typography';
import { digitsOnly } from '@/utils/masks';
import { ContactField } from './ContactField';
import { mobileText } from './mobileText';

interface Props {
  /** Formatted for display, with a space in the middle. */
  value: string;
  onChange(text: string): void;
  ref?: Ref<FieldRef>;
}

const PLACEHOLDER_COLOR = '#9195A9';

/** Input for an Indian mobile number. Dismisses the keyboard at ten digits. */
export function MobileField({ value, onChange, ref }: Props) {
  const change = (typed: string) => {
    const text = mobileText(typed);
    onChange(text);
    if (digitsOnly(text).length === 10) Keyboard.dismiss();
  };

  return (
    <ContactField
      ref={ref}
      lead={
        <Text style={[styles.text, styles.line, { color: value ? 'black' : PLACEHOLDER_COLOR }]}>
          +91
        </Text>
      }
      aria-label="Mobile number"
      value={value}
      onChangeText={change}
      placeholder="00000 00000"
      placeholderTextColor={PLACEHOLDER_COLOR}
      keyboardType="phone-pad"
      autoComplete="tel"
      textStyle={[styles.text, platformName === 'android' && styles.line]}
    />
  );
}

const styles = StyleSheet.create({
  text: {
    fontFamily: REDDIT_SANS_FONT.REGULAR,
    fontSize: platformName === 'android' ? 22 : 18,
    letterSpacing: 1,
  },
  // In a field, iOS would add the extra height above the text only. Without it, Android would leave room for
  // the font's tallest letters, and put the number below its "+91".
  line: { lineHeight: 28 },
});
