import type { Entry } from '@/services/journal/entries';
import { mayBeOnItsWay } from '@/services/payments/payment';
import { nextPurchase, type Purchase, type PurchaseEvent } from './purchase';
import { findUncertainPurchase } from './standing';

const checked = (status?: string, reason?: string) =>
  ({ type: 'checked', status, reason }) satisfies PurchaseEvent;

const EVENTS = {
  abandoned: { type: 'abandon' },
  left: { type: 'interrupt' },
  pay: { type: 'opened' },
  'not opened': { type: 'checkoutNotOpened' },
  slow: { type: 'slow' },
  completed: { type: 'closed', how: 'unclear' },
  closed: { type: 'closed', how: 'byUser' },
  denied: { type: 'denied' },
  restart: { type: 'restart' },
  unread: checked(),
  unknown: checked('', 'No such order.'),
  void: checked('VOID', 'Cancelled by the bank.'),
  pending: checked('PENDING'),
  'small pending': checked('pending'),
  processing: checked('PROCESSING'),
  flagged: checked('FLAGGED'),
  error: checked('ERROR'),
  dropped: checked('USER_DROPPED'),
  success: checked('SUCCESS'),
  failure: checked('FAILED'),
} as const;

type EventName = keyof typeof EVENTS;
type Step = EventName | `${number} min`;

const START = Date.now();

const PURCHASE: Purchase = {
  ...{ stage: 'confirming', orderId: 1, productCode: 'XAU', productName: 'Gold' },
  ...{ name: 'gold for ₹700', grams: 0.05, facts: [] },
};

/** What has become of a purchase after these events, with the time that passes between them. */
function live(steps: string) {
  let purchase: Purchase | undefined = PURCHASE;
  let now = START;
  for (const step of steps.split(', ') as Step[]) {
    if (step.endsWith(' min')) now += Number.parseInt(step, 10) * 60_000;
    else purchase &&= nextPurchase(purchase, EVENTS[step as EventName], now);
  }
  return { purchase, now };
}

const ADDED = 'All done!: 0.05 gm of gold has been added to your portfolio';
const UNSUCCESSFUL = 'Something went wrong...: Your purchase was unsuccessful.';
const INCOMPLETE =
  'Payment Incomplete: In case amount has been debited, check your portfolio after 10 minutes.';
const VOID = 'Something went wrong...: Cancelled by the bank.';

test.each([
  ['abandoned', 'gone', ''],
  ['restart', 'gone', ''],
  [
    'left',
    'free',
    'Something went wrong...: Your purchase of gold for ₹700 was interrupted. Nothing has been paid.',
  ],
  ['pay, not opened', 'gone', ''],
  ['pay', 'asked', ''],
  ['pay, slow, success, completed', 'free', ADDED],
  // It can be tried again in the checkout.
  ['pay, slow, failure', 'uncertain', ''],

  // The gateway's word is no proof, and the partner's is told as it is.
  ['pay, completed', 'uncertain', ''],
  ['pay, completed, success', 'free', ADDED],
  ['pay, completed, pending', 'uncertain', INCOMPLETE],
  ['pay, completed, unread', 'uncertain', INCOMPLETE],
  ['pay, completed, unknown', 'uncertain', INCOMPLETE],
  ['pay, completed, unread, success', 'free', ADDED],
  ['pay, completed, failure', 'free', UNSUCCESSFUL],
  ['pay, completed, void', 'free', VOID],
  ['pay, closed, pending', 'asked', INCOMPLETE],
  ['pay, completed, small pending, 16 min, small pending', 'uncertain', INCOMPLETE],
  ['pay, completed, processing, 16 min, processing', 'uncertain', INCOMPLETE],
  ['pay, closed, processing, 16 min, processing', 'uncertain', INCOMPLETE],
  ['pay, closed, unread', 'asked', INCOMPLETE],
  ['pay, closed, unknown', 'asked', 'Something went wrong...: No such order.'],
  ['pay, closed, failure', 'asked', UNSUCCESSFUL],

  // A word that we don't know is no refusal.
  ['pay, completed, flagged, 16 min, flagged', 'uncertain', INCOMPLETE],
  ['pay, completed, flagged, 16 min, success', 'free', ADDED],
  ['pay, closed, flagged, 16 min, flagged', 'uncertain', INCOMPLETE],
  ['pay, closed, pending, 16 min, flagged', 'uncertain', INCOMPLETE],
  ['pay, closed, flagged, denied, flagged, 16 min', 'free', ''],
  ['pay, closed, flagged, denied, flagged, success', 'free', ADDED],
  ['pay, slow, flagged', 'uncertain', ''],
  ['pay, completed, error', 'uncertain', UNSUCCESSFUL],
  ['pay, restart, 16 min, flagged', 'uncertain', ''],
  ['pay, restart, 16 min, dropped', 'free', UNSUCCESSFUL],

  // It may turn out otherwise for 15 minutes.
  ['pay, closed, failure, success', 'free', ADDED],
  ['pay, closed, failure, 16 min', 'free', UNSUCCESSFUL],
  ['pay, closed, failure, denied', 'free', ''],
  ['pay, restart, pending', 'uncertain', ''],
  ['pay, restart, failure', 'uncertain', ''],
  ['pay, restart, 16 min, failure', 'free', UNSUCCESSFUL],
  ['pay, restart, 16 min, void', 'free', VOID],
  ['pay, restart, denied, success', 'free', ADDED],
  ['pay, restart, denied, 16 min, failure', 'free', ''],
  ['pay, slow, denied, completed', 'uncertain', ''],
  ['pay, slow, denied, closed, pending', 'free', ''],

  // The gateway may say later that the checkout was completed.
  ['pay, closed, pending, completed, pending', 'uncertain', INCOMPLETE],
  ['pay, closed, failure, denied, completed, success', 'free', ADDED],
] as const)('%s: %s', (steps, standing, news) => {
  const { purchase, now } = live(steps);
  const { title, description } = purchase?.untold?.popup ?? {};
  expect(title ? `${title}: ${description}` : '').toBe(news);
  expect(purchase === undefined).toBe(standing === 'gone');
  if (!purchase) return;
  const record: Purchase & Entry = { ...purchase, id: 'a', startedAt: START };
  // Before another purchase, its user is asked about this one.
  expect(mayBeOnItsWay(record, now)).toBe(standing !== 'free');
  const isUncertain = findUncertainPurchase([record], 'XAU') !== undefined;
  expect(isUncertain).toBe(standing === 'uncertain');
});
