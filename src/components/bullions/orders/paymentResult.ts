import type { BullionPaymentState, PartnerResponse } from '@/api/bullionRecords';
import type { Result } from './tellResult';

/** What the checkout reported. Only the partner knows whether the order has been paid. */
export type CheckoutOutcome = 'paid' | 'notPaid' | 'unknown';

interface Payment {
  checkout: CheckoutOutcome;
  grams?: number;
  productName: string;
}

const FAILED = 'Something went wrong...';
const UNSUCCESSFUL = 'Your purchase was unsuccessful.';

const PENDING: Result = {
  status: 'pending',
  title: 'Payment Incomplete',
  description: 'In case amount has been debited, check your portfolio after 10 minutes.',
  cta: 'Retry',
};

const UNKNOWN: Result = {
  status: 'pending',
  title: 'Your payment may be on its way',
  description:
    'We could not confirm your payment, but it may have been made. We keep checking, and will tell you. Please look at your bank account before you pay again.',
  cta: 'Got it',
};

/**
 * What the user is told after the checkout. `response` is undefined if the order's status couldn't
 * be read; `event` is the ending of the event to log.
 */
export function paymentResult(
  response: PartnerResponse<BullionPaymentState> | undefined,
  { checkout, grams = 0, productName }: Payment,
): { result: Result; event?: string } {
  const status = response?.data?.payment_status ?? '';
  const event = response && 'Error';
  const pending = checkout === 'unknown' ? UNKNOWN : PENDING;
  switch (status) {
    case 'SUCCESS':
      return {
        event: 'Done',
        result: {
          status: 'success',
          title: 'All done!',
          description: `${grams} gm of ${productName.toLowerCase()} has been added to your portfolio`,
          cta: 'Got it',
        },
      };
    case 'PENDING':
      return { event: 'Pending', result: pending };
    case 'FAILED':
      return {
        event: 'Failed',
        result: { status: 'failed', title: FAILED, description: UNSUCCESSFUL, cta: 'Retry' },
      };
  }
  // Money may have been debited, even if the checkout was closed: this must not read as a failure.
  if (!status && (checkout !== 'notPaid' || !response)) return { event, result: pending };
  const reason = response?.success ? '' : response?.message;
  return {
    event,
    result: {
      status: status.toLowerCase() || 'failed',
      title: FAILED,
      description: reason || UNSUCCESSFUL,
      cta: 'Got it',
    },
  };
}
