import { StyleSheet, View } from 'react-native';
import { GlobalColors, Space } from '@/theme/tokens';
import { REDDIT_SANS_FONT, Text } from '@/theme/typography';
import { Field, type FieldProps } from './Field';
import { dim } from './labeledBox';

/** For a number that has to be typed: neither the clipboard nor the system fills it in. */
export const TYPED_ONLY = {
  contextMenuHidden: true,
  selectTextOnFocus: false,
  autoComplete: 'off',
  autoCorrect: false,
  spellCheck: false,
  importantForAutofill: 'no',
  textContentType: 'none',
} as const;

interface Props extends FieldProps {
  isMasked: boolean;
}

/**
 * A field that can hide its value.
 *
 * It covers the text with dots instead of becoming a password field: iOS empties one at the next
 * keystroke, Android doesn't mask one that capitalises, and password managers offer to save it.
 */
export function MaskedField({ isMasked, value = '', style, ...field }: Props) {
  return (
    <View style={styles.content}>
      <Field
        placeholderTextColor="transparent"
        tint={GlobalColors['brand-orange'][500]}
        {...field}
        value={value}
        style={[styles.field, value.trim() !== '' && styles.filled, style]}
      />
      {/* Unlike the input's own placeholder, this one wraps on narrow phones. */}
      {value === '' && (
        <View aria-hidden style={[StyleSheet.absoluteFill, styles.overlay]}>
          <Text defaultStyle={styles.placeholder}>{field.placeholder}</Text>
        </View>
      )}
      {isMasked && value !== '' && (
        <View aria-hidden style={[StyleSheet.absoluteFill, styles.overlay, styles.cover]}>
          <Text numberOfLines={1} ellipsizeMode="clip" defaultStyle={styles.dots}>
            {'•'.repeat(value.length)}
          </Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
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
