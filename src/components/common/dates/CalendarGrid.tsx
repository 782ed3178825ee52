/*
 * Shows the weeks that cover one month as pressable days, or a list of years or months in their
 * place. The parent owns both the shown month and the selected date, so a press, a key or a list
 * choice only calls back and the grid changes when new props arrive. The open list and the
 * keyboard cursor are kept here. One enabled day at a time is the tab stop, and arrow keys move on
 * from it, into another month if needed.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { type ReactNode, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { type KeyPress, useArrowFocus } from '@/hooks/useArrowFocus';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { CalendarHeader } from './CalendarHeader';
import { dayAfterKey, daysOfWeeks, isWithin, type Limits } from './calendar';
import { DAY_WIDTH } from './cellWidths';
import { PeriodList } from './PeriodList';

/**
 * What `renderDay` receives, and what `DayCircle` draws without it.
 */
export interface Day {
  date: Dayjs;
  isSelected: boolean;
  isToday: boolean;
  /** Outside the limits, or in an adjacent month. */
  isDisabled: boolean;
}

interface Props extends Limits {
  /** Any day of the month to show. */
  month: Dayjs;
  /**
   * Called by the header, the lists and keys that leave the month. The parent must pass the new
   * month back, or the grid stays where it is.
   */
  onMonthChange(month: Dayjs): void;
  selected?: Dayjs;
  onSelect(date: Dayjs): void;
  /**
   * Replaces only the content of a day. The pressable around it keeps the label, the disabled
   * state and the handlers.
   */
  renderDay?(day: Day): ReactNode;
  hasHeader?: boolean;
  hasWeekdays?: boolean;
  'aria-label'?: string;
  accessibilityHint?: string;
}

/**
 * Exported because `DateModal` reserves height for a header and seven such rows.
 */
export const ROW_HEIGHT = 40;

/**
 * A day's text in this format is both its React key and its focus key. Text still matches after a
 * render, whereas the date objects are created anew.
 */
const KEY_FORMAT = 'YYYY-MM-DD';

/** The days of one month. The header navigates to other months and years. */
export function CalendarGrid({
  month,
  onMonthChange,
  selected,
  onSelect,
  min,
  max,
  renderDay,
  hasHeader = true,
  hasWeekdays = true,
  'aria-label': label = 'Calendar',
  accessibilityHint,
}: Props) {
  // Undefined shows the days. The title opens the years, a year leads to the months, and a month
  // leads back to the days.
  const [list, setList] = useState<'months' | 'years'>();
  const { cursor, moveTo, focusProps } = useArrowFocus<string>();
  const today = dayjs();

  // Whole weeks may include days of the adjacent months. They are shown but disabled, so pressing
  // one doesn't select it.
  const days = daysOfWeeks(month).map(
    (date): Day => ({
      date,
      isSelected: selected?.isSame(date, 'day') ?? false,
      isToday: date.isSame(today, 'day'),
      isDisabled: !date.isSame(month, 'month') || !isWithin(date, { min, max }, 'day'),
    }),
  );
  const enabledDays = days.filter((day) => !day.isDisabled);
  // The day last reached by keys comes first, then the selected day, then the first enabled one. A
  // cursor or selection outside the enabled days is passed over, so a newly shown month still has
  // a tab stop if any of its days is enabled.
  const tabStop =
    enabledDays.find(({ date }) => date.format(KEY_FORMAT) === cursor) ??
    enabledDays.find((day) => day.isSelected) ??
    enabledDays[0];

  const keyboardProps = {
    onKeyDown(event: KeyPress) {
      // Without an enabled day there is no tab stop to start from, and the key is left alone. So
      // are keys for which `dayAfterKey` gives no day.
      const next = tabStop && dayAfterKey(event.nativeEvent.key, tabStop.date, { min, max });
      if (!next) return;
      event.preventDefault();
      moveTo(next.format(KEY_FORMAT));
      // The next day may be in a month that isn't shown yet. The cursor holds its key, so the day
      // becomes the tab stop once that month is rendered and the day is enabled.
      if (!next.isSame(month, 'month')) onMonthChange(next);
    },
  };

  return (
    <View role="group" aria-label={label} accessibilityHint={accessibilityHint}>
      {hasHeader && (
        <CalendarHeader
          {...{ month, onMonthChange, min, max }}
          isOpen={list !== undefined}
          onPressTitle={() => setList(list ? undefined : 'years')}
        />
      )}
      {list ? (
        <PeriodList
          key={list}
          {...{ list, month, min, max }}
          onSelect={(next) => {
            onMonthChange(next);
            // `list` is also the key of `PeriodList`, so going from years to months mounts a new
            // list instead of reusing the old one's state.
            setList(list === 'years' ? 'months' : undefined);
          }}
        />
      ) : (
        <View style={styles.grid} {...keyboardProps}>
          {hasWeekdays &&
            days.slice(0, 7).map(({ date }) => (
              <View key={date.day()} style={styles.cell}>
                <Text defaultStyle={TextStyles.Compact.Medium.XS} color="dim">
                  {date.format('dd')}
                </Text>
              </View>
            ))}
          {days.map((day) => {
            const key = day.date.format(KEY_FORMAT);
            return (
              <Pressable
                key={key}
                role="button"
                aria-label={day.date.format('D MMMM YYYY')}
                aria-pressed={day.isSelected}
                accessibilityState={{ selected: day.isSelected, disabled: day.isDisabled }}
                disabled={day.isDisabled}
                onPress={() => onSelect(day.date)}
                style={({ pressed }) => [styles.cell, pressed && styles.pressed]}
                {...focusProps(key, day === tabStop)}
              >
                {renderDay ? renderDay(day) : <DayCircle {...day} />}
              </Pressable>
            );
          })}
        </View>
      )}
    </View>
  );
}

function DayCircle({ date, isSelected, isToday, isDisabled }: Day) {
  const { theme } = useTheme();
  // Selection wins over today. On other days this is false or undefined, and no background is set.
  const fill = isSelected ? Color.Fill.brand.primary : isToday && Color.Fill.tertiary;
  // Text on the brand fill needs its own colours, and both sets have a default and a disabled one.
  const textColors = isSelected ? Color.Text['on-primary'] : Color.Text;
  return (
    <View style={[styles.circle, fill && { backgroundColor: fill[theme] }]}>
      <Text
        defaultStyle={TextStyles.Compact.Regular.S}
        style={{ color: textColors[isDisabled ? 'disabled' : 'default'][theme] }}
      >
        {date.date()}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  cell: {
    width: DAY_WIDTH,
    height: ROW_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pressed: { opacity: 0.5 },
  circle: {
    width: 34,
    height: 34,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.ROUND,
  },
});
