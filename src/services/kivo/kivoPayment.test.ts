import type { CheckoutResult } from '../checkout';
import { mayBeOnItsWay, standingOf } from '../payments/payment';
import { findOthers, findUnconfirmed, isOutdatedPress, isPaid } from './earlierPayment';
import { type KivoEvent, type KivoPayment, nextKivoPayment } from './kivoPayment';

const payment: KivoPayment = {
  ...{ stage: 'payable', name: 'Godavari', orderId: 'O1', facts: [] },
  callback: { url: 'https://host.example/a', assetCode: 'a' },
};
const receipt = { razorpay_payment_id: 'pay_1', razorpay_order_id: 'O1', razorpay_signature: 's' };

const failed = (reason: string): CheckoutResult => ({
  status: 'failed',
  failure: { description: 'Too bad', error: { reason } },
});
const paid = (response = receipt): CheckoutResult => ({ status: 'paid', response });
const closed = (result: CheckoutResult) => ({ type: 'checkoutClosed', result }) satisfies KivoEvent;

const EVENTS = {
  slow: { type: 'slow' },
  closed: closed(failed('payment_cancelled')),
  reported: { ...closed(failed('payment_cancelled')), isReported: true },
  declined: closed(failed('payment_failed')),
  offline: closed(failed('network_error')),
  paid: closed(paid()),
  'paid without a receipt': closed(paid({ ...receipt, razorpay_payment_id: '' })),
  reloaded: { type: 'pageReloaded' },
  pay: { type: 'opened' },
  denied: { type: 'denied' },
  overtaken: { type: 'overtake' },
  awaited: { type: 'awaited' },
  lost: { type: 'reported', paymentId: 'pay_1', result: { outcome: 'lost', error: undefined } },
  confirmed: { type: 'reported', paymentId: 'pay_1', result: { outcome: 'confirmed' } },
  refused: { type: 'reported', paymentId: 'pay_1', result: { outcome: 'declined' } },
  'repetition refused': { type: 'reportRefused', paymentId: 'pay_1' },
  restart: { type: 'restart' },
} satisfies Record<string, KivoEvent>;

const after = (events: string) =>
  `pay, ${events}`
    .split(', ')
    .reduce(
      (record, name) => nextKivoPayment(record, EVENTS[name as keyof typeof EVENTS], 0),
      payment,
    );

test.each([
  ['closed', 'justClosed', undefined],
  ['declined, reloaded', 'justClosed', /failed. Too bad/],
  ['offline', 'uncertain', /may be on its way/],
  ['paid without a receipt', 'uncertain', /may be on its way/],
  ['restart, denied, pay, closed', 'justClosed', undefined],
  ['slow, overtaken, closed', 'justClosed', undefined],
  ['slow, overtaken, paid', 'unconfirmed', undefined],
  ['paid, awaited', 'unconfirmed', /Only its confirmation/],
  ['paid, awaited, confirmed', 'received', /is confirmed/],
  ['paid, confirmed, awaited', 'received', /^Your payment is confirmed/],
  [
    'paid, confirmed, overtaken, overtaken',
    'received',
    /^About your earlier order: Your payment is/,
  ],
  ['paid, overtaken, confirmed', 'received', /^About your earlier order: Your payment is/],
  ['paid, lost, repetition refused', 'over', /Only its confirmation/],
])('%s: %s', (events, standing, text) => {
  const record = after(events);
  expect(standingOf(record, 0)).toBe(standing);
  if (text) expect(record.untold?.text).toMatch(text);
  else expect(record.untold).toBeUndefined();
});

test.each([
  ['paid, confirmed', true],
  ['paid, lost, repetition refused', true],
  ['paid, refused', false],
  ['paid, lost', false],
  ['closed', false],
])('after "%s", its order is paid: %s', (events, expected) => {
  expect(isPaid(after(events), 0)).toBe(expected);
});

test('a record that restarts leave as it is can expire', () => {
  const restarted = after('paid, confirmed, restart');
  expect(nextKivoPayment(restarted, EVENTS.restart, 0)).toBe(restarted);
});

test.each([
  ['slow', 'O1', true],
  ['restart', 'O1', true],
  ['restart', 'O2', true],
  ['restart, denied', 'O2', false],
  ['restart, denied, pay, closed', 'O1', false],
  ['closed', 'O1', false],
  ['closed', 'O2', true],
  ['declined', 'O2', false],
  ['paid, lost', 'O2', false],
  ['paid, confirmed', 'O2', false],
])('after "%s", a press for %s leads to a question about it: %s', (events, orderId, isAsked) => {
  const others = findOthers([after(events)], orderId, 'a', 0);
  expect(others.some((payment) => mayBeOnItsWay(payment, 0))).toBe(isAsked);
});

test.each([
  ['reported', 'O1', true],
  ['reported, reloaded', 'O1', false],
  ['reported', 'O2', false],
  ['reported, restart', 'O1', false],
  ['offline', 'O1', false],
  ['overtaken', 'O2', false],
])('after "%s", a press for %s is outdated: %s', (events, orderId, isOutdated) => {
  expect(isOutdatedPress(orderId, [after(events)], 0)).toBe(isOutdated);
});

test('an unconfirmed payment counts only for its own investment', () => {
  const payments = [after('restart'), after('paid')];
  expect(findUnconfirmed(payments, 'a', 0)).toBe(payments[1]);
  expect(findUnconfirmed(payments, 'b', 0)).toBeUndefined();
});
