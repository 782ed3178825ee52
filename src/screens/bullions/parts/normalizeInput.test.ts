import { normalizeInput } from './normalizeInput';

test.each([
  ['', 2, ''],
  ['007', 2, '7'],
  ['000', 2, '0'],
  ['.5', 2, '0.5'],
  ['12.', 2, '12.'],
  ['1.239', 2, '1.23'],
  ['0.123456', 5, '0.12345'],
  ['0012.3456', 5, '12.3456'],
  ['1.2.3', 2, '1.23'],
  ['1.234.5', 2, '1.2345'],
  ['12,5', 2, '125'],
  ['abc', 2, '0'],
  ['१२.५', 2, '12.5'],
])('"%s" with %i decimals becomes "%s"', (typed, decimals, expected) => {
  expect(normalizeInput(typed, decimals)).toBe(expected);
});
