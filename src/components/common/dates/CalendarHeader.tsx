/*
 * Shows the month's name as a button that opens or closes the year and month lists, with arrows to
 * the adjacent months beside it. It keeps no state: the title reports to `onPressTitle`, the
 * arrows to `onMonthChange`, and `isOpen` sets the chevron and hides the arrows.
 */
import type { Dayjs } from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { Icon } from '../Icon';
import { Touchable } from '../Touchable';
import { clampDate, isWithin, type Limits } from './calendar';

interface Props extends Limits {
  month: Dayjs;
  onMonthChange(month: Dayjs): void;
  /** True while the year or month list replaces the days. */
  isOpen: boolean;
  onPressTitle(): void;
}

/**
 * Exported because `DateModal` includes it in the calendar's minimum height.
 */
export const HEADER_HEIGHT = 44;

/**
 * `step` is the number of months to add, and the icon's name doubles as the React key.
 */
const ARROWS = [
  { label: 'Previous month', icon: 'chevron-left', step: -1 },
  { label: 'Next month', icon: 'chevron-right', step: 1 },
] as const;

export function CalendarHeader({ month, onMonthChange, min, max, isOpen, onPressTitle }: Props) {
  const { theme } = useTheme();
  return (
    <View style={styles.header}>
      <Touchable
        aria-label={`${month.format('MMMM YYYY')}, choose another`}
        aria-expanded={isOpen}
        onPress={onPressTitle}
        style={styles.title}
      >
        <Text defaultStyle={TextStyles.Title['3XS']}>{month.format('MMMM YYYY')}</Text>
        <Icon
          name={isOpen ? 'chevron-up' : 'chevron-down'}
          size={20}
          color={Color.Icon.default[theme]}
        />
      </Touchable>
      {!isOpen &&
        ARROWS.map(({ label, icon, step }) => {
          // Day.js shortens the day to fit the target month, so a step forward from 31 January
          // lands on the last day of February instead of skipping into March.
          const next = month.add(step, 'month');
          // Compares by month, since the exact day may be past a limit while its month is still
          // partly allowed. With a maximum of 15 March, 20 February leads to 20 March, which is
          // why `onPress` passes the date through `clampDate`.
          const isEnabled = isWithin(next, { min, max }, 'month');
          return (
            <Touchable
              key={icon}
              aria-label={label}
              disabled={!isEnabled}
              onPress={() => onMonthChange(clampDate(next, { min, max }))}
              style={styles.arrow}
            >
              <Icon
                name={icon}
                size={28}
                color={Color.Icon[isEnabled ? 'default' : 'disabled'][theme]}
              />
            </Touchable>
          );
        })}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', height: HEADER_HEIGHT },
  title: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: Space.S4, height: '100%' },
  arrow: { width: 44, height: '100%', alignItems: 'center', justifyContent: 'center' },
});
