import type { CheckoutResult } from '../checkout';
import { nextPayment, type PaymentEvent } from './nextPayment';
import { mayBeOnItsWay, type Payment, standingOf } from './payment';
import type { ReportResult } from './reportResult';

const MINUTE_MS = 60_000;

const receipt = (id: string) => ({
  ...{ razorpay_payment_id: id, razorpay_order_id: 'O1', razorpay_signature: 's' },
});
const paid = (id: string): PaymentEvent => ({
  type: 'checkoutClosed',
  result: { status: 'paid', response: receipt(id) },
});
function failed(reason: string): PaymentEvent {
  const result: CheckoutResult = {
    status: 'failed',
    failure: { description: 'Too bad', error: { reason } },
  };
  return { type: 'checkoutClosed', result };
}
const reported = (paymentId: string, result: ReportResult, more = {}): PaymentEvent => ({
  ...{ type: 'reported', paymentId, result, ...more },
});
const LOST: ReportResult = { outcome: 'lost', error: undefined };

const EVENTS = {
  pay: { type: 'opened' },
  slow: { type: 'slow' },
  closed: failed('payment_cancelled'),
  declined: failed('payment_failed'),
  offline: failed('network_error'),
  paid: paid('pay_1'),
  'paid again': paid('pay_2'),
  'paid without a receipt': paid(''),
  confirmed: reported('pay_1', { outcome: 'confirmed' }),
  'confirmed late': reported('pay_1', { outcome: 'confirmed' }, { listed: 'rejected' }),
  refused: reported('pay_1', { outcome: 'declined', paymentStatus: 'failed' }),
  'report lost': reported('pay_1', LOST),
  'report lost, but listed': reported('pay_1', LOST, { listed: 'paid' }),
  'listed as paid': { type: 'listed', outcome: 'paid' },
  'listed as rejected': { type: 'listed', outcome: 'rejected' },
  'listed as failed': { type: 'listed', outcome: 'failed' },
  shown: { type: 'shown' },
  denied: { type: 'denied' },
  approved: { type: 'approved' },
  transfer: { type: 'transferChosen' },
  'transfer confirmed': { type: 'transferAwaited' },
  'transfer refused': { type: 'transferRefused', reason: 'Too late' },
  restart: { type: 'restart' },
} satisfies Record<string, PaymentEvent>;

/** A number is a pause, in minutes. */
function live(events: string) {
  let now = 0;
  let payment: Payment = { stage: 'payable', name: 'A', facts: [] };
  for (const name of events.split('; ')) {
    if (Number(name)) now += Number(name) * MINUTE_MS;
    else payment = nextPayment(payment, EVENTS[name as keyof typeof EVENTS], now);
  }
  return { standing: standingOf(payment, now), payment, now };
}

test.each([
  ['pay', 'atCheckout', undefined],
  ['pay; slow', 'uncertain', undefined],
  ['pay; offline', 'uncertain', /may be on its way/],
  ['pay; paid without a receipt', 'uncertain', /may be on its way/],
  ['pay; restart', 'uncertain', undefined],
  ['pay; paid', 'unconfirmed', undefined],
  ['pay; paid; confirmed', 'received', /is confirmed/],
  ['pay; paid; confirmed; shown', 'over', /is confirmed/],

  // What was approved in the bank's app may arrive after the checkout has closed.
  ['pay; closed', 'justClosed', undefined],
  ['pay; closed; 16', 'unpaid', undefined],
  ['pay; closed; pay', 'atCheckout', undefined],
  ['pay; closed; 1; listed as paid', 'received', /is confirmed/],
  ['pay; declined', 'justClosed', /failed. Too bad/],

  // "Failed" is what the host thinks for now, and may be about an earlier try.
  ['pay; slow; listed as failed', 'uncertain', undefined],
  ['pay; restart; listed as failed', 'uncertain', undefined],
  ['pay; restart; 16; listed as failed', 'over', /not successful/],
  ['pay; closed; 16; listed as failed', 'unpaid', undefined],
  ['pay; slow; 61; listed as failed; paid', 'unconfirmed', undefined],

  // A receipt is final, and is reported until the host has taken it or shows the money.
  ['pay; paid; report lost; listed as failed', 'unconfirmed', /Only its confirmation/],
  ['pay; paid; report lost; confirmed', 'received', /is confirmed/],
  ['pay; paid; report lost, but listed', 'received', /is confirmed/],
  ['pay; paid; listed as rejected', 'over', /is rejected.*refunded/],
  ['pay; paid; report lost; confirmed late', 'over', /is rejected.*refunded/],
  ['pay; paid; refused', 'over', /contact us/],
  ['pay; slow; denied; pay; closed; paid', 'unconfirmed', undefined],
  ['pay; slow; listed as paid; paid; confirmed', 'received', /is confirmed/],
  ['pay; paid; paid again; confirmed', 'received', /is confirmed/],

  ['pay; closed; approved', 'uncertain', undefined],
  ['pay; closed; approved; listed as failed', 'uncertain', undefined],
  ['pay; closed; approved; 16; listed as failed', 'over', /not successful/],
  ['pay; closed; approved; listed as paid', 'received', /is confirmed/],
  ['pay; closed; approved; pay; declined', 'justClosed', /earlier payment/],

  // The user may be wrong.
  ['pay; restart; denied', 'justClosed', undefined],
  ['pay; slow; denied; restart', 'justClosed', undefined],
  ['pay; restart; denied; pay; declined', 'justClosed', /earlier payment/],
  ['pay; restart; denied; pay; closed; listed as paid', 'received', /is confirmed/],

  ['transfer', 'switching', undefined],
  ['transfer; restart', 'switching', undefined],
  ['transfer; transfer confirmed', 'transfer', /awaits your transfer/],
  ['transfer; transfer refused', 'unpaid', /Too late/],
  ['transfer; transfer confirmed; transfer; transfer refused', 'transfer', /awaits your transfer/],
  ['transfer; transfer confirmed; pay; closed', 'transfer', undefined],
  ['transfer; transfer confirmed; listed as failed', 'over', /is cancelled/],
  // That is about the checkout.
  ['transfer; transfer confirmed; pay; closed; listed as failed', 'transfer', undefined],
  ['pay; closed; 16; transfer; transfer confirmed; listed as failed', 'transfer', /awaits/],
  ['transfer; transfer confirmed; listed as paid', 'received', /is confirmed/],
] as const)('%s: %s', (events, standing, text) => {
  const { payment, ...last } = live(events);
  expect(last.standing).toBe(standing);
  if (text) expect(payment.untold?.text).toMatch(text);
  else expect(payment.untold).toBeUndefined();
});

test.each([
  ['pay; closed', true],
  ['pay; closed; denied', false],
  ['pay; slow; denied; approved; closed', true],
  ['pay; declined', false],
  ['pay; closed; pay; declined', true],
  ['transfer; transfer confirmed', false],
  ['transfer; transfer confirmed; pay; closed', true],
  ['transfer; transfer confirmed; pay; closed; 16', false],
])('after "%s", the user is asked about it before another order: %s', (events, isAsked) => {
  const { payment, now } = live(events);
  expect(mayBeOnItsWay(payment, now)).toBe(isAsked);
});

test.each([
  ['pay; paid; confirmed', 'payable'],
  ['pay; paid; confirmed; shown', 'ended'],
  ['pay; restart; 16; listed as failed', 'ended'],
  // Its receipt is still to come.
  ['pay; slow; listed as paid; shown', 'payable'],
  ['pay; slow; listed as paid; shown; paid; confirmed', 'ended'],
])('after "%s", the record is %s', (events, stage) => {
  expect(live(events).payment.stage).toBe(stage);
});
