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

/** One for the same investment, which its host hasn't confirmed. */
export const findUnconfirmed = <Own extends KivoPayment>(
  payments: readonly Own[],
  assetCode: string,
  now = Date.now(),
): Own | undefined =>
  payments.find(
    (payment) =>
      payment.callback.assetCode === assetCode && standingOf(payment, now) === 'unconfirmed',
  );

/**
 * What may be on its way for the same investment beside an order. The gateway takes the payment of the order itself
 * once, so that is in question only if nobody has heard how it ended.
 */
export const findOthers = <Own extends KivoPayment>(
  payments: readonly Own[],
  orderId: string,
  assetCode: string,
  now = Date.now(),
): Own[] =>
  payments.filter((payment) => {
    const standing = standingOf(payment, now);
    const isOther = payment.orderId !== orderId || standing === 'uncertain';
    return payment.callback.assetCode === assetCode && isOther && standing !== 'unconfirmed';
  });

/** The sister platform opens another order once the last one has been paid, or has failed. */
export const AFTER_UNCONFIRMED: Parameters<typeof askUser> = [
  'You have paid for your last order',
  'Only its confirmation is outstanding. This is a new order: if you pay for it, you are investing a second time.',
  { yes: 'Pay new order', no: 'Cancel' },
];

export const ALREADY_PAID: Parameters<typeof tellUser> = [
  'This order is paid',
  'Kivo may take a while to show that. You do not need to pay again.',
];
