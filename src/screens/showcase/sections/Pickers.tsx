/*
 * Gathers the date and option pickers: calendar grids, a date modal behind an input, drop-downs, a
 * filter and an older picker modal. Each picker is controlled, so the chosen value lives in state
 * here and returns to the picker as a prop. An undefined value stands for nothing chosen yet. The
 * two modals also need a flag for being open, which their opening button sets.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { CalendarGrid } from '@/components/common/dates/CalendarGrid';
import { DateModal } from '@/components/common/dates/DateModal';
import { DropDown } from '@/components/common/dropDown/DropDown';
import { LabeledDateInput } from '@/components/common/inputs/LabeledDateInput';
import { DropDownPickerModal } from '@/components/common/legacy/DropDownPickerModal';
import { FilterComponent } from '@/components/common/legacy/FilterComponent';
import { BANK_ACCOUNT_TYPES } from '@/constants/bankAccountTypes';
import { COUNTRIES } from '@/constants/countries';
import { Text, TextStyles } from '@/theme/typography';
import { Case } from '../Case';

/**
 * The name is both what is shown and what is stored, so the initial country in Pickers has to be
 * spelled exactly as in COUNTRIES to be found among the options.
 */
const COUNTRY_OPTIONS = COUNTRIES.map(({ name }) => ({ label: name, value: name }));
/**
 * The value stays a number while the label is a sentence: 5 gives "Day 5 of every month" with the
 * value 5.
 */
const PAYDAYS = [1, 5, 10, 15].map((day) => ({ label: `Day ${day} of every month`, value: day }));

/**
 * Both grids get the same month and date, so paging or choosing in one is mirrored in the other.
 * Their limits are opposite, min against max, so a day that is open in one can be disabled in the
 * other.
 */
function Calendars() {
  // Read on every render, so the limits follow the clock, whereas the month state takes only the
  // value from the first render.
  const today = dayjs();
  const [month, setMonth] = useState(today);
  const [date, setDate] = useState<Dayjs>();
  // Spread into both grids before their own props. Leaving one of these four out of a grid would
  // break the link between the two.
  const shared = { month, onMonthChange: setMonth, selected: date, onSelect: setDate };
  // In renderDay, isDisabled && styles.disabled yields false for an enabled day, and React Native
  // skips false in a style.
  return (
    <>
      <Case name="CalendarGrid: no day before today">
        <CalendarGrid {...shared} min={today} />
      </Case>
      <Case name="CalendarGrid: without header and weekdays, days drawn by the owner">
        <CalendarGrid
          {...shared}
          max={today}
          hasHeader={false}
          hasWeekdays={false}
          renderDay={({ date: day, isSelected, isDisabled }) => (
            <Text
              defaultStyle={isSelected ? TextStyles.Compact.Bold.M : TextStyles.Compact.Regular.S}
              style={isDisabled && styles.disabled}
            >
              {day.date()}
            </Text>
          )}
        />
      </Case>
    </>
  );
}

export default function Pickers() {
  // Changes only on confirmation. Cancelling the modal closes it and leaves the former date in
  // place.
  const [birthday, setBirthday] = useState<Dayjs>();
  const [isChoosing, setChoosing] = useState(false);
  const [account, setAccount] = useState<string>();
  const [country, setCountry] = useState('India');
  const [payday, setPayday] = useState<number>();
  const [isPaydayOpen, setPaydayOpen] = useState(false);

  // While no birthday is set, the optional call to format gives undefined, and hasValue tells the
  // input so explicitly. The payday label compares with undefined instead of testing for
  // truthiness, so any number counts as a choice.
  return (
    <>
      <Case name="DateModal: up to today">
        <LabeledDateInput
          label="Date of Birth"
          value={birthday?.format('DD/MM/YYYY')}
          hasValue={birthday !== undefined}
          onPress={() => setChoosing(true)}
        />
        <DateModal
          isOpen={isChoosing}
          title="Select DOB"
          value={birthday}
          max={dayjs()}
          onConfirm={(date) => {
            // The modal does not close by itself after a confirmation, so the handler stores the
            // date and then clears the flag. React batches both updates into one render.
            setBirthday(date);
            setChoosing(false);
          }}
          onCancel={() => setChoosing(false)}
        />
      </Case>
      <Case name="DropDown: nothing chosen; a long list">
        <DropDown
          label="Account Type"
          options={BANK_ACCOUNT_TYPES}
          value={account}
          onSelect={setAccount}
        />
        <DropDown label="Country" options={COUNTRY_OPTIONS} value={country} onSelect={setCountry} />
      </Case>
      <Case name="FilterComponent">
        <FilterComponent />
      </Case>
      <Case name="DropDownPickerModal">
        <View style={styles.row}>
          <RegularButton
            size="S"
            style="secondary"
            label={payday === undefined ? 'Choose a date' : `Day ${payday}`}
            onPress={() => setPaydayOpen(true)}
          />
        </View>
        <DropDownPickerModal
          open={isPaydayOpen}
          setOpen={setPaydayOpen}
          items={PAYDAYS}
          value={payday}
          setValue={setPayday}
        />
      </Case>
      <Calendars />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  disabled: { opacity: 0.3 },
});
