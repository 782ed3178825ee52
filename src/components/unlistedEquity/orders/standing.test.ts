import type { UnlistedTransaction } from '@/api/unlistedRecords';
import type { Fact } from '@/services/payments/payment';
import { findAccount, isCancellable, shownOrder } from './standing';

const NOW = new Date(2026, 5, 20, 12).getTime();
const MINUTE_MS = 60_000;
const DAY_MS = 24 * 60 * MINUTE_MS;
const ago = (ms: number) => new Date(NOW - ms).toISOString();

const account = { ifsc: 'SAHB0000777' };
const receipt = { razorpay_payment_id: 'p', razorpay_order_id: 'o', razorpay_signature: 's' };

const FACTS = {
  chosen: { type: 'transferChosen' },
  transfer: { type: 'transferAwaited', account },
  opened: { type: 'opened' },
  closed: { type: 'closed', how: 'byUser' },
  unclear: { type: 'closed', how: 'unclear' },
  denied: { type: 'denied' },
  paid: { type: 'paid', receipt },
  received: { type: 'received' },
} satisfies Record<string, Fact>;

/** An order of which all this became known so long ago. */
const own = (names: (keyof typeof FACTS)[], minutes = 1) => ({
  ...{ id: 'A', startedAt: NOW, isin: 'I1', units: 10, name: 'A', earlierOrderIds: [] },
  ...{ stage: 'payable' as const, orderId: 'O1' },
  facts: names.map((name) => ({ ...FACTS[name], at: NOW - minutes * MINUTE_MS })),
});
const listed = (more: UnlistedTransaction = {}) => ({ orderId: 'O1', status: 'created', ...more });

test.each([
  ['unpaid', listed(), [], true],
  ['by transfer, on another phone', listed({ paymentType: 'neft' }), [], false],
  ['of four days ago', listed({ paymentType: 'neft', createdAt: ago(4 * DAY_MS) }), [], true],
  ['by transfer, unconfirmed', listed(), [own(['chosen'])], false],
  ['at the checkout', listed(), [own(['opened'])], false],
  ['whose checkout was just closed', listed(), [own(['opened', 'closed'])], false],
  ['whose checkout was closed long ago', listed(), [own(['opened', 'closed'], 16)], true],
  ['called unpaid at once', listed(), [own(['opened', 'unclear', 'denied'])], false],
  ['called unpaid long ago', listed(), [own(['opened', 'unclear', 'denied'], 16)], true],
  [
    'whose payment is held by the bank',
    listed({ status: 'Processing' }),
    [own(['opened', 'closed'], 16)],
    false,
  ],
  [
    'that was paid late',
    listed({ status: 'Payment Received' }),
    [own(['opened', 'closed'], 16)],
    false,
  ],
  ['that was paid late, another phone', listed({ status: 'Payment Received' }), [], false],
  ['that is paid, and listed as pending', listed(), [own(['opened', 'received'])], false],
])('an order %s can be cancelled: %4$s', (_, order, records, canBeCancelled) => {
  expect(isCancellable(order, records, NOW)).toBe(canBeCancelled);
});

test.each([
  ['awaits the transfer', listed({ paymentType: 'upi' }), own(['chosen', 'transfer']), true],
  ['is paid', listed({ status: 'Payment Received' }), own(['chosen', 'transfer']), false],
  ['may be paid online', listed(), own(['chosen', 'transfer', 'opened', 'unclear']), false],
  ['is paid online', listed(), own(['chosen', 'transfer', 'opened', 'paid']), false],
])('the account is shown while an order %s: %4$s', (_, order, record, isAwaited) => {
  expect(findAccount(order, [record])).toBe(isAwaited ? account : undefined);
});

const timeline = { paymentReceived: { status: 'inProgress' } };

test.each([
  ['created', own(['opened']), 'created'],
  ['created', own(['received']), 'Payment Received'],
  ['Order Settled', own(['received']), 'Order Settled'],
  ['Order Failed', own(['opened', 'closed']), 'Order Failed'],
  ['Order Failed', own(['opened', 'unclear']), 'Order Initiated'],
])(
  'the card of an order that is listed as "%s" says what is known beyond that',
  (status, record, shown) => {
    const order = listed({ status, timeline });
    expect(shownOrder(order, [record], NOW)).toEqual({
      ...order,
      status: shown,
      timeline: shown === status ? timeline : undefined,
    });
  },
);
