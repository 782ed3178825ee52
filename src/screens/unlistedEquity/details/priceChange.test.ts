import { describePriceChange } from './priceChange';

test.each([
  [{ priceDiff: -4.75, percDiff: -1.2 }, '-4.75 (-1.2%)'],
  [{ priceDiff: 1250.5, percDiff: 12 }, '+1250.5 (12%)'],
  [{ priceDiff: 0 }, '+0 (0%)'],
  [{ percDiff: 3 }, '0 (0%)'],
  [undefined, '0 (0%)'],
])('a change of %j reads "%s"', (change, text) => {
  expect(describePriceChange(change).text).toBe(text);
});
