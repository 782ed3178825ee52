import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import type { RazorpaySuccess } from '@/platform/sdk/razorpay';
import { logError } from '@/utils/logError';

/**
 * "unclear" is a response that says nothing reliable about the payment, "lost" a failed request.
 * After either the user has paid and the order may not show it, so the report must be sent again.
 */
export type ReportResult =
  | { outcome: 'confirmed' }
  | { outcome: 'declined' | 'unclear'; paymentStatus?: string }
  | { outcome: 'lost'; error: unknown };

interface Payment {
  /** Our order id, not the gateway's. */
  orderId: string;
  isin: string;
  receipt: RazorpaySuccess;
  /** Called once for every report sent, unless the user has signed out. */
  onResult(result: ReportResult, isRetry: boolean): void;
}

export interface UnreportedPayment extends Payment {
  hasSignedOut(): boolean;
  /** The report that is under way. */
  sending?: Promise<void>;
}

// The host learns of a payment only from our report, so these outlive the payment screen.
let payments: UnreportedPayment[] = [];

function unreportedPayments(): UnreportedPayment[] {
  payments = payments.filter(({ hasSignedOut }) => !hasSignedOut());
  return payments;
}

export const isSettled = ({ outcome }: ReportResult) =>
  outcome === 'confirmed' || outcome === 'declined';

async function postReport({ isin, receipt }: Payment): Promise<ReportResult> {
  try {
    const { data } = await UnlistedEquityService.razorpayPaymentCallback({
      isin,
      data: { platform: 'app', ...receipt },
    });
    const paymentStatus = data.data?.paymentStatus;
    if (data.success && paymentStatus === 'success') return { outcome: 'confirmed' };
    const isDeclined = !!paymentStatus && paymentStatus !== 'success';
    return { outcome: isDeclined ? 'declined' : 'unclear', paymentStatus };
  } catch (error) {
    logError('Payment Report (Error):', error);
    return { outcome: 'lost', error };
  }
}

function send(payment: UnreportedPayment, isRetry: boolean): Promise<void> {
  payment.sending ??= postReport(payment)
    .then((result) => {
      payment.sending = undefined;
      if (isSettled(result)) payments = payments.filter((other) => other !== payment);
      if (!payment.hasSignedOut()) payment.onResult(result, isRetry);
    })
    .catch((error) => logError('Payment Result (Error):', error));
  return payment.sending;
}

/** Reports a paid checkout, and keeps it until the host has confirmed or declined it. */
export function reportPayment(paid: Payment): Promise<void> {
  const payment = { ...paid, hasSignedOut: watchSignOut() };
  payments.push(payment);
  return send(payment, false);
}

/** Sends the report again, or waits for the one that is under way. */
export const resendReport = (payment: UnreportedPayment) => send(payment, true);

export const findUnreportedPayment = (orderId: string) =>
  unreportedPayments().find((payment) => payment.orderId === orderId);

/** While true, a pending order may in fact be paid: don't offer to cancel it. */
export const hasUnreportedPayment = (): boolean => unreportedPayments().length > 0;

/** Resolves with true when none is left, which includes a sign-out meanwhile. Never rejects. */
export async function reportUnreportedPayments(): Promise<boolean> {
  await Promise.all(unreportedPayments().map(resendReport));
  return !hasUnreportedPayment();
}

export const showUnconfirmedAlert = () =>
  showAlert(
    'Your payment has been made',
    'Only its confirmation is outstanding. Please do not pay again.',
  );
