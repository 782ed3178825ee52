/*
 * Checks both sides of each limit, where `<` and `<=` would give different bands.
 */
import { amountBand } from './amountBand';

test.each([
  [9_999, 'BELOW_MINIMUM'],
  [10_000, 'ONLINE'],
  [500_000, 'ONLINE'],
  [500_001, 'UPI_LIMIT'],
  [1_000_000, 'UPI_LIMIT'],
  [1_000_001, 'AMOUNT_LIMIT'],
])('a total of %d is %s', (total, band) => {
  expect(amountBand(total)).toBe(band);
});
