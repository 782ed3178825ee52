/*
 * Checks the rounding and tax of quotes at a fixed price.
 */
import { quote } from './quote';

// 500 / 1.03 gives 485.44 and tax of 14.56. A sale of exactly 5,000 is still untaxed.
test.each([
  ['BUY', 'A', 500, { grams: 0.0485, value: 485.44, tax: 14.56, total: 500 }],
  ['BUY', 'W', 1.00004, { grams: 1, value: 10_000, tax: 300, total: 10_300 }],
  ['SELL', 'A', 500, { grams: 0.05, value: 500, tax: 0, total: 500 }],
  ['SELL', 'W', 0.5, { grams: 0.5, value: 5000, tax: 0, total: 5000 }],
  ['SELL', 'W', 1, { grams: 1, value: 10_000, tax: 10, total: 9990 }],
] as const)('%s %s %d at 10,000 a gram', (side, unit, quantity, expected) => {
  expect(quote(side, unit, quantity, 10_000)).toMatchObject(expected);
});
