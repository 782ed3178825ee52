import type { UserStateName } from '@/constants/userStates';
import { crashlytics } from '@/platform/sdk/crashlytics';
import type { Entry } from '../journal/entries';
import {
  assetState,
  findFailedBesideOlder,
  isLongAgo,
  type ListedOrder,
  mergeOrders,
  noteListed,
  shownStatus,
} from './assetOrders';
import type { Fact, Payment } from './payment';

const NOW = new Date(2026, 5, 20, 12).getTime();
const HOUR_MS = 60 * 60_000;

const FACTS = {
  opened: { type: 'opened' },
  closed: { type: 'closed', how: 'byUser', isReported: true },
  unreported: { type: 'closed', how: 'byUser' },
  'cut off': { type: 'closed', how: 'unclear' },
  denied: { type: 'denied' },
  paid: {
    type: 'paid',
    receipt: { razorpay_payment_id: 'p', razorpay_order_id: 'o', razorpay_signature: 's' },
  },
  chosen: { type: 'transferChosen' },
  transfer: { type: 'transferAwaited' },
  received: { type: 'received' },
} satisfies Record<string, Fact>;

type Own = Payment & Entry & { orderId: string };

/** Of the order "O1", a minute ago. */
const own = (names = ''): Own => ({
  ...{ id: 'own', startedAt: NOW, name: 'A', stage: 'payable', orderId: 'O1' },
  facts: names
    .split(', ')
    .filter(Boolean)
    .map((name) => ({ ...FACTS[name as keyof typeof FACTS], at: NOW - 60_000 })),
});

const listed = (orderId: string, status: string, hours = 0, more = {}): ListedOrder => ({
  ...{ orderId, status, orderedAt: new Date(NOW - hours * HOUR_MS).toISOString(), ...more },
});

const merge = (records: Own[], state: UserStateName | '', orders?: ListedOrder[]) =>
  mergeOrders(records, { state, orders }, ({ orderId }) => orderId, NOW);

test.each([
  ['', 'Order initiated', 'unpaid'],
  ['', 'Order cancelled', 'failed'],
  ['', 'Payment received', 'paid'],
  ['opened', 'Payment failed', 'atCheckout'],
  ['opened, cut off', 'Payment failed', 'uncertain'],
  ['opened, cut off, denied', 'Payment failed', 'failed'],
  ['opened, closed', 'Order initiated', 'failed'],
  ['opened, closed', 'Payment received', 'paid'],
  ['opened, unreported', 'Order initiated', 'unpaid'],
  ['opened, paid', 'Payment failed', 'unconfirmed'],
  ['opened, paid', 'Order rejected', 'rejected'],
  ['received', 'Payment failed', 'paid'],
  ['received', 'Refunded', 'rejected'],
  ['chosen', 'Order initiated', 'switching'],
  ['transfer', 'Order initiated', 'transfer'],
  ['transfer', 'Order cancelled', 'failed'],
  // That is about the checkout.
  ['opened, closed, transfer', 'Payment failed', 'transfer'],
])('an order with the facts "%s", listed as "%s", is %s', (facts, status, standing) => {
  const { orders } = merge([own(facts)], 'ORDER_ATTEMPT', [listed('O1', status)]);
  expect(orders.map((order) => order.standing)).toEqual([standing]);
});

const LEFT = listed('O2', 'Order initiated');

test('a closed checkout that its host never lists stays known beside a newer order', () => {
  const newer = listed('O2', 'Order initiated', -1);
  const { orders } = merge([own('opened, closed')], 'ORDER_ATTEMPT', [newer]);
  expect(orders.map(({ standing }) => standing)).toEqual(['failed', 'unpaid']);
});

test.each([
  // This phone's order alone, as the host lists it or before it does.
  ['a signed order', own(), 'ORDER_ATTEMPT', [LEFT], 'ORDER_ATTEMPT'],
  ['a closed checkout', own('opened, closed'), 'USER_ONBOARDED', [], 'ORDER_ATTEMPT'],
  [
    'one that its host never lists, and a newer paid one',
    own('opened, closed'),
    'ORDER_PENDING',
    [listed('O2', 'Payment received', -1)],
    'ORDER_PENDING',
  ],
  [
    'one beside what may be newer, without a list',
    own('opened, closed'),
    'ORDER_PENDING',
    undefined,
    'ORDER_PENDING',
  ],
  ['an open one', own('opened'), 'ORDER_ATTEMPT', [], ''],
  ['one that was cut off', own('opened, cut off'), 'ORDER_ATTEMPT', [], ''],
  ['a transfer', own('transfer'), 'ORDER_PENDING', [], 'ORDER_PENDING'],
  ['one that its host calls unpaid', own('transfer'), 'ORDER_ATTEMPT', [LEFT], ''],
  ['a payment that is late', own('received'), 'ORDER_ATTEMPT', [LEFT], 'ORDER_PENDING'],
  [
    'a cancelled transfer',
    own('transfer'),
    'ORDER_ATTEMPT',
    [listed('O1', 'Order cancelled')],
    'ORDER_ATTEMPT',
  ],

  // The host's orders alone.
  ['no orders', undefined, 'USER_ONBOARDED', [], 'USER_ONBOARDED'],
  ['an outdated list', undefined, 'ORDER_ATTEMPT', undefined, ''],
  ['a KYC under review', undefined, 'PENDING', undefined, 'PENDING'],
  ['one that was left', undefined, 'ORDER_ATTEMPT', [LEFT], 'ORDER_ATTEMPT'],
  [
    'one that was left after a paid one',
    undefined,
    'ORDER_ATTEMPT',
    [LEFT, listed('O3', 'Order processed', 2)],
    'ORDER_APPROVED',
  ],
  [
    'one that was left long after that',
    undefined,
    'ORDER_ATTEMPT',
    [LEFT, listed('O3', 'Order processed', 700)],
    'ORDER_ATTEMPT',
  ],
  [
    'one that was cancelled after a paid one',
    undefined,
    'ORDER_ATTEMPT',
    [listed('O2', 'Order cancelled'), listed('O3', 'Order processed', 2)],
    'ORDER_APPROVED',
  ],
  [
    'a closed checkout after a paid one',
    own('opened, closed'),
    'ORDER_ATTEMPT',
    [listed('O1', 'Payment failed'), listed('O3', 'Order processed', 2)],
    'ORDER_APPROVED', // the page tells of both
  ],
  [
    'one that its host has yet to list, long after a paid one',
    own('opened, closed'),
    'ORDER_APPROVED',
    [listed('O3', 'Order processed', 700)],
    'ORDER_ATTEMPT',
  ],
  [
    'a transfer on another phone',
    undefined,
    'ORDER_PENDING',
    [listed('O2', 'Order initiated', 1, { isByTransfer: true })],
    'ORDER_PENDING',
  ],
] as const)('after %s the page says so', (_, record, state, orders, shown) => {
  expect(assetState(merge(record ? [record] : [], state, orders && [...orders]))).toBe(shown);
});

test('nothing is called placed beside the notice of a newer order that has failed', () => {
  const failed = { ...own('opened, closed'), orderId: 'O2' };
  const orders = [listed('O2', 'Payment failed'), listed('O1', 'Order initiated', 1)];
  expect(assetState(merge([own('transfer'), failed], 'ORDER_PENDING', orders))).toBe('');
});

test.each([
  [['Payment failed', 'Order processed'], 'O1'],
  [['Payment failed', 'Order cancelled'], undefined],
  [['Payment received', 'Payment failed'], undefined],
])('of orders called %j, the one that has failed beside a paid one is %s', (statuses, failedId) => {
  const orders = statuses.map((status, index) => listed(`O${index + 1}`, status, index));
  const known = merge([own('opened, closed')], 'ORDER_ATTEMPT', orders);
  expect(findFailedBesideOlder(known)?.listed?.orderId).toBe(failedId);
});

test('an order whose end is being told has no notice beside a paid one, which would go with the message', () => {
  const orders = [listed('O1', 'Payment failed'), listed('O2', 'Order processed', 1)];
  const ended = { ...own('opened, closed'), stage: 'ended' };
  expect(findFailedBesideOlder(merge([ended], 'ORDER_ATTEMPT', orders))).toBeUndefined();
});

test.each([
  ['neither knows it', 'ORDER_ATTEMPT', [listed('O1', 'Order initiated')], false],
  ['the list is quicker', 'ORDER_ATTEMPT', [listed('O1', 'Payment received')], false],
  ['the state is quicker', 'ORDER_PENDING', [listed('O1', 'Order initiated')], false],
  ['both show it', 'ORDER_PENDING', [listed('O1', 'Payment received')], true],
  ['a word is new', 'ORDER_REJECTED', [listed('O1', 'Refund initiated')], true],
  ['the state is newer', 'ORDER_ATTEMPT', [LEFT, listed('O1', 'Payment received')], true],
] as const)(
  'the record of a paid order goes if the host shows it: %s',
  async (_, state, orders, isOver) => {
    const receive = jest.fn();
    await noteListed({ receive }, merge([own('received')], state, [...orders]));
    const shown = receive.mock.calls.filter(([, { type }]) => type === 'shown');
    expect(shown).toHaveLength(isOver ? 1 : 0);
  },
);

test('nobody is told to order again because one that they had left is cancelled', async () => {
  const receive = jest.fn();
  const orders = [listed('O2', 'Payment received'), listed('O1', 'Order cancelled', 1)];
  await noteListed({ receive }, merge([own()], 'ORDER_PENDING', orders));
  expect(receive).not.toHaveBeenCalled();
});

test.each([
  ['Order initiated', 'received', 'Payment received'],
  ['Refund initiated', 'received', 'Refund initiated'],
  ['Order initiated', 'opened, closed', 'Payment failed'],
  ['Payment failed', 'opened, closed', 'Payment failed'],
  ['Payment failed', 'opened, cut off', 'Order initiated'],
  ['Order cancelled', 'transfer', 'Order cancelled'],
])('the status "%s" of an order with the facts "%s" is shown as "%s"', (status, facts, shown) => {
  expect(shownStatus(own(facts), status, NOW)).toBe(shown);
});

test.each([
  ['three weeks ago', [listed('O1', 'Order processed', 21 * 24)], true],
  ['last week', [listed('O1', 'Order processed', 7 * 24)], false],
  ['today, after an old one', [listed('O2', 'Payment received'), listed('O1', '', 21 * 24)], false],
  ['at an unknown time', [listed('O1', 'Order processed', 0, { orderedAt: undefined })], false],
])('an order that was placed %s', (_, orders, isOld) => {
  expect(isLongAgo(merge([], 'ORDER_APPROVED', orders), NOW)).toBe(isOld);
});

test("the status of a bid isn't reported as an unknown word for a payment", () => {
  const recordError = jest.spyOn(crashlytics, 'recordError');
  expect(shownStatus(undefined, 'Bid pending')).toBe('Bid pending');
  expect(recordError).not.toHaveBeenCalled();
});
