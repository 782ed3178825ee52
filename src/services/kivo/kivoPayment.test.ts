import type { CheckoutResult } from '../checkout';
import { findEarlierPayment, questionBefore } from './earlierPayment';
import { type KivoEvent, type KivoPayment, nextKivoPayment } from './kivoPayment';

const payment: KivoPayment = {
  ...{ stage: 'paying', name: 'Godavari', orderId: 'O1' },
  callback: { url: 'https://host.example/a', assetCode: 'a' },
};
const receipt = { razorpay_payment_id: 'pay_1', razorpay_order_id: 'O1', razorpay_signature: 's' };

const failed = (reason: string): CheckoutResult => ({
  status: 'failed',
  failure: { description: 'Too bad', error: { reason } },
});
const paid = (response = receipt): CheckoutResult => ({ status: 'paid', response });
const closed = (result: CheckoutResult): KivoEvent => ({ type: 'checkoutClosed', result });

const EVENTS = {
  slow: { type: 'checkoutSlow' },
  closed: closed(failed('payment_cancelled')),
  declined: closed(failed('payment_failed')),
  offline: closed(failed('network_error')),
  paid: closed(paid()),
  'paid without a receipt': closed(paid({ ...receipt, razorpay_payment_id: '' })),
  reloaded: { type: 'pageReloaded' },
  'paid again': { type: 'payAgain' },
  overtaken: { type: 'overtake' },
  awaited: { type: 'awaited' },
  lost: { type: 'reported', result: { outcome: 'lost', error: undefined } },
  confirmed: { type: 'reported', result: { outcome: 'confirmed' } },
  restart: { type: 'restart' },
} satisfies Record<string, KivoEvent>;

const after = (events: string) =>
  events
    .split(', ')
    .reduce(
      (record, name) => nextKivoPayment(record, EVENTS[name as keyof typeof EVENTS]),
      payment,
    );

test.each([
  ['closed', 'failing', undefined],
  ['closed, restart', 'ended', undefined],
  ['declined, reloaded', 'ended', /failed. Too bad/],
  ['offline', 'uncertain', /may be on its way/],
  ['paid without a receipt', 'uncertain', /may be on its way/],
  ['restart, paid again, closed', 'uncertain', undefined],
  ['slow, paid again, paid, closed', 'paid', undefined],
  ['slow, overtaken, closed', 'uncertain', undefined],
  ['slow, overtaken, paid', 'paid', undefined],
  ['paid, paid again, overtaken, reloaded', 'paid', undefined],
  ['paid, awaited', 'paid', /Only its confirmation/],
  ['paid, awaited, confirmed', 'ended', /is confirmed/],
  ['paid, confirmed, awaited', 'ended', /^Your payment is confirmed/],
  ['paid, confirmed, overtaken, overtaken', 'ended', /^About your earlier order: Your payment is/],
  ['paid, overtaken, confirmed', 'ended', /^About your earlier order: Your payment is/],
])('%s: %s', (events, stage, text) => {
  const record = after(events);
  expect(record.stage).toBe(stage);
  if (text) expect(record.untold?.text).toMatch(text);
  else expect(record.untold).toBeUndefined();
});

test.each([
  ['slow', 'O1', 'Your payment may be on its way'],
  ['restart', 'O1', 'Your payment may be on its way'],
  ['restart', 'O2', 'You may have paid already'],
  ['restart, paid again, closed', 'O1', undefined],
  ['restart, paid again, closed', 'O2', 'You may have paid already'],
  ['restart, overtaken', 'O2', undefined],
  ['closed', 'O2', undefined],
])('after "%s", a press for %s asks: %s', (events, orderId, title) => {
  const earlier = findEarlierPayment([after(events)], 'a');
  expect(earlier && questionBefore(orderId, earlier)?.[0]).toBe(title);
});

test('a payment that has been made comes before an uncertain one, and only for its investment', () => {
  const payments = [after('restart'), after('paid')];
  expect(findEarlierPayment(payments, 'a')?.stage).toBe('paid');
  expect(findEarlierPayment(payments, 'b')).toBeUndefined();
});
