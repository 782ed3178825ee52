/*
 * Checks which orders count as being processed, and how share orders are cleared of baskets and
 * given logos.
 */
import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { isProcessing, singleShareOrders } from './shareOrders';

const success = { status: 'success' };
const inProgress = { status: 'inProgress' };
/**
 * Meets every condition of isProcessing. The cases below spoil one part each: the status, the last
 * step, or the whole timeline.
 */
const PROCESSING: UnlistedTransaction = {
  status: 'Payment Received',
  timeline: { orderCreated: success, paymentReceived: success, orderProcessed: inProgress },
};

test.each<[string, UnlistedTransaction, boolean]>([
  ['paid', PROCESSING, true],
  ['processed', { ...PROCESSING, status: 'Order Processed' }, false],
  [
    'rejected after the payment',
    { ...PROCESSING, timeline: { ...PROCESSING.timeline, orderProcessed: { status: 'failed' } } },
    false,
  ],
  ['without steps', { status: 'Payment Received' }, false],
])('whether an order is processing: %s', (_, order, expected) => {
  expect(isProcessing(order)).toBe(expected);
});

test('baskets are left out, and the other orders get the logos of listed shares', () => {
  // The order without an ISIN is no basket and has to stay. B is listed but has no logo, so it
  // comes back as it was.
  const orders = [{ ISIN: 'A' }, { ISIN: 'BASKETISIN1' }, { ISIN: 'B' }, {}];
  const shares = [{ ISIN: 'A', company: { logoUrl: 'a.png' } }, { ISIN: 'B' }];
  expect(singleShareOrders(orders, shares)).toEqual([
    { ISIN: 'A', logoUrl: 'a.png' },
    { ISIN: 'B' },
    {},
  ]);
});
