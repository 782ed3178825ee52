import type { askUser, tellUser } from '../askUser';
import { standingOf } from '../payments/payment';
import type { KivoPayment } from './kivoPayment';

/** The platform hears of a failure, and its page goes on offering the order until it has reloaded. */
function hasJustFailed({ facts, isReloaded }: KivoPayment): boolean {
  const last = facts.at(-1);
  return last?.type === 'closed' && last.isReported === true && !isReloaded;
}

/** For a second press, or one on a page that still offers an order whose payment has failed. */
export const isOutdatedPress = (
  orderId: string,
  payments: readonly KivoPayment[],
  now = Date.now(),
): boolean =>
  payments.some(
    (payment) =>
      standingOf(payment, now) === 'atCheckout' ||
      (payment.orderId === orderId && hasJustFailed(payment)),
  );

/** Such an order keeps its record for a while: the platform's page may go on offering it. */
export const isPaid = (payment: KivoPayment, now = Date.now()): boolean =>
  payment.stage === 'payable' && ['received', 'over'].includes(standingOf(payment, now));

/**
 * The payment that has to be cleared up before the same investment is paid again: the sister platform's
 * page doesn't know of it.
 */
export function findEarlierPayment<Own extends KivoPayment>(
  payments: readonly Own[],
  assetCode: string,
  now = Date.now(),
): Own | undefined {
  const ofAsset = payments.filter(({ callback }) => callback.assetCode === assetCode);
  const isAt = (standing: 'unconfirmed' | 'uncertain') =>
    ofAsset.find((payment) => standingOf(payment, now) === standing);
  return isAt('unconfirmed') ?? isAt('uncertain');
}

type Question = Parameters<typeof askUser>;

const SAME_ORDER: Question = [
  'Your payment may be on its way',
  'We have not heard how your last payment for this order ended. Please look at your bank account first, and do not pay again if the amount was debited.',
  { yes: 'I did not pay', no: 'Cancel' },
];
/** The sister platform opens another order once the last one has been paid, or has failed. */
const NEW_ORDER: Question = [
  'You may have paid already',
  'We have not heard how your last payment for this investment ended, and this is a new order. Please look at your bank account first: if the amount was debited, you would be investing a second time.',
  { yes: 'Pay new order', no: 'Cancel' },
];
const AFTER_UNCONFIRMED: Question = [
  'You have paid for your last order',
  'Only its confirmation is outstanding. This is a new order: if you pay for it, you are investing a second time.',
  { yes: 'Pay new order', no: 'Cancel' },
];

type Notice = Parameters<typeof tellUser>;

export const ALREADY_PAID: Notice = [
  'This order is paid',
  'Kivo may take a while to show that. You do not need to pay again.',
];
/** For a user who has approved the last payment after closing its checkout. */
export const LAST_APPROVED: Notice = [
  'Your last payment may be on its way',
  'We are waiting for it, and Kivo may show it as failed until it arrives. Please look at your bank account before you pay again.',
];

/** What to ask before an order is paid, after an earlier payment that isn't cleared up. */
export function questionBefore(
  orderId: string,
  earlier: KivoPayment,
  now = Date.now(),
): Question | undefined {
  const isUnconfirmed = standingOf(earlier, now) === 'unconfirmed';
  if (earlier.orderId === orderId) return isUnconfirmed ? undefined : SAME_ORDER;
  return isUnconfirmed ? AFTER_UNCONFIRMED : NEW_ORDER;
}
