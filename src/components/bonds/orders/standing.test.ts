import type { Entry } from '@/services/journal/entries';
import type { Fact } from '@/services/payments/payment';
import type { BondOrder } from './bondOrder';
import { assetState, findOpenOrders, isShown, shownStatus } from './standing';

const NOON = new Date(2026, 5, 20, 12).getTime();
const HOUR_MS = 60 * 60 * 1000;

const own = (...facts: Fact[]): BondOrder & Entry => ({
  ...{ id: 'own', startedAt: NOON, product: 'a', name: 'A', stage: 'payable' },
  order: { orderId: 'O1' },
  facts: facts.map((fact) => ({ ...fact, at: NOON })),
});
const listed = (orderId: string, status: string, hour = 0) => ({
  ...{ orderId, status, product: 'a' },
  timeStamp: new Date(NOON - hour * HOUR_MS).toISOString(),
});

const OPENED: Fact = { type: 'opened' };
const CUT_OFF: Fact = { type: 'closed', how: 'unclear' };
const CLOSED: Fact = { type: 'closed', how: 'byUser' };
const FAILED: Fact = { type: 'closed', how: 'failed', isReported: true };
const TRANSFER: Fact = { type: 'transferAwaited' };
const RECEIVED: Fact = { type: 'received' };

const INITIATED = [listed('O1', 'Order initiated')];

test.each([
  ['a signed order', own(), INITIATED, 0, 'payable'],
  ['one that was paid elsewhere', own(), [listed('O1', 'Payment received')], 0, undefined],
  [
    'one before which another was paid elsewhere',
    own(),
    [listed('O2', 'Order processed'), ...INITIATED],
    0,
    undefined,
  ],
  ['one of yesterday', own(), INITIATED, 12, undefined],
  ['a checkout that is open', own(OPENED), INITIATED, 0, undefined],
  ['one that does not answer', own(OPENED, { type: 'slow' }), INITIATED, 0, 'uncertain'],
  ['one that was cut off', own(OPENED, CUT_OFF), INITIATED, 0, 'uncertain'],
  ['one that is denied', own(OPENED, CUT_OFF, { type: 'denied' }), INITIATED, 0, 'payable'],
  ['one that was closed', own(OPENED, CLOSED), INITIATED, 0, 'payable'],
  ['one that has failed', own(OPENED, FAILED), INITIATED, 0, undefined],
  ['a transfer', own(TRANSFER), INITIATED, 0, 'transfer'],
  ['a transfer that has arrived', own(TRANSFER, RECEIVED), INITIATED, 0, undefined],
])('%s is open as %5$s', (_, record, orders, hours, name) => {
  const now = NOON + hours * HOUR_MS;
  const open = findOpenOrders([record], { state: '', orders }, now, now);
  expect(open.map((order) => order.name)).toEqual(name ? [name] : []);
});

test.each([
  ['the newest order is unpaid', [listed('new', 'Order initiated')], 'ORDER_ATTEMPT'],
  [
    'an older one was paid today',
    [listed('new', 'Order initiated'), listed('old', 'Payment received', 2)],
    'ORDER_PENDING',
  ],
  [
    'an older one was paid last month',
    [listed('new', 'Order initiated'), listed('old', 'Order processed', 700)],
    'ORDER_ATTEMPT',
  ],
  [
    'the payment of a newer one has failed',
    [listed('new', 'Payment failed'), listed('old', 'Order processed', 2)],
    'ORDER_ATTEMPT',
  ],
  ['the list is outdated', undefined, ''],
])('when %s, the page says so', (_, orders, state) => {
  expect(assetState([], { state: 'ORDER_ATTEMPT', orders })).toBe(state);
});

test.each([
  ['is paid', own(RECEIVED), 'ORDER_PENDING'],
  ['awaits a transfer', own(TRANSFER), 'ORDER_PENDING'],
  ['can be paid', own(), ''],
  ['is at the checkout', own(OPENED), ''],
  ['was there a moment ago', own(OPENED, FAILED), ''],
])('a host that is late does not call an order "not placed" that %s', (_, record, state) => {
  const host = { state: 'ORDER_ATTEMPT', orders: [listed('O1', 'Payment failed')] } as const;
  const orders = record.facts.length === 0 ? INITIATED : host.orders;
  expect(assetState([record], { ...host, orders }, NOON)).toBe(state);
});

test.each([
  ['ORDER_ATTEMPT', 'Payment received', false],
  ['ORDER_PENDING', 'Order initiated', false],
  ['ORDER_PENDING', 'Payment received', true],
  ['ORDER_REJECTED', 'Order rejected', true],
] as const)('with the state %s, "%s" shows a payment: %s', (state, status, isPaid) => {
  const orders = [listed('O1', status)];
  expect(isShown(own(RECEIVED), { state, orders })).toBe(isPaid);
  const newer = listed('O2', 'Order initiated');
  expect(isShown(own(RECEIVED), { state, orders: [newer, ...orders] })).toBe(
    status !== 'Order initiated',
  );
});

test.each([
  ['Order initiated', own(RECEIVED), 'Payment received'],
  ['Order rejected', own(RECEIVED), 'Order rejected'],
  ['Payment failed', own(OPENED, FAILED), 'Order initiated'],
  ['Payment failed', undefined, 'Payment failed'],
])('the status "%s" is shown with what we know: %3$s', (status, record, shown) => {
  expect(shownStatus(record, listed('O1', status), NOON)).toBe(shown);
});
