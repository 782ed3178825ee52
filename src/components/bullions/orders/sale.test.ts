import type { Entry } from '@/services/journal/entries';
import { nextSale, type Sale, type SaleEvent } from './sale';
import { blocksSales, findOpenSale } from './standing';

const MINUTE_MS = 60_000;

const EVENTS = {
  executed: { type: 'executed' },
  'not executed': { type: 'notExecuted' },
  'not found': { type: 'notFound' },
  lost: { type: 'executionLost' },
  restart: { type: 'restart' },
  request: { type: 'requestPayout' },
  'paid out': { type: 'paidOut' },
  'payout refused': { type: 'payoutRefused', mayBePaidOut: false },
  'payout refused again': { type: 'payoutRefused', mayBePaidOut: true },
  'payout lost': { type: 'payoutLost', mayBePaidOut: true },
} satisfies Record<string, SaleEvent>;

const create = (more: Partial<Sale & Entry> = {}): Sale & Entry => ({
  ...{ id: 'a', startedAt: Date.now(), stage: 'executing', orderId: 1 },
  ...{ productCode: 'XAU', productName: 'Gold', amount: 300 },
  account: { upi_id: 'meera@ybl', refrence_id: 7, paymentMode: 'upi_ids' },
  ...more,
});

const SOLD = /sold successfully and the money will be credited to your upi id meera@ybl/;
const NOT_SOLD = 'Your sale of gold for ₹300 was unsuccessful.';
const MAY_BE_SOLD = /^We could not confirm your sale of gold for ₹300 yet/;
const NOT_PAID_OUT = /^Your gold has been sold, but not paid out to meera@ybl/;
const PAYOUT_UNCONFIRMED =
  /^Your gold has been sold, but we could not confirm the payout to meera@ybl/;

test.each([
  ['restart', 'uncertain', undefined],
  ['lost', 'uncertain', MAY_BE_SOLD],
  ['lost, executed', 'sold', SOLD],
  ['lost, not executed', 'ended', NOT_SOLD],
  ['not executed, executed', 'ended', NOT_SOLD],
  ['lost, not found, restart', 'missing', NOT_SOLD],
  ['lost, not found, executed', 'sold', SOLD],
  ['lost, not found, not executed', 'ended', NOT_SOLD],
  ['executed, not executed, lost', 'sold', SOLD],
  ['executed, request, restart', 'sold', SOLD],
  ['executed, request, paid out', 'ended', SOLD],
  ['executed, request, payout refused', 'ended', NOT_PAID_OUT],
  ['executed, request, payout refused again', 'ended', PAYOUT_UNCONFIRMED],
  ['executed, request, payout lost', 'sold', PAYOUT_UNCONFIRMED],
  ['executed, request, payout lost, payout refused again', 'ended', PAYOUT_UNCONFIRMED],
  ['executed, request, payout lost, paid out', 'ended', SOLD],
] as const)('%s: %s', (events, stage, text) => {
  let sale: Sale = create();
  for (const name of events.split(', ')) sale = nextSale(sale, EVENTS[name as keyof typeof EVENTS]);
  expect(sale.stage).toBe(stage);
  if (text) expect(sale.untold?.text).toMatch(text);
  else expect(sale.untold).toBeUndefined();
});

test('after a restart, a refused payout may be one that was made: a full storage forgets its request', () => {
  const sold = nextSale(create(), EVENTS.executed);
  expect(nextSale(sold, EVENTS.restart)).toMatchObject({ stage: 'sold', mayBePaidOut: true });
});

test.each([
  ['being executed', create(), true],
  ['that may have been executed', create({ stage: 'uncertain' }), true],
  ['that awaits its payout', create({ stage: 'sold' }), false],
  [
    'without a word of the partner for long',
    create({ stage: 'uncertain', startedAt: Date.now() - 61 * MINUTE_MS }),
    false,
  ],
])('a sale %s blocks the next one: %3$s', (_, sale, isBlocking) => {
  expect(findOpenSale([sale], 'XAU')).toBe(sale);
  expect(blocksSales(sale)).toBe(isBlocking);
  expect(findOpenSale([sale], 'XAG')).toBeUndefined();
});
