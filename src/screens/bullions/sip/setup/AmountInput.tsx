import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FieldRef } from '@/components/common/inputs/Field';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatNumber } from '@/utils/figures';
import { NumberBox, NumberField } from '../../parts/NumberField';
import { normalizeInput } from '../../parts/normalizeInput';
import { OptionsSelector } from '../../parts/OptionsSelector';

interface Props {
  value: string;
  min: number;
  error: string;
  /** The quick options add to the amount, instead of replacing it. */
  edit: boolean;
  eventData: { productName: string } & Record<string, unknown>;
  onChange(value: string): void;
}

/** The first field of a page waits for the page to settle. */
const FOCUS_DELAY_MS = 50;

export function AmountInput({ value, min, error, edit, eventData, onChange }: Props) {
  const field = useRef<FieldRef>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  const add = (amount: string) => formatNumber(Number(value) + Number(amount), { style: 'plain' });

  return (
    <View style={styles.column}>
      <Text defaultStyle={TextStyles.Compact.Regular.S}>
        SIP Amount <Text color="dim">*</Text>
      </Text>
      <NumberBox error={error}>
        <NumberField
          ref={field}
          aria-label="SIP Amount"
          value={value}
          prefix="₹"
          mask={normalizeInput}
          onChangeText={onChange}
        />
      </NumberBox>
      <OptionsSelector
        min={min}
        mode="sip"
        edit={edit}
        eventData={eventData}
        onSelect={(option) => onChange(edit ? add(option.value) : option.value)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: Space.S5 } });
