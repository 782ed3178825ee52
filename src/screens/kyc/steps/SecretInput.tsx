import { useState } from 'react';
import {
  type DimensionValue,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { Icon } from '@/components/common/Icon';
import { AnimatedErrorText } from '@/components/common/inputs/AnimatedErrorText';
import { Field, FieldBox, type FieldProps } from '@/components/common/inputs/Field';
import { boxStyles, dim } from '@/components/common/inputs/labeledBox';
import { Touchable } from '@/components/common/Touchable';
import { GlobalColors, Space } from '@/theme/tokens';
import { REDDIT_SANS_FONT, Text } from '@/theme/typography';
import { FieldLabel } from './FieldLabel';

export interface SecretInputProps extends FieldProps {
  label: string;
  isRequired?: boolean;
  error?: string;
  /** Not editable, and without the eye button. */
  disabled?: boolean;
  /** Defaults to `disabled`. */
  isDimmed?: boolean;
  /** Whether the value is ever hidden. By default a disabled field shows it in clear. */
  secureTextEntry?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  width?: DimensionValue;
}

// In a browser the press would first blur the field, which hides the value, and then reveal it again.
const keepFocus = { onMouseDown: (event: Event) => event.preventDefault() };

/**
 * A field for an account number, which is hidden unless the field has the focus.
 *
 * It covers the text with dots instead of becoming a password field: iOS empties one at the next
 * keystroke, Android doesn't mask one that capitalises, and password managers offer to save it.
 */
export function SecretInput({
  label,
  isRequired = true,
  error = '',
  disabled = false,
  isDimmed = disabled,
  secureTextEntry = !disabled,
  labelStyle,
  inputStyle,
  width = '100%',
  value = '',
  editable,
  style,
  onFocus,
  onBlur,
  ...field
}: SecretInputProps) {
  const [isMasked, setIsMasked] = useState(true);
  const isCovered = secureTextEntry && isMasked && value !== '';

  return (
    <View
      needsOffscreenAlphaCompositing={isDimmed} // or Android lets the text show through the cover
      style={[boxStyles.column, { width }, isDimmed && boxStyles.disabled]}
    >
      <FieldLabel label={label} isRequired={isRequired} style={labelStyle} />
      <FieldBox style={[boxStyles.box, styles.row, error !== '' && boxStyles.invalid]}>
        <View style={styles.content}>
          <Field
            aria-label={label}
            placeholderTextColor="transparent"
            tint={GlobalColors['brand-orange'][500]}
            contextMenuHidden
            selectTextOnFocus={false}
            autoComplete="off"
            autoCorrect={false}
            spellCheck={false}
            importantForAutofill="no"
            textContentType="none"
            {...field}
            value={value}
            editable={!disabled && editable !== false}
            onFocus={(event) => {
              setIsMasked(false);
              onFocus?.(event);
            }}
            onBlur={(event) => {
              setIsMasked(true);
              onBlur?.(event);
            }}
            style={[styles.field, value.trim() !== '' && styles.filled, style, inputStyle]}
          />
          {/* Unlike the input's own placeholder, this one wraps on narrow phones. */}
          {value === '' && (
            <View aria-hidden style={[StyleSheet.absoluteFill, styles.overlay]}>
              <Text defaultStyle={styles.placeholder}>{field.placeholder}</Text>
            </View>
          )}
          {isCovered && (
            <View aria-hidden style={[StyleSheet.absoluteFill, styles.overlay, styles.cover]}>
              <Text numberOfLines={1} ellipsizeMode="clip" defaultStyle={styles.dots}>
                {'•'.repeat(value.length)}
              </Text>
            </View>
          )}
        </View>
        {!disabled && (
          <Touchable
            aria-label={`${isMasked ? 'Show' : 'Hide'} ${label.toLowerCase()}`}
            hitSlop={10}
            onPress={() => setIsMasked(!isMasked)}
            {...keepFocus}
          >
            <Icon name={isMasked ? 'eye-off' : 'eye'} size={20} color={dim} />
          </Touchable>
        )}
      </FieldBox>
      <AnimatedErrorText error={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Space.S4 },
  content: { flex: 1 },
  field: {
    minHeight: 56,
    paddingVertical: Space.S5,
    paddingHorizontal: 0,
    fontFamily: REDDIT_SANS_FONT.REGULAR,
    fontSize: 14,
    color: GlobalColors['slate-gray'][900],
  },
  filled: { fontFamily: REDDIT_SANS_FONT.SEMIBOLD },
  overlay: { justifyContent: 'center', pointerEvents: 'none' },
  placeholder: { fontSize: 14, color: dim },
  cover: { backgroundColor: GlobalColors.white },
  dots: { fontSize: 18, letterSpacing: 1, color: GlobalColors['slate-gray'][900] },
});
