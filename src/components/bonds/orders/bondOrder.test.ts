import type { CheckoutResult } from '@/services/checkout';
import { type BondEvent, type BondOrder, nextBondOrder } from './bondOrder';

const order = { orderId: 'O1' };
const receipt = { razorpay_payment_id: 'pay_1', razorpay_order_id: 'O1', razorpay_signature: 's' };

const failed = (reason: string): BondEvent => ({
  type: 'checkoutClosed',
  result: { status: 'failed', failure: { description: 'Too bad', error: { reason } } },
});
const paid = (response: CheckoutResult & object = { status: 'paid', response: receipt }) =>
  ({ type: 'checkoutClosed', result: response }) satisfies BondEvent;

const EVENTS = {
  created: { type: 'created', order },
  'not created': { type: 'notCreated', reason: 'Not now' },
  'order lost': { type: 'notCreated', reason: 'Offline', isLost: true },
  abandoned: { type: 'abandon' },
  overtaken: { type: 'overtake' },
  left: { type: 'leave' },
  sign: { type: 'sign', returnUrl: 'https://host.example' },
  signed: { type: 'signatureConfirmed', order },
  'not signed': { type: 'notSigned', reason: 'Refused' },
  'signature lost': { type: 'notSigned', reason: 'Offline', isLost: true },
  transfer: { type: 'chooseTransfer' },
  'transfer confirmed': { type: 'transferConfirmed' },
  'transfer refused': { type: 'transferRefused', reason: 'Too late' },
  pay: { type: 'pay' },
  slow: { type: 'checkoutSlow' },
  closed: failed('payment_cancelled'),
  declined: failed('payment_failed'),
  offline: failed('network_error'),
  paid: paid(),
  'paid without a receipt': paid({
    status: 'paid',
    response: { ...receipt, razorpay_payment_id: '' },
  }),
  denied: { type: 'deny' },
  'report lost': { type: 'reported', result: { outcome: 'lost', error: undefined } },
  confirmed: { type: 'reported', result: { outcome: 'confirmed' } },
  refused: { type: 'reported', result: { outcome: 'declined', paymentStatus: 'failed' } },
  'failure reported': { type: 'failureReported' },
  restart: { type: 'restart' },
} satisfies Record<string, BondEvent>;

const SIGNED = 'created, sign, signed';

test.each([
  ['order lost', 'ordering', /may have been created/],
  ['order lost, restart', 'ordering', /may have been created/],
  ['order lost, abandoned, created', undefined, undefined],
  ['not created', 'ended', /failed. Not now/],
  ['created, left', 'ended', /not signed. Nothing has been bought/],
  ['created, left, overtaken', undefined, undefined],
  ['order lost, overtaken, created', undefined, undefined],
  [`${SIGNED}, pay, paid, confirmed, overtaken`, 'ended', /is confirmed/],
  ['created, restart', 'ended', undefined],
  ['created, sign, restart, signed', 'payable', /is signed/],
  ['created, sign, signature lost', 'signed', /could not check/],
  [`${SIGNED}, not signed`, 'payable', /is signed/],
  [`${SIGNED}, transfer, restart`, 'switching', undefined],
  [`${SIGNED}, transfer, transfer confirmed`, 'transfer', /awaits your transfer/],
  [`${SIGNED}, transfer, transfer refused`, 'payable', /Too late/],
  [`${SIGNED}, transfer, transfer confirmed, pay, closed`, 'transfer', undefined],
  [`${SIGNED}, transfer, transfer confirmed, pay, paid`, 'paid', undefined],
  [`${SIGNED}, pay, closed`, 'failing', undefined],
  [`${SIGNED}, pay, declined, failure reported`, 'ended', /failed. Too bad/],
  [`${SIGNED}, pay, offline`, 'uncertain', /may be on its way/],
  [`${SIGNED}, pay, restart`, 'uncertain', undefined],
  [`${SIGNED}, pay, slow, paid`, 'paid', undefined],
  [`${SIGNED}, pay, paid without a receipt`, 'uncertain', undefined],
  [`${SIGNED}, pay, restart, denied, refused`, 'ended', undefined],
  [`${SIGNED}, pay, restart, refused`, 'ended', /not successful/],
  [`${SIGNED}, pay, restart, denied, confirmed`, 'ended', /is confirmed/],
  [`${SIGNED}, pay, restart, denied, pay, closed`, 'uncertain', undefined],
  [`${SIGNED}, pay, paid, report lost`, 'paid', /Only its confirmation/],
  [`${SIGNED}, pay, paid, closed, denied, abandoned`, 'paid', undefined],
  [`${SIGNED}, pay, paid, report lost, confirmed`, 'ended', /is confirmed/],
] as const)('%s: %s', (events, stage, text) => {
  let record: BondOrder | undefined = { stage: 'ordering', product: 'a', name: 'A' };
  for (const name of events.split(', ')) {
    record &&= nextBondOrder(record, EVENTS[name as keyof typeof EVENTS]);
  }
  expect(record?.stage).toBe(stage);
  if (text) expect(record?.untold?.text).toMatch(text);
  else expect(record?.untold).toBeUndefined();
});
