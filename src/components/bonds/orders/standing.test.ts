import type { Entry } from '@/services/journal/entries';
import type { Fact } from '@/services/payments/payment';
import type { BondOrder } from './bondOrder';
import { findOpenOrders, knownOrders } from './standing';

const NOON = new Date(2026, 5, 20, 12).getTime();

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
const TRANSFER: Fact = { type: 'transferAwaited' };
const RECEIVED: Fact = { type: 'received' };

const INITIATED = [listed('O1', 'Order initiated')];

test.each([
  ['a signed order', own(), INITIATED, undefined],
  ['a checkout that is open', own(OPENED), INITIATED, undefined],
  ['one that does not answer', own(OPENED, { type: 'slow' }), INITIATED, 'uncertain'],
  ['one that was cut off', own(OPENED, CUT_OFF), INITIATED, 'uncertain'],
  ['one that is denied', own(OPENED, CUT_OFF, { type: 'denied' }), INITIATED, undefined],
  ['one that was closed', own(OPENED, CLOSED), INITIATED, undefined],
  ['a transfer', own(TRANSFER), INITIATED, 'transfer'],
  ['a transfer in a new word', own(TRANSFER), [listed('O1', 'Awaiting funds')], 'transfer'],
  ['a transfer that was cancelled', own(TRANSFER), [listed('O1', 'Order cancelled')], undefined],
  ['a transfer that has arrived', own(TRANSFER, RECEIVED), INITIATED, undefined],
])('%s is open as %4$s', (_, record, orders, standing) => {
  const open = findOpenOrders(knownOrders([record], { state: 'ORDER_PENDING', orders }, NOON));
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

test('the newest order comes first, whatever the order of the host', () => {
  const newer = { ...listed('O2', 'Order processed'), timeStamp: new Date(NOON + 1).toISOString() };
  const { orders } = knownOrders([], { state: '', orders: [...INITIATED, newer] });
  expect(orders.map((order) => order.listed?.orderId)).toEqual(['O2', 'O1']);
});
