import { nextShareOrder, type ShareEvent, type ShareOrder } from './shareOrder';

jest.mock('@/platform/platformName', () => ({ platformName: 'android' }));

const receipt = { razorpay_payment_id: 'pay_1', razorpay_order_id: 'O1', razorpay_signature: 's' };

const failed = (reason: string, source: string): ShareEvent => {
  const error = { source, step: 'payment_authentication', description: 'Too bad', reason };
  return { type: 'checkoutClosed', result: { status: 'failed', failure: { error } } };
};

const EVENTS = {
  created: { type: 'created', orderId: 'O1' },
  refused: { type: 'notCreated', reason: 'Sold out' },
  lost: { type: 'notCreated', reason: 'Offline', isLost: true },
  abandoned: { type: 'abandon' },
  left: { type: 'leave' },
  overtaken: { type: 'overtake' },
  sign: { type: 'sign' },
  signed: { type: 'signatureConfirmed' },
  'not signed': { type: 'notSigned', reason: 'Refused' },
  transfer: { type: 'chooseTransfer' },
  'transfer confirmed': { type: 'transferConfirmed', account: { ifsc: 'SAHB0000777' } },
  'transfer refused': { type: 'transferRefused', reason: 'Too late' },
  pay: { type: 'pay', time: 0 },
  slow: { type: 'checkoutSlow' },
  closed: failed('payment_cancelled', 'customer'),
  declined: failed('payment_failed', 'bank'),
  offline: failed('network_error', 'gateway'),
  paid: { type: 'checkoutClosed', result: { status: 'paid', response: receipt } },
  denied: { type: 'deny' },
  'report lost': { type: 'reported', result: { outcome: 'lost', error: undefined } },
  confirmed: { type: 'reported', result: { outcome: 'confirmed' } },
  'called failed': { type: 'reported', result: { outcome: 'declined', paymentStatus: 'failed' } },
  'failure reported': { type: 'failureReported' },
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
  ['created, sign, left', 'ended', /was not paid/],
  [`${SIGNED}, left`, 'ended', /was not paid/],
  ['refused, restart', undefined, undefined],
  [`${SIGNED}, restart`, undefined, undefined],
  [`${SIGNED}, overtaken, left`, 'ended', undefined],
  [`${SIGNED}, left, overtaken`, 'ended', undefined],
  [`${SIGNED}, pay, slow, denied, overtaken, confirmed`, 'ended', /is confirmed/],
  [`${SIGNED}, transfer, left, restart`, 'switching', undefined],
  [`${SIGNED}, transfer, transfer refused`, 'payable', /Too late/],
  [`${SIGNED}, transfer, left, transfer refused`, 'ended', /Too late/],
  [BY_TRANSFER, 'transfer', /awaits your transfer/],
  [`${BY_TRANSFER}, transfer, transfer refused`, 'transfer', /Too late/],
  [`${BY_TRANSFER}, restart, confirmed, restart`, 'ended', /is confirmed/],
  [`${BY_TRANSFER}, pay, closed`, 'transfer', undefined],
  [`${BY_TRANSFER}, pay, left, declined`, 'transfer', /payment for A failed. Too bad/],
  [`${SIGNED}, pay, closed`, 'failing', undefined],
  [`${SIGNED}, pay, closed, pay`, 'failing', undefined],
  [`${SIGNED}, pay, closed, failure reported, pay, paid`, 'paid', undefined],
  [`${SIGNED}, pay, declined, failure reported`, 'payable', /Too bad/],
  [`${SIGNED}, pay, closed, left, failure reported`, 'ended', /was not paid/],
  [`${SIGNED}, pay, left, closed, failure reported`, 'ended', /was not paid/],
  [`${SIGNED}, pay, offline`, 'uncertain', /may be on its way/],
  [`${SIGNED}, pay, restart, called failed`, 'ended', /not successful/],
  [`${SIGNED}, pay, left, paid`, 'paid', undefined],
  [`${SIGNED}, pay, slow, denied, pay, closed`, 'uncertain', undefined],
  [`${SIGNED}, pay, slow, denied, transfer, transfer refused`, 'uncertain', /Too late/],
  [`${SIGNED}, pay, paid, left, report lost`, 'paid', /Only its confirmation/],
  [`${SIGNED}, pay, paid, closed, denied, left, confirmed`, 'ended', /is confirmed/],
] as const)('%s: %s', (events, stage, text) => {
  const order = { isin: 'I1', units: 10, name: 'A', earlierOrderIds: [] };
  let record: ShareOrder | undefined = { ...order, stage: 'ordering' };
  for (const name of events.split(', ')) {
    record &&= nextShareOrder(record, EVENTS[name as keyof typeof EVENTS]);
  }
  expect(record?.stage).toBe(stage);
  if (text) expect(record?.untold?.text).toMatch(text);
  else expect(record?.untold).toBeUndefined();
});
