import { type BondEvent, type BondOrder, nextBondOrder } from './bondOrder';

const order = { orderId: 'O1' };
const closed: BondEvent = {
  type: 'checkoutClosed',
  result: { status: 'failed', failure: { error: { reason: 'payment_cancelled' } } },
};

const EVENTS = {
  created: { type: 'created', order },
  'not created': { type: 'notCreated', reason: 'Not now' },
  'order lost': { type: 'notCreated', reason: 'Offline', isLost: true },
  abandoned: { type: 'abandon' },
  overtaken: { type: 'overtake' },
  left: { type: 'leave' },
  signed: { type: 'signatureConfirmed', order },
  'not signed': { type: 'notSigned', reason: 'Refused' },
  'signature lost': { type: 'notSigned', reason: 'Offline', isLost: true },
  pay: { type: 'opened' },
  closed,
  'listed as failed': { type: 'listed', outcome: 'failed' },
  restart: { type: 'restart' },
} satisfies Record<string, BondEvent>;

const SIGNED = 'created, signed';

test.each([
  ['order lost', 'ordering', /may have been created/],
  ['order lost, restart', 'ordering', /may have been created/],
  ['order lost, abandoned, created', undefined, undefined],
  ['not created', 'ended', /failed. Not now/],
  ['created, left', 'ended', /not signed. Nothing has been bought/],
  ['created, left, overtaken', undefined, undefined],
  ['order lost, overtaken, created', undefined, undefined],
  ['created, restart', 'ended', undefined],
  ['created, signature lost', 'ended', /could not check/],
  [`${SIGNED}, not signed`, 'payable', undefined],
  [`${SIGNED}, overtaken`, undefined, undefined],
  [`${SIGNED}, pay, closed, listed as failed`, 'payable', undefined],
  [`${SIGNED}, pay, closed, overtaken`, 'payable', undefined],
] as const)('%s: %s', (events, stage, text) => {
  let record: BondOrder | undefined = { stage: 'ordering', product: 'a', name: 'A', facts: [] };
  for (const name of events.split(', ')) {
    record &&= nextBondOrder(record, EVENTS[name as keyof typeof EVENTS], 0);
  }
  expect(record?.stage).toBe(stage);
  if (text) expect(record?.untold?.text).toMatch(text);
  else expect(record?.untold).toBeUndefined();
});
