import type { Entry } from '@/services/journal/entries';
import { nextPurchase, type Purchase, type PurchaseEvent } from './purchase';
import { findUncertainPurchase } from './standing';

const checked = (status?: string, reason?: string) =>
  ({ type: 'checked', status, reason }) satisfies PurchaseEvent;

const EVENTS = {
  abandoned: { type: 'abandon' },
  left: { type: 'interrupt' },
  pay: { type: 'pay' },
  'not opened': { type: 'checkoutNotOpened' },
  slow: { type: 'checkoutSlow' },
  paid: { type: 'checkoutClosed', outcome: 'paid' },
  closed: { type: 'checkoutClosed', outcome: 'notPaid' },
  offline: { type: 'checkoutClosed', outcome: 'unknown' },
  denied: { type: 'deny' },
  restart: { type: 'restart' },
  unread: checked(),
  refused: checked('', 'No such order.'),
  dropped: checked('USER_DROPPED'),
  pending: checked('PENDING'),
  success: checked('SUCCESS'),
  failure: checked('FAILED'),
} as const;

const ADDED = '0.05 gm of gold has been added to your portfolio';
const UNSUCCESSFUL = 'Your purchase of gold for ₹700 was unsuccessful.';
const NOT_FINISHED =
  /^Your purchase of gold for ₹700 is not finished. In case amount has been debited/;
const MAY_BE_MADE =
  /^We could not confirm your purchase of gold for ₹700, but it may have been made/;

test.each([
  ['abandoned', undefined, undefined, false],
  ['restart', undefined, undefined, false],
  [
    'left',
    'ended',
    'Your purchase of gold for ₹700 was interrupted. Nothing has been paid.',
    false,
  ],
  ['pay, not opened', undefined, undefined, false],
  ['pay', 'paying', undefined, true],
  ['pay, slow, success, paid', 'ended', ADDED, false],
  // It can be tried again in the checkout.
  ['pay, slow, failure', 'paying', undefined, true],
  ['pay, paid', 'checking', undefined, true],
  ['pay, paid, success', 'ended', ADDED, false],
  ['pay, paid, pending', 'checking', NOT_FINISHED, true],
  ['pay, paid, refused', 'checking', NOT_FINISHED, true],
  ['pay, paid, unread', 'checking', NOT_FINISHED, true],
  ['pay, paid, unread, success', 'ended', ADDED, false],
  ['pay, paid, failure, success', 'ended', UNSUCCESSFUL, false],
  ['pay, offline, pending', 'checking', MAY_BE_MADE, true],
  ['pay, closed, pending', 'checking', NOT_FINISHED, false],
  ['pay, closed, unread', 'checking', NOT_FINISHED, false],
  ['pay, closed, dropped', 'checking', UNSUCCESSFUL, false],
  ['pay, closed, failure', 'ended', UNSUCCESSFUL, false],
  ['pay, closed, success', 'ended', ADDED, false],
  ['pay, restart, pending', 'checking', undefined, true],
  ['pay, restart, failure', 'ended', UNSUCCESSFUL, false],
  ['pay, restart, denied, failure', 'ended', undefined, false],
  ['pay, restart, denied, success', 'ended', ADDED, false],
  ['pay, slow, denied, paid', 'checking', undefined, true],
] as const)('%s: %s', (events, stage, text, isUncertain) => {
  let purchase: Purchase | undefined = {
    ...{ stage: 'confirming', orderId: 1, productCode: 'XAU', productName: 'Gold' },
    ...{ grams: 0.05, amount: 700 },
  };
  for (const name of events.split(', ')) {
    purchase &&= nextPurchase(purchase, EVENTS[name as keyof typeof EVENTS]);
  }
  expect(purchase?.stage).toBe(stage);
  const told = purchase?.untold?.text;
  if (text === undefined) expect(told).toBeUndefined();
  else expect(told).toMatch(text);
  const records = purchase ? [purchase as Purchase & Entry] : [];
  expect(findUncertainPurchase(records, 'XAU') !== undefined).toBe(isUncertain);
});

test('the reason that the partner gives is shown on the page', () => {
  const purchase: Purchase = {
    ...{ stage: 'checking', orderId: 1, productCode: 'XAU', productName: 'Gold' },
    checkout: 'notPaid',
  };
  expect(nextPurchase(purchase, EVENTS.refused)?.untold?.popup).toMatchObject({
    status: 'failed',
    description: 'No such order.',
  });
});
