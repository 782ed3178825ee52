import type { Entry } from '@/services/journal/entries';
import type { BondOrder } from './bondOrder';
import { assetState, awaitsTransfer, findOpenOrders } from './standing';

const NOON = new Date(2026, 5, 20, 12).getTime();
const HOUR_MS = 60 * 60 * 1000;

const own = (stage: BondOrder['stage'], more: Partial<BondOrder & Entry> = {}) => ({
  ...{ id: stage, startedAt: NOON, product: 'a', name: 'A', stage },
  ...{ order: { orderId: 'O1' }, ...more },
});
const listed = (orderId: string, status: string, hour = 0) => ({
  ...{ orderId, status, product: 'a' },
  timeStamp: new Date(NOON - hour * HOUR_MS).toISOString(),
});

test.each([
  ['a signed order', own('payable'), 'Order initiated', 0, 'payable'],
  ['one that was paid on another phone', own('payable'), 'Payment received', 0, undefined],
  ['one of yesterday', own('payable'), 'Order initiated', 12, undefined],
  ['a checkout that is open', own('paying'), 'Order initiated', 0, undefined],
  ['one that does not answer', own('paying', { isSlow: true }), 'Order initiated', 0, 'uncertain'],
  [
    'the next one, which does not either',
    own('paying', { isSlow: true, isDenied: true }),
    'Order initiated',
    0,
    'uncertain',
  ],
  ['one that was cut off', own('uncertain'), 'Order initiated', 0, 'uncertain'],
  ['one that is denied', own('uncertain', { isDenied: true }), 'Order initiated', 0, 'payable'],
  ['a transfer', own('transfer'), 'Order initiated', 0, 'transfer'],
  ['a transfer that has arrived', own('transfer'), 'Order processed', 0, undefined],
])('%s is open as %4$s', (_, record, status, hours, name) => {
  const host = { state: '', orders: [listed('O1', status)] } as const;
  const open = findOpenOrders([record], host, NOON + hours * HOUR_MS);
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

test('only an order by transfer shows the account to pay to', () => {
  const order = listed('O1', 'Order initiated');
  const host = { state: 'ORDER_PENDING', orders: [order] } as const;
  expect(awaitsTransfer(order, [own('transfer')], { state: '' })).toBe(true);
  expect(awaitsTransfer(order, [own('paid')], host)).toBe(false);
  expect(awaitsTransfer(order, [], host)).toBe(true);
  expect(awaitsTransfer(order, [], { ...host, orders: undefined })).toBe(false);
});
