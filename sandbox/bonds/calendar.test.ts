/*
 * Checks that a yearly date moves on a year once its day falls before the earliest one allowed.
 */
import { usDate } from '../calendar';
import { yearly } from './calendar';

test.each([
  ['2026-03-15', '03/15/2028'],
  ['2026-03-16', '03/15/2029'],
  ['2026-12-31', '03/15/2029'],
  ['2027-01-01', '03/15/2029'],
])('on %s the first 15 March that is two years away is %s', (now, day) => {
  expect(usDate(yearly('03-15', 24, Date.parse(now)))).toBe(day);
});
