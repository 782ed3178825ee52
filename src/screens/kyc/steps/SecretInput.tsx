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
import { FieldBox, type FieldProps } from '@/components/common/inputs/Field';
import { boxStyles, dim } from '@/components/common/inputs/labeledBox';
import { MaskedField, TYPED_ONLY } from '@/components/common/inputs/MaskedField';
import { Touchable } from '@/components/common/Touchable';
import { Space } from '@/theme/tokens';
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

/** A field for an account number, which is hidden unless the field has the focus. */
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

  return (
    <View
      needsOffscreenAlphaCompositing={isDimmed} // or Android lets the text show through the cover
      style={[boxStyles.column, { width }, isDimmed && boxStyles.disabled]}
    >
      <FieldLabel label={label} isRequired={isRequired} style={labelStyle} />
      <FieldBox style={[boxStyles.box, styles.row, error !== '' && boxStyles.invalid]}>
        <MaskedField
          aria-label={label}
          {...TYPED_ONLY}
          {...field}
          value={value}
          isMasked={secureTextEntry && isMasked}
          editable={!disabled && editable !== false}
          onFocus={(event) => {
            setIsMasked(false);
            onFocus?.(event);
          }}
          onBlur={(event) => {
            setIsMasked(true);
            onBlur?.(event);
          }}
          style={[style, inputStyle]}
        />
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
});
