import { inIndia, parseDate } from '@/utils/dates';
import { getNextOccurrence } from './getNextOccurrence';
import { defaultStartDate, firstInstalmentNote } from './startDate';

const on = (date: string) => parseDate(date, 'DD-MM-YYYY');

test.each([
  // From a Wednesday, a Saturday and a Sunday. Only the weekday of the date counts.
  ['11-06-2025', 'week', '02-06-2025', '16-06-2025'],
  ['11-06-2025', 'week', '11-06-2025', '18-06-2025'],
  ['11-06-2025', 'week', '15-06-2025', '22-06-2025'],
  ['14-06-2025', 'week', '09-06-2025', '16-06-2025'],
  ['15-06-2025', 'week', '09-06-2025', '23-06-2025'],
  ['15-06-2025', 'week', '15-06-2025', '29-06-2025'],
  ['11-06-2025', 'month', '05-06-2025', '05-07-2025'],
  ['11-06-2025', 'month', '20-06-2025', '20-07-2025'],
  ['31-01-2025', 'month', '30-01-2025', '28-02-2025'],
  ['30-12-2025', 'month', '15-12-2025', '15-01-2026'],
] as const)('on %s the next %s like %s is %s', (today, type, date, expected) => {
  expect(getNextOccurrence(type, date, on(today))).toBe(expected);
});

test('an invalid date is refused', () => {
  expect(() => getNextOccurrence('week', '31-02-2025')).toThrow('Invalid date format');
});

test.each([
  ['daily', '11-06-2025', undefined, 'You will start investing today'],
  ['weekly', '11-06-2025', '18-06-2025', 'First instalment today, followed by every Wednesday'],
  [
    'monthly',
    '31-07-2025',
    '28-08-2025',
    'First instalment today, and then on the 28th every month',
  ],
] as const)('a %s SIP set up on %s starts on %s', (mode, today, startDate, note) => {
  expect(defaultStartDate(mode, on(today))).toBe(startDate);
  expect(firstInstalmentNote(mode, startDate, on(today))).toBe(note);
});

test('a start date of today needs no second date', () => {
  const note = firstInstalmentNote('weekly', '11-06-2025', on('11-06-2025'));
  expect(note).toBe('You will start investing today');
});

test.each([
  ['18:29', '18-06-2025'],
  ['18:30', '19-06-2025'],
])('a day begins at 18:30 UTC, when it does in India: at %s the next week is %s', (time, date) => {
  const now = inIndia(Date.parse(`2025-06-11T${time}:00Z`));
  expect(defaultStartDate('weekly', now)).toBe(date);
});
