/*
 * Renders one labelled input of the applicant form, with its error, success message, spinner and
 * optional accessory. The value belongs to the parent: keystrokes go out through setValue and come
 * back as value. The type selects the input mask and two protections: a cover of dots over a
 * number while its field lacks focus, and the blocking of paste. Focus is the only state kept
 * here, and both protections depend on it.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { ActivityIndicator, type KeyboardTypeOptions, StyleSheet, View } from 'react-native';
import { Field, FieldBox } from '@/components/common/inputs/Field';
import { dim } from '@/components/common/inputs/labeledBox';
import { AlertText } from '@/components/common/text/AlertText';
import { clearClipboard } from '@/platform/clipboard';
import { platformName } from '@/platform/platformName';
import { legacyColors } from '@/theme/palette';
import { Color, GlobalColors, Radius, Space } from '@/theme/tokens';
import { REDDIT_SANS_FONT, Text } from '@/theme/typography';
import { upperAlphanumeric, withoutSpaces } from '@/utils/masks';

export interface KycFormFieldProps {
  type: 'pan' | 'name' | 'demat' | 'demat1' | 'upiId';
  label: string;
  value: string;
  setValue(text: string): void;
  error?: string;
  successMessage?: string;
  disabled: boolean;
  /** The server is checking the value. */
  isChecking?: boolean;
  maxLength?: number;
  keyboardType?: KeyboardTypeOptions;
  /**
   * Points at the view around the box, without the label and the messages.
   */
  boxRef?: Ref<View>;
  /** Shown at the right end of the box. */
  accessory?: ReactNode;
}

/**
 * Has an entry for each type, so a new type needs one too. The name is left unmasked, since it may
 * hold spaces and small letters.
 */
const MASKS = {
  pan: upperAlphanumeric,
  name: undefined,
  demat: upperAlphanumeric,
  demat1: upperAlphanumeric,
  upiId: withoutSpaces,
};

export function KycFormField({
  type,
  label,
  value,
  setValue,
  error,
  successMessage,
  disabled,
  isChecking = false,
  maxLength,
  keyboardType,
  boxRef,
  accessory,
}: KycFormFieldProps) {
  // Decides whether the dots are shown and whether selection changes clear the clipboard.
  const [hasFocus, setHasFocus] = useState(false);
  // The second demat field isn't covered, so the user can compare it with their papers. The PAN is
  // covered on Android alone, where its keyboard type is visible-password.
  const isSecret = type === 'demat' || (type === 'pan' && platformName === 'android');
  // A mistyped demat number must not be confirmed by pasting it.
  const blocksPasting = type === 'demat1';
  // Used for the box and for the cover. The cover needs an opaque background, or the number would
  // show through behind the dots.
  const fill = disabled ? styles.lockedFill : styles.fill;

  // The wrapper with boxRef isn't collapsable, because Android may otherwise drop a view that only
  // does layout, and the ref could not be measured.
  return (
    <View style={styles.column}>
      <Text aria-hidden defaultStyle={styles.label}>
        {label}
      </Text>
      <View ref={boxRef} collapsable={false}>
        <FieldBox style={[styles.box, fill, !!error && styles.invalid]}>
          <View style={styles.content}>
            <Field
              aria-label={label}
              placeholder={label}
              placeholderTextColor={dim}
              tint={legacyColors.secondary}
              value={value}
              onChangeText={setValue}
              editable={!disabled}
              mask={MASKS[type]}
              maxLength={maxLength}
              keyboardType={keyboardType}
              autoCapitalize="none"
              autoComplete="off"
              autoCorrect={false}
              spellCheck={false}
              contextMenuHidden={blocksPasting}
              onFocus={() => {
                // The next render takes the cover away and, in the second demat field, attaches
                // the selection handler.
                setHasFocus(true);
                // Hiding the context menu doesn't stop a paste from a keyboard, so the clipboard
                // is emptied as well: here, and again at each selection change while the field has
                // focus.
                if (blocksPasting) clearClipboard();
              }}
              onBlur={() => setHasFocus(false)}
              // Phones also report a selection when stored details fill the field.
              onSelectionChange={blocksPasting && hasFocus ? clearClipboard : undefined}
              style={styles.input}
            />
            {/* Not a password field: iOS empties one at the next keystroke, and browsers save it. */}
            {isSecret && !hasFocus && value !== '' && (
              <View aria-hidden style={[StyleSheet.absoluteFill, styles.cover, fill]}>
                <Text numberOfLines={1} ellipsizeMode="clip" defaultStyle={styles.dots}>
                  {'•'.repeat(value.length)}
                </Text>
              </View>
            )}
          </View>
          {isChecking && (
            <ActivityIndicator
              aria-label={`Checking ${label}`}
              color={legacyColors.secondary}
              style={styles.spinner}
            />
          )}
          {accessory}
        </FieldBox>
      </View>
      {!!successMessage && (
        <AlertText role="status" defaultStyle={styles.message} style={styles.success}>
          {successMessage}
        </AlertText>
      )}
      {!!error && (
        <AlertText color="validation.error" defaultStyle={styles.message}>
          {error}
        </AlertText>
      )}
    </View>
  );
}

/**
 * The cover lets touches through, so a tap on the dots reaches the input and gives it focus. The
 * input has no padding of its own, which keeps its text within the area that the cover fills.
 */
const styles = StyleSheet.create({
  column: { gap: Space.S3 },
  label: { fontSize: 12, fontWeight: '600' },
  box: {
    flexDirection: 'row',
    height: 50,
    paddingLeft: Space.S6,
    borderWidth: 1,
    borderColor: GlobalColors.strokeLight,
    borderRadius: Radius.M,
  },
  fill: { backgroundColor: GlobalColors.white },
  lockedFill: { backgroundColor: GlobalColors['slate-gray'][50] },
  invalid: { borderColor: Color.Text.validation.error.LIGHT },
  content: { flex: 1, marginRight: Space.S4 },
  input: {
    flex: 1,
    padding: 0,
    fontFamily: REDDIT_SANS_FONT.REGULAR,
    fontSize: 14,
    color: GlobalColors['slate-gray'][900],
  },
  cover: { justifyContent: 'center', pointerEvents: 'none' },
  dots: { fontSize: 18, letterSpacing: 1 },
  spinner: { marginRight: Space.S6 },
  message: { fontSize: 10, lineHeight: 14 },
  success: { color: '#22c979' },
});
