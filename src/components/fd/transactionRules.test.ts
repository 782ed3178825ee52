/*
 * Checks the wording of tenures and the label and colour of statuses, including missing input.
 */
import { Color } from '@/theme/tokens';
import { describeStatus, formatTenure } from './transactionRules';

// Counts may be strings. In "1 Years  15 Days" the empty months part leaves two blanks, and the
// unit stays plural for 1.
test.each([
  [{ years: 2, months: 6, days: 0 }, '2 Years 6 Months'],
  [{ years: '1', months: '0', days: '15' }, '1 Years  15 Days'],
  [{ days: 45 }, '45 Days'],
  [undefined, ''],
])('the tenure %j reads "%s"', (tenure, text) => {
  expect(formatTenure(tenure)).toBe(text);
});

// Statuses arrive in mixed case; one without its own colour, such as `in_progress`, falls back to
// the neutral one.
test.each([
  ['SUCCESS', 'Success', Color.Text.validation.success],
  ['pending', 'Pending', Color.Text.validation.warning],
  ['cancelled', 'Cancelled', Color.Text.validation.error],
  ['in_progress', 'In Progress', Color.Text.mid],
  [undefined, '', Color.Text.mid],
])('the status %s reads "%s"', (status, label, color) => {
  expect(describeStatus(status)).toEqual({ label, color });
});
