import { fewerUnits, moreUnits, typedUnits, unitsError } from './units';

const LIMITS = { minUnits: 10, maxUnits: 100, stepSize: 5 };

test.each([
  ['', undefined],
  ['-', undefined],
  ['0', 10],
  ['abc', 10],
  ['1a2', 12],
  ['007', 7],
  ['5000', 5000],
])('typing "%s" gives %s units', (text, units) => {
  expect(typedUnits(text, LIMITS)).toBe(units);
});

test.each([
  [undefined, undefined, 5, 'Minimum number of units should be 10'],
  [10, undefined, 15, undefined],
  [12, 10, 17, undefined],
  [98, 93, 103, undefined],
  [100, 95, undefined, undefined],
  [103, 98, undefined, 'Maximum number of units should be 100'],
])('from %s units, minus gives %s and plus %s', (units, fewer, more, error) => {
  expect(fewerUnits(units, LIMITS)).toBe(fewer);
  expect(moreUnits(units, LIMITS)).toBe(more);
  expect(unitsError(units, LIMITS)).toBe(error);
});
