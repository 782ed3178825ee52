/*
 * Draws a text field whose label slides between a resting place over the input and a smaller one
 * above it. Focus and `value` decide the target, an effect animates `position` towards it, and the
 * label's styles are interpolated from that one number. The text itself is the parent's: it passes
 * `value` and gets edits through the handlers among the remaining props, which are forwarded to
 * `Field`.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { ACUMINPRO_FONT } from '@/theme/AcuminProText';
import { AnimatedErrorText } from '../inputs/AnimatedErrorText';
import { Field, type FieldProps } from '../inputs/Field';
import { boxStyles } from '../inputs/labeledBox';

interface Props extends Omit<FieldProps, 'style' | 'tint'> {
  label: string;
  labelStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  width?: number;
  /** Only dims the field; use `editable` to block input. */
  disabled?: boolean;
  error?: string;
}

/** A field with a floating label, which rises when the field is focused or filled. */
export function LabeledInput({
  label,
  labelStyle,
  inputStyle,
  width,
  disabled = false,
  value = '',
  placeholder,
  multiline = false,
  error,
  onFocus,
  onBlur,
  ...field
}: Props) {
  const [hasFocus, setHasFocus] = useState(false);
  // A filled field keeps its label raised after blur, where it would otherwise cover the text.
  const isRaised = hasFocus || value !== '';
  // Starts at the current target, so a prefilled field mounts with its label already up. At 0.5
  // the label has top 6.5 and font size 13.
  const [position] = useState(() => new Animated.Value(isRaised ? 1 : 0));

  useEffect(() => {
    const toValue = isRaised ? 1 : 0;
    // The native driver can't animate `top` or `fontSize`, so this has to run in JavaScript.
    Animated.timing(position, { toValue, duration: 200, useNativeDriver: false }).start();
  }, [isRaised, position]);

  /** Interpolates from the resting label's style to the raised one's. */
  const interpolateLabel = (outputRange: [string, string] | [number, number]) =>
    position.interpolate({ inputRange: [0, 1], outputRange });

  // In the field's style list later entries win: text equal to the placeholder is grey, yet also
  // semibold unless it is blank, and `inputStyle` overrides both.
  return (
    <View style={[styles.container, { width }, disabled && styles.disabled]}>
      <Animated.Text
        allowFontScaling={false}
        style={[
          styles.label,
          {
            top: interpolateLabel([18, -5]),
            fontSize: interpolateLabel([14, 12]),
            color: interpolateLabel(['#979797', '#676666']),
            zIndex: interpolateLabel([0, 1]),
          },
          labelStyle,
        ]}
      >
        {label}
      </Animated.Text>
      <ScrollView
        horizontal={!multiline}
        scrollsToTop={false}
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        style={[styles.underline, { width }]}
        contentContainerStyle={boxStyles.scrolled}
      >
        <Field
          aria-label={label}
          placeholderTextColor="#979797"
          {...field}
          value={value}
          placeholder={placeholder}
          multiline={multiline}
          onFocus={(event) => {
            // The caller's handler was taken out of `field`, so it must be called here or it would
            // be lost.
            setHasFocus(true);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setHasFocus(false);
            onBlur?.(event);
          }}
          style={[
            styles.field,
            { width },
            value === placeholder && styles.empty,
            value.trim() !== '' && styles.filled,
            inputStyle,
          ]}
        />
      </ScrollView>
      <AnimatedErrorText error={error} />
    </View>
  );
}

/**
 * `pointerEvents: 'none'` lets a press on the resting label reach the field under it.
 */
const styles = StyleSheet.create({
  container: { minHeight: 50 },
  disabled: { opacity: 0.6 },
  label: {
    position: 'absolute',
    left: 0,
    width: '100%',
    lineHeight: 14,
    fontFamily: ACUMINPRO_FONT.REGULAR,
    backgroundColor: 'white',
    pointerEvents: 'none',
  },
  underline: { borderBottomWidth: 0.5, borderBottomColor: '#D9D9D9' },
  field: {
    flexGrow: 1,
    paddingTop: 15,
    paddingBottom: 5,
    paddingLeft: 0,
    fontFamily: ACUMINPRO_FONT.REGULAR,
    fontSize: 14,
    lineHeight: 16,
    color: '#000',
  },
  empty: { color: '#979797' },
  filled: { fontFamily: ACUMINPRO_FONT.SEMIBOLD },
});
