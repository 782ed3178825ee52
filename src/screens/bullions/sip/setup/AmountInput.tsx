import { useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { normalizeInput } from '@/components/bullions/normalizeInput';
import { OptionsSelector } from '@/components/bullions/OptionsSelector';
import { AnimatedErrorText } from '@/components/common/inputs/AnimatedErrorText';
import { Field, FieldBox, type FieldRef } from '@/components/common/inputs/Field';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatNumber } from '@/utils/figures';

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
  const { theme } = useTheme();
  const field = useRef<FieldRef>(null);
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  }, []);

  const add = (amount: string) => formatNumber(Number(value) + Number(amount), { style: 'plain' });
  const border = error === '' ? Color.Stroke.default : Color.Stroke.validation.error;

  return (
    <View style={styles.column}>
      <Text defaultStyle={TextStyles.Compact.Regular.S}>
        SIP Amount <Text color="dim">*</Text>
      </Text>
      <FieldBox style={[styles.box, { borderColor: border[theme] }]}>
        {value !== '' && <Text defaultStyle={TextStyles.Compact.Regular.M}>₹</Text>}
        <Field
          ref={field}
          aria-label="SIP Amount"
          inputMode="decimal"
          autoCorrect={false}
          autoComplete="off"
          value={value}
          mask={normalizeInput}
          onChangeText={onChange}
          tint={Color.Text.brand.primary[theme]}
          style={[styles.input, { color: Color.Text.default[theme] }]}
        />
      </FieldBox>
      <AnimatedErrorText error={error} />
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

const { fontSize } = TextStyles.Compact.Regular.M;

const styles = StyleSheet.create({
  column: { gap: Space.S5 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 56,
    paddingHorizontal: Space.S6,
    borderWidth: 1,
    borderRadius: Radius.L,
  },
  input: { flex: 1, minWidth: 0, paddingVertical: 10, paddingHorizontal: 2, fontSize },
});
