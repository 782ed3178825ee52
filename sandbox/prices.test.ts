/*
 * Checks that a price history is anchored at today's price and computed backwards, so its length
 * only decides how far back it reaches.
 */
import { priceHistory } from './prices';

test('a history ends today at the given price, and a short one is the tail of a long one', () => {
  const trend = { last: 1250, yearly: 0.2, daily: 0.01 };
  const long = priceHistory('TIDE', { ...trend, days: 1095 });
  expect(long.at(-1)?.price).toBe(1250);
  expect(long.slice(-30)).toEqual(priceHistory('TIDE', { ...trend, days: 30 }));
  const first = long[0]?.price ?? 0;
  expect(first).toBeGreaterThan(400);
  expect(first).toBeLessThan(1250);
});
