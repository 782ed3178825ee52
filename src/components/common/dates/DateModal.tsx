import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { RegularButton } from '../buttons/RegularButton';
import { Sheet } from '../sheets/Sheet';
import { CalendarGrid, ROW_HEIGHT } from './CalendarGrid';
import { HEADER_HEIGHT } from './CalendarHeader';
import { keepWithin, type Limits } from './calendar';

interface ChoiceProps extends Limits {
  title?: string;
  /** The date to begin with. Without one it is today. */
  value?: Dayjs;
  onConfirm(date: Dayjs): void;
  onCancel(): void;
}

interface Props extends ChoiceProps {
  isOpen: boolean;
}

/** A sheet to choose a date in. Its owner closes it, also after a choice. */
export function DateModal({ isOpen, ...choice }: Props) {
  const { title = 'Select date', onCancel } = choice;
  return (
    <Sheet
      isOpen={isOpen}
      label={title}
      onPressOutside={onCancel}
      onBack={onCancel}
      padding={Space.S7}
    >
      <DateChoice {...choice} title={title} />
    </Sheet>
  );
}

/** Lives as long as the sheet is open, so that each opening begins anew. */
function DateChoice({ title, value, min, max, onConfirm, onCancel }: ChoiceProps) {
  const [selected, setSelected] = useState(() => keepWithin(value ?? dayjs(), { min, max }));
  const [month, setMonth] = useState(selected);
  return (
    <View style={styles.choice}>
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
  choice: { gap: Space.S6 },
  // Of the longest month, so that the arrows stay where they are from month to month.
  calendar: { minHeight: HEADER_HEIGHT + 7 * ROW_HEIGHT },
  buttons: { flexDirection: 'row', gap: Space.S6 },
  button: { flex: 1 },
});
