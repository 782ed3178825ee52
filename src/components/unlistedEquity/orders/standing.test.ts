import type { UnlistedTransaction } from '@/api/unlistedRecords';
import type { ShareOrder } from './shareOrder';
import { findAccount, isCancellable, shareState } from './standing';

const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;
const ago = (ms: number) => new Date(Date.now() - ms).toISOString();

const account = { ifsc: 'SAHB0000777' };
const own = (stage: ShareOrder['stage'], more: Partial<ShareOrder> = {}) => ({
  ...{ id: stage, startedAt: 0, isin: 'I1', units: 10, name: 'A', earlierOrderIds: [] },
  ...{ stage, orderId: 'O1', ...more },
});
const listed = (more: UnlistedTransaction = {}) => ({ orderId: 'O1', status: 'created', ...more });

const denied = (minutes: number) =>
  own('uncertain', { isDenied: true, checkoutAt: Date.now() - minutes * MINUTE_MS });

test.each([
  ['unpaid', listed(), [], true],
  ['by transfer, on another phone', listed({ paymentType: 'neft' }), [], false],
  ['of four days ago', listed({ paymentType: 'neft', createdAt: ago(4 * DAY_MS) }), [], true],
  ['by transfer, unconfirmed', listed(), [own('switching')], false],
  ['at the checkout', listed({ paymentType: 'neft' }), [own('paying', { account })], false],
  ['called unpaid at once', listed(), [denied(1)], false],
  ['called unpaid long ago', listed(), [denied(16)], true],
])('an order %s can be cancelled: %4$s', (_, order, records, canBeCancelled) => {
  expect(isCancellable(order, records)).toBe(canBeCancelled);
});

test.each([
  ['awaits the transfer', listed({ paymentType: 'upi' }), own('transfer', { account }), true],
  ['is paid', listed({ status: 'Payment Received' }), own('transfer', { account }), false],
  ['may be paid online', listed({ paymentType: 'neft' }), own('uncertain', { account }), false],
  ['is paid online', listed({ paymentType: 'neft' }), own('paid', { account }), false],
])('the account is shown while an order %s: %4$s', (_, order, record, isShown) => {
  expect(findAccount(order, [record])).toBe(isShown ? account : undefined);
});

const attempt = { state: 'ORDER_ATTEMPT', isOutdated: false, orders: [] } as const;
const receipt = { razorpay_payment_id: 'p', razorpay_order_id: 'o', razorpay_signature: 's' };

const unpaid = listed({ orderId: 'O2', createdAt: ago(0) });
const paid = (days: number) => listed({ status: 'Order Processed', createdAt: ago(days * DAY_MS) });

test.each([
  ['an unpaid order', attempt, [], 'ORDER_ATTEMPT'],
  ['one that may have been paid since', { ...attempt, isOutdated: true }, [], ''],
  ['one after a paid one', { ...attempt, orders: [unpaid, paid(0.5)] }, [], 'ORDER_APPROVED'],
  ['one long after that', { ...attempt, orders: [unpaid, paid(2)] }, [], 'ORDER_ATTEMPT'],
  ['a transfer', attempt, [own('transfer', { account })], 'ORDER_PENDING'],
  [
    'a transfer that has arrived',
    { ...attempt, orders: [listed({ status: 'Order Settled' })] },
    [own('transfer', { account })],
    'ORDER_ATTEMPT',
  ],
  ['an unconfirmed payment', attempt, [own('paid', { receipt })], ''],
  ['an uncertain payment', attempt, [own('uncertain')], ''],
  ['another state', { ...attempt, state: 'DOC_ERROR' }, [own('paid', { receipt })], 'DOC_ERROR'],
] as const)('the state after %s is "%4$s"', (_, host, records, state) => {
  expect(shareState(records, host)).toBe(state);
});
