import { useEffect, useEffectEvent, useRef } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import type { FieldRef } from '@/components/common/inputs/Field';
import { Svg } from '@/components/common/Svg';
import { useTheme } from '@/theme/ThemeContext';
import { Color } from '@/theme/tokens';
import type { Quantity } from './entry';
import { NumberBox, NumberField } from './NumberField';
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
  const focusInput = useEffectEvent(() => {
    if (!isLocked) input.current?.focus();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: moves only when the other field is used
  useEffect(() => focusInput(), [input]);

  const fieldProps = (field: QuantityField) => ({
    ref: inputs[field],
    editable: !isLocked,
    mask: (text: string) => normalizeInput(text, decimals[field]),
    onChangeText: (text: string) => onChange({ field, text }),
  });
  const isFilling = (field: QuantityField) => isConverting && field !== activeField;

  return (
    <NumberBox error={error} style={isDimmed && styles.dimmed}>
      {isFilling('amount') ? (
        <ActivityIndicator size="small" style={styles.spinner} />
      ) : (
        <NumberField
          {...fieldProps('amount')}
          aria-label="Amount in rupees"
          placeholder="Enter amount"
          value={amount}
          prefix="₹"
        />
      )}
      <Svg icon="switch-horizontal-01" size={16} stroke={Color.Icon.dim[theme]} />
      {isFilling('gram') ? (
        <ActivityIndicator size="small" style={styles.spinner} />
      ) : (
        <NumberField
          {...fieldProps('gram')}
          aria-label="Weight in grams"
          placeholder="Enter weight"
          value={gram}
          suffix=" gm"
          style={styles.gram}
        />
      )}
    </NumberBox>
  );
}

const styles = StyleSheet.create({
  dimmed: { opacity: 0.4 },
  gram: { textAlign: 'right' },
  spinner: { flex: 1 },
});
