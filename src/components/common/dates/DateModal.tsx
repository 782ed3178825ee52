import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { RegularButton } from '../buttons/RegularButton';
import { Sheet } from '../sheets/Sheet';
import { CalendarGrid, ROW_HEIGHT } from './CalendarGrid';
import { HEADER_HEIGHT } from './CalendarHeader';
import { clampDate, type Limits } from './calendar';

interface PickerProps extends Limits {
  title?: string;
  /** The initial date. Defaults to today. */
  value?: Dayjs;
  onConfirm(date: Dayjs): void;
  onCancel(): void;
}

interface Props extends PickerProps {
  isOpen: boolean;
  /** Transparent over another sheet, which has dimmed the screen already. */
  backdrop?: string;
}

/** A date picker sheet. The parent closes it, including after `onConfirm`. */
export function DateModal({ isOpen, backdrop, ...picker }: Props) {
  const { title = 'Select date', onCancel } = picker;
  return (
    <Sheet
      isHarmless
      isOpen={isOpen}
      label={title}
      backdrop={backdrop}
      onPressOutside={onCancel}
      onBack={onCancel}
      padding={Space.S7}
    >
      <DatePicker {...picker} title={title} />
    </Sheet>
  );
}

/** Mounted only while the sheet is open, so its state resets on each opening. */
function DatePicker({ title, value, min, max, onConfirm, onCancel }: PickerProps) {
  const [selected, setSelected] = useState(() => clampDate(value ?? dayjs(), { min, max }));
  const [month, setMonth] = useState(selected);
  return (
    <View style={styles.picker}>
      <Text defaultStyle={TextStyles.Title['2XS']}>{title}</Text>
      <View style={styles.calendar}>
        <CalendarGrid
          aria-label={title}
          month={month}
          onMonthChange={setMonth}
          selected={selected}
          onSelect={setSelected}
          min={min}
          max={max}
        />
      </View>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <RegularButton size="M" style="secondary" label="Cancel" onPress={onCancel} />
        </View>
        <View style={styles.button}>
          <RegularButton size="M" label="Confirm" onPress={() => onConfirm(selected)} />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { gap: Space.S6 },
  // Fits the longest month, so the arrows don't move between months.
  calendar: { minHeight: HEADER_HEIGHT + 7 * ROW_HEIGHT },
  buttons: { flexDirection: 'row', gap: Space.S6 },
  button: { flex: 1 },
});
