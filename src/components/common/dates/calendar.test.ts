/*
 * Checks the date arithmetic behind the calendar: the grid of whole weeks, clamping, key presses
 * and the list of years. Most cases share one pair of limits inside 2026, and compare dates as
 * text so that times of day don't matter.
 */
import dayjs from 'dayjs';
import { clampDate, dayAfterKey, daysOfWeeks, yearsWithin } from './calendar';

const limits = { min: dayjs('2026-01-10'), max: dayjs('2026-03-20T15:00') };
const text = (date: dayjs.Dayjs | undefined) => date?.format('YYYY-MM-DD');

// August 2026 starts on a Saturday and ends on a Monday, so it touches six weeks: 42 days.
test.each([
  ['2026-02-14', '2026-02-01', '2026-02-28', 28],
  ['2026-03-31', '2026-03-01', '2026-04-04', 35],
  ['2026-08-01', '2026-07-26', '2026-09-05', 42],
])('the weeks of the month of %s', (month, first, last, count) => {
  const days = daysOfWeeks(dayjs(month));
  expect([text(days[0]), text(days.at(-1)), days.length]).toEqual([first, last, count]);
});

test.each([
  ['2026-01-09T23:59', '2026-01-10'],
  ['2026-01-10T00:00', '2026-01-10'],
  ['2026-03-20T23:59', '2026-03-20'],
  ['2027-01-01', '2026-03-20'],
])('%s is clamped to %s', (date, clamped) => {
  expect(text(clampDate(dayjs(date), limits))).toBe(clamped);
});

// A week after 18 March is 25 March, which the maximum pulls back to the 20th.
test.each([
  ['ArrowLeft', '2026-03-01', '2026-02-28'],
  ['ArrowDown', '2026-03-01', '2026-03-08'],
  ['ArrowDown', '2026-03-18', '2026-03-20'],
  ['PageUp', '2026-03-31', '2026-02-28'],
  ['Tab', '2026-03-01', undefined],
])('%s from %s', (key, from, to) => {
  expect(text(dayAfterKey(key, dayjs(from), limits))).toBe(to);
});

test('years go back a century when there is no minimum', () => {
  const years = yearsWithin({ max: dayjs('2026-03-20') }, dayjs('2026-03-20'));
  expect([years[0], years.at(-1)]).toEqual([2026, 1926]);
  expect(yearsWithin(limits, dayjs())).toEqual([2026]);
});
