import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { logFailure } from '@/http/logFailure';
import { watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import type { RazorpaySuccess } from '@/platform/sdk/razorpay';
import { storage } from '@/platform/storage';
import { showToast } from '@/platform/toast';
import { store } from '@/store/store';
import { createEmitter } from '@/utils/createEmitter';
import { logError } from '@/utils/logError';

/**
 * "unclear" is a response that says nothing final about the payment, "lost" a failed request.
 * After either the user has paid and the order may not show it, so the report must be sent again.
 */
export type ReportResult =
  | { outcome: 'confirmed' }
  | { outcome: 'declined' | 'unclear'; paymentStatus?: string }
  | { outcome: 'lost'; error: unknown };

interface Payment {
  userId?: string;
  /** Our order id, not the gateway's. */
  orderId: string;
  isin: string;
  receipt: RazorpaySuccess;
  paidAt: number;
}

/** The screen that took the payment. It hears of every report, until its user signs out. */
interface Listener {
  onResult(result: ReportResult, isRetry: boolean): void;
  hasSignedOut(): boolean;
}

interface UnreportedPayment extends Payment {
  listener?: Listener;
  /** The report that is under way. */
  sending?: Promise<void>;
}

const STORAGE_KEY = 'unreportedSharePayments';
/** A report that the host never accepts must not block purchases for ever. */
const MAX_AGE_MS = 24 * 60 * 60 * 1000;
/** The gateway's states on the way to a verdict. */
const OPEN_STATUSES = ['success', 'pending', 'created', 'authorized'];

// The host learns of a payment only from our report. The stored copy outlasts a restart; this one
// outlasts a sign-out, which clears the storage, until the same user is back.
let payments: UnreportedPayment[] = [];

export const currentUserId = () => store.getState().session.session?.userId;

function ownPayments(): UnreportedPayment[] {
  payments = payments.filter(({ paidAt }) => Date.now() - paidAt < MAX_AGE_MS);
  return payments.filter(({ userId }) => userId === currentUserId());
}

function save(): void {
  const own = ownPayments().map(({ listener, sending, ...payment }) => payment);
  const saving =
    own.length > 0
      ? storage.setItem(STORAGE_KEY, JSON.stringify(own))
      : storage.removeItem(STORAGE_KEY);
  saving.catch((error) => logError('Storing a payment (Error):', error));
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
    const isDeclined = !!paymentStatus && !OPEN_STATUSES.includes(paymentStatus);
    return { outcome: isDeclined ? 'declined' : 'unclear', paymentStatus };
  } catch (error) {
    logFailure('Payment Report (Error):', error);
    return { outcome: 'lost', error };
  }
}

function send(payment: UnreportedPayment, isRetry: boolean): Promise<void> {
  const hasSignedOut = watchSignOut();
  payment.sending ??= postReport(payment)
    .then((result) => {
      payment.sending = undefined;
      if (hasSignedOut()) return;
      if (isSettled(result)) {
        payments = payments.filter((other) => other !== payment);
        save();
      }
      const { listener } = payment;
      if (listener && !listener.hasSignedOut()) listener.onResult(result, isRetry);
      else showVerdict(result);
    })
    .catch((error) => logError('Payment Result (Error):', error));
  return payment.sending;
}

/** Reports a paid checkout, and keeps it until the host has confirmed or declined it. */
export async function reportPayment(paid: Omit<Payment, 'paidAt'>, listener: Listener) {
  const payment = { ...paid, paidAt: Date.now(), listener };
  payments.push(payment);
  if (listener.hasSignedOut()) return;
  save();
  await send(payment, false);
}

/** Sends the report again, or waits for the one that is under way. */
export const resendReport = (payment: UnreportedPayment) => send(payment, true);

export const findUnreportedPayment = (orderId: string) =>
  ownPayments().find((payment) => payment.orderId === orderId);

/** While true, a pending order may in fact be paid: don't offer to cancel it. */
export const hasUnreportedPayment = (): boolean => ownPayments().length > 0;

/** Resolves with true when the user has none left. Never rejects. */
export async function reportUnreportedPayments(): Promise<boolean> {
  await Promise.all(ownPayments().map(resendReport));
  return !hasUnreportedPayment();
}

/** After a start or a sign-in, reports what was left over from before it. Never rejects. */
export async function resumeUnreportedPayments(): Promise<void> {
  try {
    const stored: Payment[] = JSON.parse((await storage.getItem(STORAGE_KEY)) ?? '[]');
    const forgotten = stored.filter(({ orderId }) => !findUnreportedPayment(orderId));
    payments.push(...forgotten);
    if (stored.length > 0 || hasUnreportedPayment()) save();
  } catch (error) {
    logError('Reading stored payments (Error):', error);
  }
  await reportUnreportedPayments();
}

export function showPaymentStatus(status?: string): void {
  showAlert('', status ? `Payment Status: ${status}` : 'Something went wrong');
}

const verdicts = createEmitter<void>();

/** Lets an open share page reload its orders, which would still list the payment's as pending. */
export const onLateVerdict = verdicts.subscribe;

/** For a user who is no longer on the payment screen. Shows nothing without a verdict. */
export function showVerdict(result: ReportResult): void {
  if (result.outcome === 'confirmed') showToast('success', 'Your payment is confirmed.');
  if (result.outcome === 'declined') showPaymentStatus(result.paymentStatus);
  if (isSettled(result)) verdicts.emit();
}

export const showUnconfirmedAlert = () =>
  showAlert(
    'Your payment has been made',
    'Only its confirmation is outstanding. Please do not pay again.',
  );
