/*
 * Checks the best deposit rate with and without the senior bonus: 8.1 + 0.5 gives "8.60" for
 * seniors, and no tenures give "--".
 */
import { bestRate } from './deposit';

const TENURES = [
  { tenure: 12, returns: 7.5, womenBenefits: 0.25, seniorCitizenBenefits: 0.5 },
  { tenure: 24, returns: 8.1, seniorCitizenBenefits: 0.5 },
];

test.each([
  [TENURES, true, '8.60'],
  [TENURES, false, '8.10'],
  [[], true, '--'],
  [undefined, true, '--'],
])('the best of %j (senior: %s) is %s', (returnsAndTenure, isSenior, rate) => {
  expect(bestRate({ returnsAndTenure }, { isSenior })).toBe(rate);
});
