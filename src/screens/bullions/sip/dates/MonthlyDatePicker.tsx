import { StyleSheet, View } from 'react-native';
import { RegularButton } from '@/components/common/buttons/RegularButton';
import { DAY_WIDTH } from '@/components/common/dates/cellWidths';
import { Sheet } from '@/components/common/sheets/Sheet';
import { Touchable } from '@/components/common/Touchable';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { LAST_DAY } from './getNextOccurrence';

interface Props {
  showCalendar: boolean;
  selectedDay: number | undefined;
  onDaySelect(day: number): void;
  onClose(): void;
}

const DAYS = Array.from({ length: LAST_DAY }, (_, index) => index + 1);

/** The days that every month has. A tap on one chooses it at once. */
export function MonthlyDatePicker({ showCalendar, selectedDay, onDaySelect, onClose }: Props) {
  const { theme } = useTheme();
  return (
    <Sheet
      isOpen={showCalendar}
      label="Select SIP Date"
      padding={Space.S7}
      onPressOutside={onClose}
      onBack={onClose}
    >
      <Text role="heading" defaultStyle={TextStyles.Title['2XS']}>
        Select SIP Date
      </Text>
      <View style={styles.grid}>
        {DAYS.map((day) => {
          const isSelected = day === selectedDay;
          return (
            <View key={day} style={styles.cell}>
              <Touchable
                aria-pressed={isSelected}
                onPress={() => onDaySelect(day)}
                style={[
                  styles.day,
                  isSelected && {
                    borderColor: Color.Stroke.brand.primary[theme],
                    backgroundColor: Color.Fill.brand['primary-light'][theme],
                  },
                ]}
              >
                <Text
                  defaultStyle={TextStyles.Compact.Medium.S}
                  color={isSelected ? 'brand.primary' : 'default'}
                >
                  {day}
                </Text>
              </Touchable>
            </View>
          );
        })}
      </View>
      <View style={styles.actions}>
        <RegularButton size="S" style="secondary" label="Cancel" onPress={onClose} />
        <RegularButton size="S" label="Save" onPress={onClose} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginVertical: Space.S6 },
  cell: { width: DAY_WIDTH, padding: Space.S2 },
  day: {
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: Radius.ROUND,
  },
  actions: { flexDirection: 'row', justifyContent: 'space-between' },
});
