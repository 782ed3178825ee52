import { Color } from '@/theme/tokens';
import { shareTransfers } from './shareTransfers';
import { getTransactionStatusColor, isTransferAwaited } from './transactionRules';

const { success, warning, error } = Color.Text.validation;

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

const daysAgo = (days: number) => new Date(Date.now() - days * 86_400_000).toISOString();

test.each([
  [true, { paymentType: 'neft', status: 'Order Created', createdAt: daysAgo(2) }],
  [true, { paymentType: 'neft' }], // the list of pending orders may leave out the rest
  [false, { paymentType: 'neft', status: 'Order Created', createdAt: daysAgo(4) }],
  [false, { paymentType: 'neft', status: 'Payment Received' }],
  [false, { paymentType: 'neft', status: 'Order Failed' }],
  [false, { paymentType: 'upi', status: 'Order Created' }],
  [true, { orderId: 'switched', paymentType: 'upi', status: 'Order Created' }],
])('a transfer is awaited: %s for %j', async (isAwaited, order) => {
  await shareTransfers.add({ orderId: 'switched', account: {} });
  expect(isTransferAwaited(order)).toBe(isAwaited);
});
