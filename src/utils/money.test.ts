import { formatNumber } from './money';

test.each([
  [12345678.456, undefined, '1,23,45,678.46'],
  ['1500.50', undefined, '1,500.5'],
  [0.123456, 5, '0.12346'],
  [-0.001, undefined, '0'],
  [0, undefined, '0'],
  [null, undefined, '--'],
  ['', undefined, '--'],
  ['NA', undefined, '--'],
  [Number.NaN, undefined, '--'],
])('%s with %s decimals reads %s', (value, decimals, text) => {
  expect(formatNumber(value, decimals)).toBe(text);
});
