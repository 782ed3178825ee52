import type { KnownFact } from '@/services/payments/payment';
import { nextShareOrder, type ShareEvent, type ShareOrder } from './shareOrder';

jest.mock('@/platform/platformName', () => ({ platformName: 'android' }));

const receipt = { razorpay_payment_id: 'pay_1', razorpay_order_id: 'O1', razorpay_signature: 's' };

const failed = (reason: string): ShareEvent => ({
  type: 'checkoutClosed',
  result: { status: 'failed', failure: { description: 'Too bad', error: { reason } } },
});
const reported = { type: 'reported', paymentId: 'pay_1' } as const;

const EVENTS = {
  created: { type: 'created', orderId: 'O1' },
  refused: { type: 'notCreated', reason: 'Sold out' },
  lost: { type: 'notCreated', reason: 'Offline', isLost: true },
  abandoned: { type: 'abandon' },
  left: { type: 'leave' },
  'signed out': { type: 'signOut' },
  overtaken: { type: 'overtake' },
  sign: { type: 'sign' },
  signed: { type: 'signatureConfirmed' },
  'not signed': { type: 'notSigned', reason: 'Refused' },
  transfer: { type: 'transferChosen' },
  'transfer confirmed': { type: 'transferAwaited', account: { ifsc: 'SAHB0000777' } },
  'transfer refused': { type: 'transferRefused', reason: 'Too late' },
  pay: { type: 'opened' },
  closed: failed('payment_cancelled'),
  declined: failed('payment_failed'),
  paid: { type: 'checkoutClosed', result: { status: 'paid', response: receipt } },
  'report lost': { ...reported, result: { outcome: 'lost', error: undefined } },
  confirmed: { ...reported, result: { outcome: 'confirmed' } },
  'called failed': { type: 'listed', outcome: 'failed' },
  arrived: { type: 'listed', outcome: 'paid' },
  shown: { type: 'shown' },
  restart: { type: 'restart' },
} satisfies Record<string, ShareEvent>;

const SIGNED = 'created, sign, signed';
const BY_TRANSFER = `${SIGNED}, transfer, transfer confirmed`;

test.each([
  ['refused', 'ended', /was not signed/],
  ['lost', 'ordering', /was not signed/],
  ['lost, created', 'unsigned', undefined],
  ['lost, left', 'ended', /was not signed/],
  ['created, left', 'ended', /was not signed/],
  ['created, abandoned', undefined, undefined],
  ['created, sign, not signed', 'ended', /was not signed/],
  ['created, sign, left', 'ended', /not received a payment/],
  [`${SIGNED}, left`, 'ended', /not received a payment/],
  ['refused, restart', undefined, undefined],
  [`${SIGNED}, restart`, undefined, undefined],
  [`${SIGNED}, overtaken, left`, 'ended', undefined],
  [`${SIGNED}, left, overtaken`, 'ended', undefined],
  [`${SIGNED}, transfer, left, restart`, 'payable', undefined],
  [`${SIGNED}, transfer, left, transfer refused`, 'payable', /Too late/],
  [`${BY_TRANSFER}, left`, 'payable', /awaits your transfer/],
  [`${BY_TRANSFER}, overtaken, arrived`, 'payable', /is confirmed/],
  [`${SIGNED}, pay, closed, left, called failed`, 'payable', /not received a payment/],
  [`${SIGNED}, pay, declined, left`, 'payable', /payment for A failed. Too bad/],
  [`${SIGNED}, pay, closed, left, overtaken`, 'payable', undefined],
  [`${SIGNED}, pay, closed, left, arrived`, 'payable', /is confirmed/],
  [`${SIGNED}, signed out`, undefined, undefined],
  [`${SIGNED}, pay, signed out, arrived, shown`, 'payable', /is confirmed/],
  [`${SIGNED}, pay, left, declined`, 'payable', /payment for A failed. Too bad/],
  [`${SIGNED}, pay, left, paid, report lost`, 'payable', /Only its confirmation/],
  [`${SIGNED}, pay, paid, confirmed, left, restart`, 'payable', /is confirmed/],
  [`${SIGNED}, pay, paid, confirmed, shown`, 'ended', /is confirmed/],
] as const)('%s: %s', (events, stage, text) => {
  const facts: KnownFact[] = [];
  const order = { isin: 'I1', units: 10, name: 'A', earlierOrderIds: [], facts };
  let record: ShareOrder | undefined = { ...order, stage: 'ordering' };
  for (const name of events.split(', ')) {
    const event = EVENTS[name as keyof typeof EVENTS];
    record &&= nextShareOrder(record, event, 0);
  }
  expect(record?.stage).toBe(stage);
  if (text) expect(record?.untold?.text).toMatch(text);
  else expect(record?.untold).toBeUndefined();
});
