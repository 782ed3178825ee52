/*
 * Checks the texts of a table row, one offer entry at a time.
 */
import { tenureRows } from './tenureRows';

// In the last case a rate of 0 reads as missing, and the senior bonus is not shown on its own.
test.each([
  [{ tenure: 12, returns: 7.5, seniorCitizenBenefits: 0.5 }, ['12 Months', '7.50%', '8.00%']],
  [{ tenure: 60, returns: 8.25 }, ['60 Months', '8.25%', '8.25%']],
  [{ returns: 7 }, ['--', '7.00%', '7.00%']],
  [{ tenure: 6, returns: 0, seniorCitizenBenefits: 0.5 }, ['6 Months', '--', '--']],
])('%j reads %j', (row, [tenure, regular, senior]) => {
  expect(tenureRows({ returnsAndTenure: [row] })).toEqual([{ tenure, regular, senior }]);
});
