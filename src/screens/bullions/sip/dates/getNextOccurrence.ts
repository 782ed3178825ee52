import { inIndia, parseDate } from '@/utils/dates';

/** The latest day of the month that every month has. */
export const LAST_DAY = 28;

/**
 * The first debit after today's instalment: on the weekday of `date` in the coming week, or on its
 * day of the month in the coming month. Dates are written as "DD-MM-YYYY".
 */
export function getNextOccurrence(type: 'week' | 'month', date: string, today = inIndia()): string {
  const day = parseDate(date, 'DD-MM-YYYY');
  if (!day) throw new Error('Invalid date format. Expected DD-MM-YYYY');
  switch (type) {
    case 'week': {
      const daysAfterMonday = (day.day() + 6) % 7;
      return today
        .startOf('week')
        .add(8 + daysAfterMonday, 'day')
        .format('DD-MM-YYYY');
    }
    case 'month':
      return today.add(1, 'month').date(Math.min(day.date(), LAST_DAY)).format('DD-MM-YYYY');
    default:
      throw new Error('Invalid type: must be "week" or "month"');
  }
}
