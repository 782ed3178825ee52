import { StyleSheet, View } from 'react-native';
import { AnimatedErrorText } from '@/components/common/inputs/AnimatedErrorText';
import { boxStyles, dim } from '@/components/common/inputs/labeledBox';
import { FontWeight, GlobalColors } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import type { Choice } from '@/utils/choice';
import { FieldLabel } from '../steps/FieldLabel';
import { Dropdown } from './Dropdown';

interface Props<Value> {
  label: string;
  placeholder?: string;
  data: readonly Choice<Value>[];
  onSelect(item: Choice<Value>): void;
  /** Shown even if it isn't among `data`. */
  value?: Choice<Value>;
  /** Dims the field and keeps it closed. */
  disabled?: boolean;
  /** When false, keeps the field closed without dimming it. */
  editable?: boolean;
  zIndex?: number;
  error?: string;
  required?: boolean;
  /** Called with an empty text when an item is chosen while an error shows. */
  setError?(error: string): void;
}

/** A form's dropdown, with a caption and an error line. */
export function LabeledDropdown<Value extends string | number>({
  label,
  placeholder = '',
  data,
  onSelect,
  value,
  disabled = false,
  editable = true,
  zIndex = 1,
  error = '',
  required = true,
  setError,
}: Props<Value>) {
  const text = value?.label || placeholder;
  return (
    <View style={[boxStyles.column, { zIndex }, disabled && boxStyles.disabled]}>
      <FieldLabel label={label} isRequired={required} />
      <Dropdown
        label={label}
        aria-label={`${label}, ${text}`}
        data={data}
        value={value?.value}
        onSelect={(item) => {
          onSelect(item);
          if (error) setError?.('');
        }}
        disabled={disabled || !editable}
        rowHeight={36}
        chosenRowAt="middle"
        chevronColor={dim}
        style={boxStyles.box}
      >
        <Text defaultStyle={[styles.text, !value?.label && styles.placeholder]}>{text}</Text>
      </Dropdown>
      <AnimatedErrorText error={error} />
    </View>
  );
}

const styles = StyleSheet.create({
  text: {
    flexShrink: 1,
    fontSize: 14,
    fontWeight: FontWeight.Medium,
    color: GlobalColors['slate-gray'][900],
  },
  placeholder: { color: dim },
});
