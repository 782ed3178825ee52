import { decimalNumber, upperAlphanumeric } from './masks';

test.each([
  ['', 2, ''],
  ['007', 2, '7'],
  ['.', 2, '0.'],
  ['0.05', 2, '0.05'],
  ['₹1,20,000.509', 2, '120000.50'],
  ['Rs. 500', 2, '500'],
  ['1.2.3', 5, '1.23'],
  ['-1e5', 2, '15'],
  ['100.50', 0, '100'],
])('%j with %i decimals becomes %j', (text, decimals, expected) => {
  expect(decimalNumber(decimals)(text)).toBe(expected);
});

test('a pasted code loses its separators and is upper-cased', () => {
  expect(upperAlphanumeric(' abcpd-1234 ße')).toBe('ABCPD1234E');
});
