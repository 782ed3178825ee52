/*
 * Runs estimate over a table of market scenarios and compares the ending level, the return in
 * percent and the maturity value in one assertion.
 */
import { estimate } from './estimate';

const ACCELERATOR = { multiplier: 1.5, minReturns: 0, maxReturns: 33 };
const BALANCED = { multiplier: 1, minReturns: 14, maxReturns: 30 };

// In the rounding row, 15025 × 46 / 100 is 6911.5, which becomes 6912. In the row with a floor
// alone, the multiplier defaults to 0, so the unbounded return is 0 and the floor of 14 applies.
test.each([
  ['between the bounds', ACCELERATOR, 22154.85, 20, 100_000, [26586, 30, 130_000]],
  ['not rounded', ACCELERATOR, 20000, 13, 100_000, [22600, 19.5, 119_500]],
  ['above the cap', ACCELERATOR, 22154.85, 30, 200_000, [28801, 33, 266_000]],
  ['a fall loses nothing', ACCELERATOR, 19253.8, -70, 100_000, [5776, 0, 100_000]],
  ['below the floor', BALANCED, 19253.8, 5, 50_000_000, [20216, 14, 57_000_000]],
  ['a level of exactly a half rounds up', BALANCED, 15025, -54, 100_000, [6912, 14, 114_000]],
  ['a floor without a cap', { minReturns: 14 }, 20000, 20, 100_000, [24000, 14, 114_000]],
  ['no terms', undefined, 19253.8, 20, 100_000, [23105, 0, 100_000]],
])('%s', (_, terms, initialLevel, niftyReturn, amount, expected) => {
  const result = estimate({ initialLevel, niftyReturn, amount }, terms);
  expect([result.endingLevel, result.maturityReturn, result.maturityValue]).toEqual(expected);
});
