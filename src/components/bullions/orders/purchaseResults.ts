import { outcomeOf, type PaymentOutcome } from '@/services/payments/outcome';
import { isRefusedStatus } from '../gatewayWords';
import { createResult, FAILED, type Result } from './result';

/** The part of a purchase that its user is told about. */
export interface Bought {
  /** Such as "gold for ₹500". */
  name: string;
  productName: string;
  grams?: number;
}

/** What the partner says of a payment. */
export interface PaymentStatus {
  /** Absent if it couldn't be read. */
  status?: string;
  reason?: string;
}

const IS_REFUSAL: Record<PaymentOutcome, boolean> = { paid: false, rejected: true, failed: true };

/** Any other word is no refusal: the payment may be slow. After an "error", money may have moved. */
export function isRefused(status: string): boolean {
  const outcome = outcomeOf(status);
  return outcome ? IS_REFUSAL[outcome] : isRefusedStatus(status) && !/error/i.test(status);
}

const CHECK_PORTFOLIO = 'In case amount has been debited, check your portfolio after 10 minutes.';
const UNSUCCESSFUL = 'Your purchase was unsuccessful.';

export function successResult({ grams = 0, productName }: Bought): Result {
  const description = `${grams} gm of ${productName.toLowerCase()} has been added to your portfolio`;
  return createResult(description, { status: 'success', title: 'All done!', description });
}

/** For a payment that nobody has refused. Money may have been debited, even if the checkout was closed. */
export const pendingResult = ({ name }: Bought): Result =>
  createResult(`Your purchase of ${name} is not finished. ${CHECK_PORTFOLIO}`, {
    status: 'pending',
    title: 'Payment Incomplete',
    description: CHECK_PORTFOLIO,
    cta: 'Retry',
  });

export function failureResult({ name }: Bought, { status = '', reason }: PaymentStatus): Result {
  const isPlain = status === 'FAILED';
  return createResult(`Your purchase of ${name} was unsuccessful.`, {
    ...FAILED,
    status: status.toLowerCase() || FAILED.status,
    description: (!isPlain && reason) || UNSUCCESSFUL,
    cta: isPlain ? 'Retry' : 'Got it',
  });
}

/** For a user who has left before the checkout could open. */
export function interruptedResult({ name }: Bought): Result {
  const description = `Your purchase of ${name} was interrupted. Nothing has been paid.`;
  return createResult(description, { ...FAILED, description });
}
