/*
 * Checks that the cut falls a whole number of calendar months back, also where the target month is
 * shorter, and that a day starting exactly at the cut is left out.
 */
import dayjs from 'dayjs';
import { pointsInPeriod, toGraphPoints } from './periods';

test.each([
  ['1M', '2026-12-17 14:30', '11/17/2026', '11/18/2026'],
  ['1M', '2027-03-31 09:00', '02/28/2027', '03/01/2027'],
  ['3M', '2027-02-17 00:00', '11/17/2026', '11/18/2026'],
  ['3Y', '2028-02-29 09:00', '02/28/2025', '03/01/2025'],
] as const)('%s before %s leaves out %s and starts on %s', (period, now, before, first) => {
  // Month 13 must be dropped. Rolled over into a later date, it would pass the cut and appear as a
  // second point.
  const history = [before, first, '13/45/2030'].map((tradeDate) => ({ tradeDate, price: 0 }));
  expect(pointsInPeriod(toGraphPoints(history), period, dayjs(now))).toMatchObject([
    { date: first, value: 0 },
  ]);
});
