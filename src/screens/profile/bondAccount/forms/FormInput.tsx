import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { pickerStyles } from '@/components/common/dropDown/PickerBox';
import { FieldBox, type FieldProps } from '@/components/common/inputs/Field';
import { MaskedField } from '@/components/common/inputs/MaskedField';
import { REDDIT_SANS_FONT } from '@/theme/typography';

interface Props extends FieldProps {
  'aria-label': string;
  /** Hides the value unless the field has the focus. */
  isSecret?: boolean;
}

export function FormInput({ isSecret = false, ...field }: Props) {
  const [hasFocus, setHasFocus] = useState(false);
  return (
    <FieldBox style={[pickerStyles.box, styles.box]}>
      <MaskedField
        {...field}
        isMasked={isSecret && !hasFocus}
        onFocus={() => setHasFocus(true)}
        onBlur={() => setHasFocus(false)}
        style={styles.field}
      />
    </FieldBox>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', paddingHorizontal: 10 },
  field: { minHeight: 38, paddingVertical: 0, fontFamily: REDDIT_SANS_FONT.REGULAR },
});
