import { type ReactNode, useContext } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { AnimatedErrorText } from '@/components/common/inputs/AnimatedErrorText';
import { Field, FieldBox, type FieldProps } from '@/components/common/inputs/Field';
import { fitText, isEnlarged } from '@/constants/metrics';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { FormPartsContext } from './FormFooter';

interface NumberBoxProps {
  error: string;
  style?: ViewStyle | false;
  children: ReactNode;
}

/** Frames one or two number fields, above what is wrong with them. */
export function NumberBox({ error, style, children }: NumberBoxProps) {
  const { theme } = useTheme();
  const { field, onLayout } = useContext(FormPartsContext);
  const border = error === '' ? Color.Stroke.default : Color.Stroke.validation.error;
  return (
    <View ref={field} onLayout={onLayout} style={styles.column}>
      <FieldBox style={[styles.box, { borderColor: border[theme] }, style]}>{children}</FieldBox>
      <AnimatedErrorText error={error} />
    </View>
  );
}

interface NumberFieldProps extends Omit<FieldProps, 'tint'> {
  value: string;
  /** The unit before or after the number, shown once there is one. */
  prefix?: string;
  suffix?: string;
}

export function NumberField({ prefix, suffix, style, ...field }: NumberFieldProps) {
  const { theme } = useTheme();
  const unit = (text?: string) =>
    text !== undefined && field.value !== '' && <Text defaultStyle={TEXT}>{text}</Text>;
  return (
    <View style={styles.field}>
      {unit(prefix)}
      <Field
        inputMode="decimal"
        autoCorrect={false}
        autoComplete="off"
        autoCapitalize="none"
        placeholderTextColor={Color.Text.dim[theme]}
        tint={Color.Text.brand.primary[theme]}
        {...field}
        style={[styles.input, { color: Color.Text.default[theme] }, style]}
      />
      {unit(suffix)}
    </View>
  );
}

export const BOX_HEIGHT = 56;

const TEXT = fitText(TextStyles.Compact.Regular.M);

const styles = StyleSheet.create({
  column: { gap: Space.S5 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: isEnlarged ? Space.S3 : Space.S5,
    height: BOX_HEIGHT,
    paddingHorizontal: isEnlarged ? Space.S5 : Space.S6,
    borderWidth: 1,
    borderRadius: Radius.L,
  },
  field: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  input: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 10,
    paddingHorizontal: 2,
    fontSize: TEXT.fontSize,
  },
});
