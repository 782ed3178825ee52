import type { askUser } from '../askUser';
import type { KivoPayment } from './kivoPayment';

/** It covers the app, unless it has closed without telling us. */
const isAtCheckout = ({ stage, isSlow }: KivoPayment): boolean => stage === 'paying' && !isSlow;

/** For a second press, or one on a page that still offers an order whose payment has failed. */
export const isOutdatedPress = (orderId: string, payments: readonly KivoPayment[]): boolean =>
  payments.some(
    (payment) =>
      isAtCheckout(payment) || (payment.stage === 'failing' && payment.orderId === orderId),
  );

const mayBePaid = (payment: KivoPayment): boolean =>
  !payment.isOvertaken &&
  (payment.stage === 'uncertain' || (payment.stage === 'paying' && !isAtCheckout(payment)));

/**
 * The payment that has to be cleared up before the same investment is paid again: the sister platform's
 * page doesn't know of it.
 */
export function findEarlierPayment<Payment extends KivoPayment>(
  payments: readonly Payment[],
  assetCode: string,
): Payment | undefined {
  const ofAsset = payments.filter(({ callback }) => callback.assetCode === assetCode);
  return ofAsset.find(({ stage }) => stage === 'paid') ?? ofAsset.find(mayBePaid);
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

/** What to ask before an order is paid. Nobody is asked twice about the same one. */
export function questionBefore(orderId: string, earlier: KivoPayment): Question | undefined {
  if (earlier.orderId !== orderId) return NEW_ORDER;
  return earlier.isDenied ? undefined : SAME_ORDER;
}
