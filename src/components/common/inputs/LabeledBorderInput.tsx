import type { ReactNode } from 'react';
import { memo } from 'react';
import {
  type DimensionValue,
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { Color, FontSize, FontWeight, GlobalColors, Space } from '@/theme/tokens';
import { REDDIT_SANS_FONT, Text, TextStyles } from '@/theme/typography';
import { Svg } from '../Svg';
import { SeparatedRow } from '../text/SeparatedRow';
import { AnimatedErrorText } from './AnimatedErrorText';
import { Field, FieldBox, type FieldProps } from './Field';
import { boxStyles, dim } from './labeledBox';

interface Props extends Omit<FieldProps, 'style' | 'tint'> {
  label: string;
  isRequired?: boolean;
  labelStyle?: StyleProp<TextStyle>;
  inputStyle?: StyleProp<TextStyle>;
  width?: DimensionValue;
  /** Only dims the field; use `editable` to block input. */
  disabled?: boolean;
  error?: string;
  /** Shown at the right end of the field. */
  accessory?: ReactNode;
  /** Whether `bankDetails` are those of the IFSC code in the field. */
  success?: boolean;
  bankDetails?: { bank: string; branch: string };
}

export const LabeledBorderInput = memo(function LabeledBorderInput({
  label,
  isRequired = true,
  labelStyle,
  inputStyle,
  width = '100%',
  disabled = false,
  multiline = false,
  error = '',
  accessory,
  success = false,
  bankDetails,
  ...field
}: Props) {
  const bank = success ? bankDetails : undefined;
  return (
    <View style={[boxStyles.column, { width }, disabled && boxStyles.disabled]}>
      <View style={styles.label}>
        <Text defaultStyle={styles.labelText} style={labelStyle}>
          {label}
        </Text>
        {isRequired && <Text defaultStyle={styles.labelText}>*</Text>}
      </View>
      <FieldBox style={[boxStyles.box, error !== '' && boxStyles.invalid]}>
        <ScrollView
          horizontal={!multiline}
          scrollsToTop={false}
          showsHorizontalScrollIndicator={false}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={[boxStyles.scrolled, styles.content]}
        >
          <Field
            aria-label={label}
            placeholderTextColor={dim}
            {...field}
            multiline={multiline}
            tint={GlobalColors['brand-orange'][500]}
            style={[styles.field, inputStyle]}
          />
          {bank && (
            <Svg icon="check-circle" size={16} stroke={Color.Icon.validation.success.LIGHT} />
          )}
          {accessory}
        </ScrollView>
      </FieldBox>
      {bank && (
        <SeparatedRow separator={<Text defaultStyle={styles.bankText}>|</Text>}>
          <Text defaultStyle={styles.bankText}>Bank name - {bank.bank}</Text>
          <Text defaultStyle={styles.bankText}>Branch - {bank.branch}</Text>
        </SeparatedRow>
      )}
      <AnimatedErrorText error={error} />
    </View>
  );
});

const styles = StyleSheet.create({
  label: { flexDirection: 'row', alignItems: 'center', gap: Space.S3 },
  labelText: { fontSize: FontSize.S, fontWeight: FontWeight.Regular, color: dim },
  content: { flexDirection: 'row', alignItems: 'center' },
  field: {
    flex: 1,
    width: '100%',
    minHeight: 56,
    paddingVertical: Space.S5,
    fontFamily: REDDIT_SANS_FONT.MEDIUM,
    fontSize: 14,
    lineHeight: 16,
    color: GlobalColors['slate-gray'][900],
    verticalAlign: 'middle',
  },
  bankText: { ...TextStyles.Compact.Semibold.XS, color: Color.Text.validation.success.LIGHT },
});
