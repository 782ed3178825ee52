/*
 * Checks how a price history is cut to a period, thinned out and summed up as a change. The tests
 * pass their own `now`, so the results don't depend on the day they run.
 */
import dayjs from 'dayjs';
import { changeOver, filterPricesByPeriod, toPricePoints } from './priceHistory';

const pointAt = (time: dayjs.Dayjs, price = 100) => ({
  date_time: time.toISOString(),
  buy_pretax: price,
});

// Covers months of unequal length: a month before 31 March is 28 February, and so is a year before
// 29 February. The start itself is excluded, and one millisecond later is included.
test.each([
  ['1W', '2027-03-31 09:00', '2027-03-24 09:00'],
  ['1M', '2027-03-31 09:00', '2027-02-28 09:00'],
  ['1Y', '2028-02-29 09:00', '2027-02-28 09:00'],
  ['5Y', '2027-03-31 09:00', '2022-03-31 09:00'],
] as const)('%s before %s leaves out a price of %s, but not the next one', (period, now, start) => {
  const cutOff = dayjs(start);
  const next = cutOff.add(1, 'ms');
  const points = toPricePoints([pointAt(next), pointAt(cutOff), { date_time: '', buy_pretax: 1 }]);
  expect(filterPricesByPeriod(points, period, dayjs(now))).toEqual([
    { time: next.valueOf(), value: 100 },
  ]);
});

// Of 92 points, 26 remain: the 20 earlier daily ones, the last of each of the four UTC days that
// the 72 hours touch, and the two extremes, which are not the last of their day.
test("hourly prices don't crowd out the daily ones, and the extremes stay", () => {
  const now = dayjs('2027-03-31T18:30:00Z');
  const lastDays = Array.from({ length: 72 }, (_, hour) => pointAt(now.subtract(hour, 'hour')));
  const low = pointAt(now.subtract(30, 'hour'), 90);
  const high = pointAt(now.subtract(50, 'hour'), 110);
  lastDays.splice(30, 1, low);
  lastDays.splice(50, 1, high);
  const earlier = Array.from({ length: 20 }, (_, day) => pointAt(now.subtract(day + 4, 'day')));

  const points = toPricePoints([...lastDays, ...earlier]);
  const shown = filterPricesByPeriod(points, '1M', now);
  expect(shown.length).toBeLessThan(28);
  expect(shown).toEqual(expect.arrayContaining(toPricePoints([low, high])));
  expect([shown[0], shown.at(-1)]).toEqual([points[0], points.at(-1)]);
});

// Only the ends count: 80 to 90 is 12.5%, whatever the peak between them. A first price of 0 gives
// 0 instead of a division by zero. The 300 days pass for a year, whose 80% is about 292 days, but
// not for three.
test.each([
  [[], '1Y', 0],
  [[100], '1Y', 0],
  [[80, 500, 90], '1Y', 12.5],
  [[100, 96.8], '1Y', -3.2],
  [[0, 50], '1Y', 0],
  [[80, 90], '3Y', undefined],
] as const)(
  'prices of %j in the last 300 days are a change of %s by %s%%',
  (values, period, change) => {
    const now = dayjs();
    const points = values.map((value, index) => ({
      value,
      time: now.subtract(300 - index, 'day').valueOf(),
    }));
    const result = changeOver(points, period, now);
    if (change === undefined) expect(result).toBeUndefined();
    else expect(result).toBeCloseTo(change);
  },
);
