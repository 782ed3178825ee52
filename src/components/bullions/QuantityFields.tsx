import { useEffect, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { AnimatedErrorText } from '@/components/common/inputs/AnimatedErrorText';
import { Field, FieldBox, type FieldRef } from '@/components/common/inputs/Field';
import { Svg } from '@/components/common/Svg';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import type { Quantity } from './entry';
import { AMOUNT_DECIMALS, GRAM_DECIMALS, normalizeInput } from './normalizeInput';

type QuantityField = Quantity['field'];

interface Props {
  amount: string;
  gram: string;
  activeField: QuantityField;
  error: string;
  /** Shows a spinner in place of the field that is about to be filled. */
  isConverting: boolean;
  isLocked?: boolean;
  isDimmed?: boolean;
  onChange(quantity: Quantity): void;
}

const decimals = { amount: AMOUNT_DECIMALS, gram: GRAM_DECIMALS };

/** An amount in rupees beside a weight in grams. Either can be typed. */
export function QuantityFields({
  amount,
  gram,
  activeField,
  error,
  isConverting,
  isLocked = false,
  isDimmed = false,
  onChange,
}: Props) {
  const { theme } = useTheme();
  const inputs = { amount: useRef<FieldRef>(null), gram: useRef<FieldRef>(null) };

  const input = inputs[activeField];
  useEffect(() => input.current?.focus(), [input]);

  const fieldProps = (field: QuantityField) => ({
    ref: inputs[field],
    editable: !isLocked,
    inputMode: 'decimal' as const,
    autoCorrect: false,
    autoComplete: 'off' as const,
    autoCapitalize: 'none' as const,
    placeholderTextColor: Color.Text.dim[theme],
    tint: Color.Text.brand.primary[theme],
    mask: (text: string) => normalizeInput(text, decimals[field]),
    onChangeText: (text: string) => onChange({ field, text }),
    style: [styles.input, styles[field], { color: Color.Text.default[theme] }],
  });
  const isFilling = (field: QuantityField) => isConverting && field !== activeField;
  const border = error === '' ? Color.Stroke.default : Color.Stroke.validation.error;

  return (
    <View style={styles.column}>
      <FieldBox style={[styles.box, { borderColor: border[theme] }, isDimmed && styles.dimmed]}>
        {isFilling('amount') ? (
          <ActivityIndicator size="small" style={styles.input} />
        ) : (
          <View style={styles.half}>
            {amount !== '' && <Text defaultStyle={TextStyles.Compact.Regular.M}>₹</Text>}
            <Field
              {...fieldProps('amount')}
              aria-label="Amount in rupees"
              placeholder="Enter amount"
              value={amount}
            />
          </View>
        )}
        <Svg icon="switch-horizontal-01" size={16} stroke={Color.Icon.dim[theme]} />
        {isFilling('gram') ? (
          <ActivityIndicator size="small" style={styles.input} />
        ) : (
          <View style={styles.half}>
            <Field
              {...fieldProps('gram')}
              aria-label="Weight in grams"
              placeholder="Enter weight"
              value={gram}
            />
            {gram !== '' && <Text defaultStyle={TextStyles.Compact.Regular.M}> gm</Text>}
          </View>
        )}
      </FieldBox>
      <AnimatedErrorText error={error} />
    </View>
  );
}

const { fontSize } = TextStyles.Compact.Regular.M;

const styles = StyleSheet.create({
  column: { gap: Space.S5 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Space.S5,
    height: 56,
    paddingHorizontal: Space.S6,
    borderWidth: 1,
    borderRadius: Radius.L,
  },
  dimmed: { opacity: 0.4 },
  half: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  amount: { textAlign: 'left' },
  gram: { textAlign: 'right' },
  input: {
    flex: 1,
    minWidth: 0,
    paddingVertical: 10,
    paddingHorizontal: 2,
    fontSize,
  },
});
