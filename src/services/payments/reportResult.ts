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

export const showUnconfirmedAlert = () =>
  showAlert(
    'Your payment has been made',
    'Only its confirmation is outstanding. Please do not pay again.',
  );
