import dayjs from 'dayjs';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/common/Touchable';
import { useTheme } from '@/theme/ThemeContext';
import { Color, Radius, Space } from '@/theme/tokens';
import { Text, TextStyles } from '@/theme/typography';
import { formatDate } from '@/utils/dates';
import { getNextOccurrence } from './getNextOccurrence';

interface Props {
  /** "DD-MM-YYYY" */
  selectedDate: string;
  onDateSelect(date: string): void;
}

const MONDAY_TO_SUNDAY = [1, 2, 3, 4, 5, 6, 7];

export function WeeklySelector({ selectedDate, onDateSelect }: Props) {
  const { theme } = useTheme();
  const selectedDay = formatDate(selectedDate, 'DD-MM-YYYY', 'dddd');
  const days = MONDAY_TO_SUNDAY.map((day) => dayjs().day(day));
  return (
    <View style={styles.column}>
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
        Payment Day
      </Text>
      <View role="radiogroup" aria-label="Payment Day" style={styles.days}>
        {days.map((date) => {
          const name = date.format('dddd');
          const isSelected = name === selectedDay;
          return (
            <Touchable
              key={name}
              role="radio"
              aria-label={name}
              aria-checked={isSelected}
              onPress={() => onDateSelect(getNextOccurrence('week', date.format('DD-MM-YYYY')))}
              style={[
                styles.day,
                { borderColor: Color.Stroke.default[theme] },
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
                {name.charAt(0)}
              </Text>
            </Touchable>
          );
        })}
      </View>
      <Text defaultStyle={TextStyles.Compact.Regular.S} color="mid">
        {`Your SIP amount will be auto-debited every ${selectedDay}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: Space.S6 },
  days: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Space.S3,
  },
  day: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 0,
    maxWidth: 42,
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: Radius.ROUND,
  },
});
