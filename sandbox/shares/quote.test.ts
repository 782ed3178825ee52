/*
 * Checks unit prices, basket totals and the splitting of a discount, using the real sample
 * securities.
 */
import { growthBasket } from './baskets';
import { kelvara } from './companies/kelvara';
import { divide, newOrder } from './newOrder';
import { quote } from './quote';
import { historyOf } from './securities';

// 49 and 50 lie on either side of a ladder step.
test.each([
  [10, 1180],
  [49, 1180],
  [50, 1156],
  [200, 1139],
])('%i units of a share cost %i each', (units, unitPrice) => {
  expect(quote(kelvara, units, false)).toMatchObject({ unitPrice, amount: units * unitPrice });
});

test('a basket costs what its shares cost, today and in its history', () => {
  const { amount, distribution = [] } = quote(growthBasket, 3, false);
  expect(distribution.reduce((sum, member) => sum + member.amount, 0)).toBe(amount);
  expect((historyOf(growthBasket).at(-1)?.price ?? 0) * 3).toBe(amount);
});

test('the discount on a basket is divided to the paisa', () => {
  const { amount, constituents = [] } = newOrder(growthBasket, 1, { isFirst: true });
  expect(amount).toBeLessThan(quote(growthBasket, 1, false).amount);
  // Adding fractions can leave a tiny floating-point error, hence no exact comparison.
  expect(constituents.reduce((sum, member) => sum + member.amount, 0)).toBeCloseTo(amount, 5);
  // The last part takes the remainder, so the sum stays 100.
  expect(divide(100, [1, 1, 1])).toEqual([33.33, 33.33, 33.34]);
});
