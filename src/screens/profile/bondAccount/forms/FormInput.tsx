/*
 * Combines a labelled form field with a masked text input and keeps track of the focus. A secret
 * value is masked whenever the field lacks the focus, so it can be read while it is being edited.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet } from 'react-native';
import { pickerStyles } from '@/components/common/dropDown/PickerBox';
import { FieldBox, type FieldProps } from '@/components/common/inputs/Field';
import { MaskedField, TYPED_ONLY } from '@/components/common/inputs/MaskedField';
import { REDDIT_SANS_FONT } from '@/theme/typography';
import { FormField } from './FormField';

/**
 * Both change handlers of the field are replaced by a single `onChange` that receives the text,
 * which fits what useDetailsForm's `field` returns.
 */
interface Props extends Omit<FieldProps, 'onChange' | 'onChangeText'> {
  label: string;
  onChange(value: string): void;
  /** Hides the value unless the field has the focus. */
  isSecret?: boolean;
  /** Notes under the field. */
  children?: ReactNode;
}

/**
 * The order of the props matters. Those before `field` are defaults that a caller may override,
 * such as the placeholder; the handlers, masking and style after it can't be overridden.
 */
export function FormInput({ label, onChange, isSecret = false, children, ...field }: Props) {
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <FormField label={label}>
      <FieldBox style={[pickerStyles.box, styles.box]}>
        <MaskedField
          aria-label={label}
          placeholder={label}
          autoCorrect={false}
          spellCheck={false}
          {...(isSecret && TYPED_ONLY)}
          {...field}
          onChangeText={onChange}
          isMasked={isSecret && !hasFocus}
          onFocus={() => setHasFocus(true)}
          onBlur={() => setHasFocus(false)}
          style={styles.field}
        />
      </FieldBox>
      {children}
    </FormField>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', paddingHorizontal: 10 },
  field: { minHeight: 38, paddingVertical: 0, fontSize: 16, fontFamily: REDDIT_SANS_FONT.REGULAR },
});
