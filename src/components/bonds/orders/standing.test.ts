import type { Entry } from '@/services/journal/entries';
import type { Fact } from '@/services/payments/payment';
import type { BondOrder } from './bondOrder';
import { findOpenOrders, knownOrders } from './standing';

const NOON = new Date(2026, 5, 20, 12).getTime();
const HOUR_MS = 60 * 60 * 1000;

const own = (...facts: Fact[]): BondOrder & Entry => ({
  ...{ id: 'own', startedAt: NOON, product: 'a', name: 'A', stage: 'payable' },
  order: { orderId: 'O1' },
  facts: facts.map((fact) => ({ ...fact, at: NOON })),
});
const listed = (orderId: string, status: string) => ({
  ...{ orderId, status, product: 'a', timeStamp: new Date(NOON).toISOString() },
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
  ['one whose list could not be loaded', own(), undefined, 0, undefined],
  ['a checkout that is open', own(OPENED), INITIATED, 0, undefined],
  ['one that does not answer', own(OPENED, { type: 'slow' }), INITIATED, 0, 'uncertain'],
  ['one that was cut off', own(OPENED, CUT_OFF), INITIATED, 0, 'uncertain'],
  ['one that is denied', own(OPENED, CUT_OFF, { type: 'denied' }), INITIATED, 0, 'payable'],
  ['one that was closed', own(OPENED, CLOSED), INITIATED, 0, 'payable'],
  ['one that has failed', own(OPENED, FAILED), INITIATED, 0, undefined],
  ['a transfer', own(TRANSFER), INITIATED, 0, 'transfer'],
  ['a transfer that was cancelled', own(TRANSFER), [listed('O1', 'Order cancelled')], 0, undefined],
  ['a transfer that has arrived', own(TRANSFER, RECEIVED), INITIATED, 0, undefined],
])('%s is open as %5$s', (_, record, orders, hours, standing) => {
  const now = NOON + hours * HOUR_MS;
  const open = findOpenOrders(knownOrders([record], { state: '', orders }, now));
  expect(open.map((order) => order.standing)).toEqual(standing ? [standing] : []);
});

test('on another phone, an order that was placed without a payment awaits a transfer', () => {
  const open = findOpenOrders(knownOrders([], { state: 'ORDER_PENDING', orders: INITIATED }));
  expect(open.map((order) => order.standing)).toEqual(['transfer']);
});

test.each([
  ['Payment received', []],
  ['Processing', []],
  ['ON_HOLD', []],
  ['Order processed', ['transfer']],
  ['Order rejected', ['transfer']],
])(
  'the last order on another phone, after one that is "%s", is open as %j',
  (status, standings) => {
    const orders = [...INITIATED, listed('O2', status)];
    const open = findOpenOrders(knownOrders([], { state: 'ORDER_PENDING', orders }));
    expect(open.map((order) => order.standing)).toEqual(standings);
  },
);
