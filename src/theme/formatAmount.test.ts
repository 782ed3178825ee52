/*
 * Tests the text and colour given for gains, losses, zero and input that is not a number.
 */
import { formatAmount } from './formatAmount';
import { Color } from './tokens';

const { success, error } = Color.Text.validation;

// Undefined and "soon" count as 0, and 0 gets no sign even when one is requested.
test.each([
  [1500.5, false, '₹1,500.5', success],
  [1500, true, '+ ₹1,500', success],
  [-234567.891, true, '- ₹2,34,567.89', error],
  [-234567.891, false, '₹2,34,567.89', error],
  ['250.50', true, '+ ₹250.5', success],
  [0, true, '₹0', Color.Text.default],
  [undefined, true, '₹0', Color.Text.default],
  ['soon', false, '₹0', Color.Text.default],
])('%s with sign %s shows %s', (amount, showSign, value, color) => {
  expect(formatAmount(amount, showSign)).toEqual({ value, color });
});
