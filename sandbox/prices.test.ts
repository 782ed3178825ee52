import { priceHistory } from './prices';

test('a history ends today at the given price, and a short one is the end of a long one', () => {
  const course = { last: 1250, yearly: 0.2, daily: 0.01 };
  const long = priceHistory('TIDE', { ...course, days: 1095 });
  expect(long.at(-1)?.price).toBe(1250);
  expect(long.slice(-30)).toEqual(priceHistory('TIDE', { ...course, days: 30 }));
  const first = long[0]?.price ?? 0;
  expect(first).toBeGreaterThan(400);
  expect(first).toBeLessThan(1250);
});
