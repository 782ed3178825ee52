import { showAlert } from '@/platform/alert';

/**
 * "unclear" is a response that says nothing final about the payment, "lost" a failed request.
 * After either the user has paid and the order may not show it, so the report must be sent again.
 */
export type ReportResult =
  | { outcome: 'confirmed' }
  | { outcome: 'declined' | 'unclear'; paymentStatus?: string }
  | { outcome: 'lost'; error: unknown };

export interface ReportResponse {
  success?: boolean;
  data?: { paymentStatus?: string };
}

/** The gateway's states on the way to a verdict. */
const OPEN_STATUSES = ['success', 'pending', 'created', 'authorized'];

export function readReportResponse({ success, data }: ReportResponse): ReportResult {
  const paymentStatus = data?.paymentStatus;
  if (success && paymentStatus === 'success') return { outcome: 'confirmed' };
  const isDeclined = !!paymentStatus && !OPEN_STATUSES.includes(paymentStatus);
  return { outcome: isDeclined ? 'declined' : 'unclear', paymentStatus };
}

export const isSettled = ({ outcome }: ReportResult) =>
  outcome === 'confirmed' || outcome === 'declined';

const FALLBACK = 'Something went wrong';
const PAID = 'Your payment has been made';
const DO_NOT_PAY_AGAIN = 'Only its confirmation is outstanding. Please do not pay again.';

const statusText = (status?: string) => (status ? `Payment Status: ${status}` : FALLBACK);

export const showPaymentStatus = (status?: string) => showAlert('', statusText(status));

export const showUnconfirmedAlert = () => showAlert(PAID, DO_NOT_PAY_AGAIN);

const KEEP_CHECKING = 'We keep checking, and will tell you.';
const CHECK_BANK = 'Please look at your bank account before you pay again.';

interface Uncertainty {
  /** An earlier payment of the order is meant. */
  isEarlier: boolean;
  /** Not every host can be asked what has become of an order. */
  isFollowed: boolean;
}

/** `reason` is the gateway's text. */
export const showUncertainAlert = (
  reason: string | undefined,
  { isEarlier, isFollowed }: Uncertainty,
) =>
  showAlert(
    `Your ${isEarlier ? 'earlier ' : ''}payment may be on its way`,
    [reason, isFollowed && KEEP_CHECKING, CHECK_BANK].filter(Boolean).join(' '),
  );
