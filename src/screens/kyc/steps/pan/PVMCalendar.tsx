/*
 * Lets the user choose a birth date with month and year drop-downs and a grid of days, and hands
 * it over as text on Confirm. `shown` is the month in view and `selected` the date that is
 * confirmed. Drop-downs and day taps go through `select`, which keeps both within `limits`, while
 * paging the grid moves `shown` alone. Closing by the cross or the back action hands nothing over.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { CalendarGrid, type Day, ROW_HEIGHT } from '@/components/common/dates/CalendarGrid';
import { clampDate } from '@/components/common/dates/calendar';
import { Icon } from '@/components/common/Icon';
import { Sheet } from '@/components/common/sheets/Sheet';
import { Touchable } from '@/components/common/Touchable';
import { scaleHeight } from '@/constants/metrics';
import { GlobalColors, Radius, Space } from '@/theme/tokens';
import { Text } from '@/theme/typography';
import { DropdownProvider } from '../../dropdowns/DropdownContext';
import { DropdownOutlined } from '../../dropdowns/DropdownOutlined';
import { birthDateLimits, monthOptions, yearOptions } from './birthDates';

interface Props {
  show: boolean;
  onClose(): void;
  /** Receives the date as "DD/MM/YYYY". */
  onDateConfirm(dateText: string): void;
}

const GREY = '#979797';

/** The sheet for choosing a date of birth. It keeps its selection between openings. */
export function PVMCalendar({ show, onClose, onDateConfirm }: Props) {
  // Worked out once, so the limits stay put under a selection already made within them while the
  // component is mounted.
  const [limits] = useState(() => birthDateLimits(dayjs()));
  // Last year: of this one, January would offer no other month before a year is chosen.
  const [selected, setSelected] = useState(() => limits.max.subtract(1, 'year'));
  const [shown, setShown] = useState(selected);
  // The drop-downs show no value until the user has chosen in them, although `shown` has a month
  // and a year from the start. Confirm needs both flags, so the starting date can't be sent
  // untouched. A tap on a day sets neither.
  const [picked, setPicked] = useState({ month: false, year: false });

  function select(date: Dayjs) {
    // A date beyond a limit moves to that limit: with 15 June 2026 as the latest, 15 November 2026
    // becomes 15 June. The grid has to follow the moved date, so `shown` gets it too.
    const allowed = clampDate(date, limits);
    setSelected(allowed);
    setShown(allowed);
  }

  function pick(unit: 'month' | 'year', value: number) {
    setPicked({ ...picked, [unit]: true });
    // Day.js keeps the day of the month and shortens it where needed: 31 March 2000 set to
    // February gives the 29th, and that set to 2001 gives the 28th.
    select(shown.set(unit, value));
  }

  function confirm() {
    onDateConfirm(selected.format('DD/MM/YYYY'));
    onClose();
  }

  return (
    <Sheet
      isHarmless
      isOpen={show}
      label="Date of Birth"
      onBack={onClose}
      duration={show ? 400 : 300}
      backdrop="#0000004d"
      padding={22}
      style={styles.sheet}
    >
      <Touchable aria-label="Close calendar" hitSlop={12} onPress={onClose} style={styles.close}>
        <Icon name="close" size={scaleHeight(32)} color={GREY} />
      </Touchable>
      <DropdownProvider>
        <View style={styles.dropdowns}>
          <DropdownOutlined
            label="Select Month"
            width="48%"
            showLabel={false}
            data={monthOptions(shown, limits)}
            value={picked.month ? shown.month() : undefined}
            onSelect={({ value }) => pick('month', value)}
          />
          <DropdownOutlined
            label="Select Year"
            width="48%"
            showLabel={false}
            data={yearOptions(limits)}
            value={picked.year ? shown.year() : undefined}
            onSelect={({ value }) => pick('year', value)}
          />
        </View>
      </DropdownProvider>
      <View style={styles.calendar}>
        <CalendarGrid
          {...limits}
          month={shown}
          onMonthChange={setShown}
          selected={selected}
          onSelect={select}
          renderDay={(day) => <DayCell {...day} />}
          hasHeader={false}
          hasWeekdays={false}
          accessibilityHint="Select a date by tapping on it"
        />
      </View>
      <RegularButton
        size="L"
        label="Confirm"
        disabled={!picked.month || !picked.year}
        onPress={confirm}
      />
    </Sheet>
  );
}

/**
 * Later styles win: today is orange, not grey, when it is selected, and a disabled number is grey
 * even when selected.
 */
function DayCell({ date, isSelected, isToday, isDisabled }: Day) {
  return (
    <View style={[styles.day, isToday && styles.today, isSelected && styles.selected]}>
      <Text
        defaultStyle={styles.number}
        style={[isSelected && styles.selectedNumber, isDisabled && styles.disabledNumber]}
      >
        {date.date()}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: {
    gap: scaleHeight(20),
    paddingTop: Space.S7,
    paddingHorizontal: Space.S7,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: GlobalColors.white,
  },
  close: { alignSelf: 'flex-end' },
  // Fits the longest month, so the drop-downs above don't move between months.
  calendar: { minHeight: 6 * ROW_HEIGHT },
  dropdowns: { flexDirection: 'row', justifyContent: 'space-between' },
  day: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.ROUND,
  },
  today: { backgroundColor: '#E6E6E6' },
  selected: { backgroundColor: GlobalColors['brand-orange'][500] },
  number: { fontSize: 14, lineHeight: 16.8, color: GlobalColors.black },
  selectedNumber: { color: GlobalColors.white },
  disabledNumber: { color: GREY },
});
