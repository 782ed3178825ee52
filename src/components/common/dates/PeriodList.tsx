/*
 * Shows a scrolling grid of pressable months or years, three to a row. The years come from the
 * limits, and the months are those of the shown year that overlap them. Each choice is a full date
 * derived from `month`, so pressing one hands the parent a date it can show directly, after
 * `clampDate` has moved it inside the limits.
 */
import dayjs, { type Dayjs } from 'dayjs';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { clampDate, isWithin, type Limits, yearsWithin } from './calendar';
import { PERIOD_WIDTH } from './cellWidths';

interface Props extends Limits {
  list: 'months' | 'years';
  month: Dayjs;
  onSelect(month: Dayjs): void;
}

const MONTHS = Array.from({ length: 12 }, (_, month) => month);

/** A list of years, or of the shown year's months, to jump to. */
export function PeriodList({ list, month, min, max, onSelect }: Props) {
  const { theme } = useTheme();
  // A year choice keeps the current month and isn't checked against the limits here: from November
  // 2025 with a maximum of 20 March 2026, the 2026 choice is November 2026, and the press reports
  // 20 March.
  const choices =
    list === 'years'
      ? yearsWithin({ min, max }, dayjs()).map((year) => month.year(year))
      : MONTHS.map((index) => month.startOf('month').month(index)).filter((date) =>
          isWithin(date, { min, max }, 'month'),
        );

  return (
    <ScrollView nestedScrollEnabled style={styles.list} contentContainerStyle={styles.grid}>
      {choices.map((choice) => {
        // Comparing by month works for both lists, since year choices differ from `month` only in
        // their year.
        const isShown = choice.isSame(month, 'month');
        return (
          <Pressable
            key={choice.format('YYYY-MM')}
            role="button"
            aria-pressed={isShown}
            accessibilityState={{ selected: isShown }}
            onPress={() => onSelect(clampDate(choice, { min, max }))}
            style={[
              styles.choice,
              isShown && { backgroundColor: Color.Fill.brand['primary-light'][theme] },
            ]}
          >
            <Text defaultStyle={TextStyles.Compact.Regular.S}>
              {choice.format(list === 'years' ? 'YYYY' : 'MMMM')}
            </Text>
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  list: { height: 280 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
  choice: {
    width: PERIOD_WIDTH,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Radius.M,
  },
});
