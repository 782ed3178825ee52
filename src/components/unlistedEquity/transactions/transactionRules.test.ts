/*
 * Checks the colour of a transaction's status, including a missing one and one that has no rule.
 */
import { Color } from '@/theme/tokens';
import { getTransactionStatusColor } from './transactionRules';

const { success, warning, error } = Color.Text.validation;

// "ORDER CREATED" and "created" are different statuses with different colours, and "Refund
// Processed" stands for the texts that fall to the default.
test.each([
  [undefined, 'gray'],
  ['', 'gray'],
  ['Order Settled', success.LIGHT],
  ['ORDER CREATED', warning.LIGHT],
  ['created', '#F15D2A'],
  ['Refund Processed', error.LIGHT],
])('the status %p is shown in %s', (status, color) => {
  expect(getTransactionStatusColor(status)).toBe(color);
});
