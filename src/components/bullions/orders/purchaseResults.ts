import { createResult, FAILED, nameOf, type Result, type Traded } from './result';

/** What the checkout has said. After "unknown" the payment may have been made. */
export type CheckoutOutcome = 'paid' | 'notPaid' | 'unknown';

/** The part of a purchase that its user is told about. */
export interface Bought extends Traded {
  grams?: number;
  /** Absent until the checkout has closed, and for ever if it was cut off. */
  checkout?: CheckoutOutcome;
  /** What the partner has last said of the payment. */
  status?: string;
}

const CHECK_PORTFOLIO = 'In case amount has been debited, check your portfolio after 10 minutes.';
const KEEP_CHECKING =
  'but it may have been made. We keep checking, and will tell you. Please look at your bank account before you pay again.';

export function successResult({ grams = 0, productName }: Bought): Result {
  const description = `${grams} gm of ${productName.toLowerCase()} has been added to your portfolio`;
  return createResult(description, { status: 'success', title: 'All done!', description });
}

export const failureResult = (purchase: Bought): Result =>
  createResult(`Your purchase of ${nameOf(purchase)} was unsuccessful.`, {
    ...FAILED,
    description: 'Your purchase was unsuccessful.',
    cta: 'Retry',
  });

/** For a user who has left before the checkout could open. */
export function interruptedResult(purchase: Bought): Result {
  const description = `Your purchase of ${nameOf(purchase)} was interrupted. Nothing has been paid.`;
  return createResult(description, { ...FAILED, description });
}

/**
 * For a checkout that has closed, while the partner doesn't say how the payment has ended. `reason` is
 * the partner's.
 */
export function unfinishedResult(purchase: Bought, reason?: string): Result {
  const { checkout, status } = purchase;
  const name = nameOf(purchase);
  if (checkout === 'unknown') {
    return createResult(`We could not confirm your purchase of ${name}, ${KEEP_CHECKING}`, {
      status: 'pending',
      title: 'Your payment may be on its way',
      description: `We could not confirm your payment, ${KEEP_CHECKING}`,
    });
  }
  // Money may have been debited, even if the checkout was closed: this must not read as a failure.
  if (checkout === 'paid' || status === undefined || status === 'PENDING') {
    return createResult(`Your purchase of ${name} is not finished. ${CHECK_PORTFOLIO}`, {
      status: 'pending',
      title: 'Payment Incomplete',
      description: CHECK_PORTFOLIO,
      cta: 'Retry',
    });
  }
  const { text, popup } = failureResult(purchase);
  return createResult(text, {
    ...FAILED,
    status: status.toLowerCase() || FAILED.status,
    description: reason || popup.description,
  });
}
