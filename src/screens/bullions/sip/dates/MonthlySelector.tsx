import dayjs from 'dayjs';
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { SimpleInputBase } from '@/components/common/inputs/SimpleInputBase';
import { Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate, parseDate } from '@/utils/dates';
import { getNextOccurrence } from './getNextOccurrence';
import { MonthlyDatePicker } from './MonthlyDatePicker';

interface Props {
  /** "DD-MM-YYYY" */
  selectedDate: string;
  onDateSelect(date: string): void;
}

export function MonthlySelector({ selectedDate, onDateSelect }: Props) {
  const [isPickerOpen, setIsPickerOpen] = useState(false);
  const ordinal = formatDate(selectedDate, 'DD-MM-YYYY', 'Do');

  const openPicker = () => {
    Keyboard.dismiss();
    setIsPickerOpen(true);
  };
  function selectDay(day: number) {
    onDateSelect(getNextOccurrence('month', dayjs().date(day).format('DD-MM-YYYY')));
    setIsPickerOpen(false);
  }

  return (
    <View style={styles.column}>
      <SimpleInputBase
        label="Payment date"
        isMandatory
        editable={false}
        value={`${ordinal} of every month`}
        actionIcon="calendar"
        inputCallback={openPicker}
      />
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
        {`Your SIP amount will be auto-debited on the ${ordinal} of every month`}
      </Text>
      <MonthlyDatePicker
        showCalendar={isPickerOpen}
        selectedDay={parseDate(selectedDate, 'DD-MM-YYYY')?.date()}
        onDaySelect={selectDay}
        onClose={() => setIsPickerOpen(false)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: Space.S5 } });
