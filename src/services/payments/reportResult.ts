import { outcomeOf } from './outcome';

/**
 * What a host makes of the report of a payment. "unclear" is a response that says nothing final, "lost" a
 * failed request: after either the order may not show the payment, so the report is sent again.
 */
export type ReportResult =
  | { outcome: 'confirmed' }
  | { outcome: 'declined' | 'unclear'; paymentStatus?: string }
  | { outcome: 'lost'; error: unknown };

export interface ReportResponse {
  success?: boolean;
  data?: { paymentStatus?: string };
}

export function readReportResponse({ success, data }: ReportResponse): ReportResult {
  const paymentStatus = data?.paymentStatus;
  const outcome = outcomeOf(paymentStatus);
  if (outcome === 'paid' && success) return { outcome: 'confirmed' };
  const isDeclined = outcome === 'failed' || outcome === 'rejected';
  return { outcome: isDeclined ? 'declined' : 'unclear', paymentStatus };
}

export const isSettled = ({ outcome }: ReportResult) =>
  outcome === 'confirmed' || outcome === 'declined';
