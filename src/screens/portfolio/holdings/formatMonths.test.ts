import { formatMonths } from './formatMonths';

test.each([
  ['24m', '24 months'],
  ['12 months', '12 months'],
  ['18', '18 months'],
  ['', '--'],
  [undefined, '--'],
])('the tenure %j reads %s', (tenure, expected) => {
  expect(formatMonths(tenure)).toBe(expected);
});
