import { logFailure } from '@/http/logFailure';
import { watchSignOut } from '@/http/signOutWatch';
import type { RazorpaySuccess } from '@/platform/sdk/razorpay';
import { storage } from '@/platform/storage';
import { showToast } from '@/platform/toast';
import { store } from '@/store/store';
import { createEmitter } from '@/utils/createEmitter';
import { logError } from '@/utils/logError';
import {
  isSettled,
  type ReportResponse,
  type ReportResult,
  readReportResponse,
  showPaymentStatus,
} from './reportResult';

interface Paid {
  /** Read before the checkout opens: the user may sign out while it is open. */
  userId?: string;
  orderId: string;
  receipt: RazorpaySuccess;
}

/** Whoever took the payment. It hears of every report, until its user signs out. */
interface Listener {
  onResult(result: ReportResult, isRetry: boolean): void;
  hasSignedOut(): boolean;
}

interface Progress {
  paidAt: number;
  listener?: Listener;
  /** The report that is under way. */
  sending?: Promise<void>;
}

interface Options<Target> {
  storageKey: StorageKey;
  /** The text before a failed report in the console. */
  logText: string;
  post(target: Target, body: object): Promise<{ data: ReportResponse }>;
}

/** A report that the host never accepts must not block purchases for ever. */
const MAX_AGE_MS = 24 * 60 * 60 * 1000;

type StorageKey = `unreported${string}Payments`;

/** A sign-out leaves these in the storage: a payment must not be forgotten with its session. */
export const isPaymentsKey = (key: string) => /^unreported\w+Payments$/.test(key);

export const currentUserId = () => store.getState().session.session?.userId;

/**
 * Keeps the paid checkouts of one host until it has confirmed or declined them: it learns of a
 * payment only from our report. `Target` is what the report's URL is made from.
 */
export function createPaymentReports<Target>({ storageKey, logText, post }: Options<Target>) {
  type Payment = Target & Paid & Progress;

  // Of every user: an expired session may be the very reason why a report was refused.
  let payments: Payment[] = [];
  const changes = createEmitter<void>();
  const verdicts = createEmitter<void>();

  function allPayments(): Payment[] {
    payments = payments.filter(({ paidAt }) => Date.now() - paidAt < MAX_AGE_MS);
    return payments;
  }

  const ownPayments = () => allPayments().filter(({ userId }) => userId === currentUserId());

  function save(): void {
    const records = allPayments().map(({ listener, sending, ...payment }) => payment);
    const saving =
      records.length > 0
        ? storage.setItem(storageKey, JSON.stringify(records))
        : storage.removeItem(storageKey);
    saving.catch((error) => logError('Storing a payment (Error):', error));
    changes.emit();
  }

  async function postReport(payment: Payment): Promise<ReportResult> {
    try {
      const { data } = await post(payment, { platform: 'app', ...payment.receipt });
      return readReportResponse(data);
    } catch (error) {
      logFailure(logText, error);
      return { outcome: 'lost', error };
    }
  }

  function send(payment: Payment, isRetry: boolean): Promise<void> {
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

  /** For a user who is no longer on the screen that took the payment. Silent without a verdict. */
  function showVerdict(result: ReportResult): void {
    if (result.outcome === 'confirmed') showToast('success', 'Your payment is confirmed.');
    if (result.outcome === 'declined') showPaymentStatus(result.paymentStatus);
    if (isSettled(result)) verdicts.emit();
  }

  /** Sends the report again, or waits for the one that is under way. Never rejects. */
  const resend = (payment: Payment) => send(payment, true);

  /** Resolves with true when the user has none left. Never rejects. */
  async function resendAll(): Promise<boolean> {
    await Promise.all(ownPayments().map(resend));
    return ownPayments().length === 0;
  }

  return {
    /** Reports a paid checkout for the first time. Never rejects. */
    async report(paid: Target & Paid, listener: Listener): Promise<void> {
      const payment = { ...paid, paidAt: Date.now(), listener };
      payments.push(payment);
      save();
      if (!listener.hasSignedOut()) await send(payment, false);
    },

    /** After a start or a sign-in, reports what was left over from before it. Never rejects. */
    async resume(): Promise<void> {
      try {
        const stored: Payment[] = JSON.parse((await storage.getItem(storageKey)) ?? '[]');
        const known = payments.map(({ orderId }) => orderId);
        payments.push(...stored.filter(({ orderId }) => !known.includes(orderId)));
        if (payments.length > 0) save();
      } catch (error) {
        logError('Reading stored payments (Error):', error);
      }
      await resendAll();
    },

    /** The signed-in user's payments that still await a verdict. */
    unreported: ownPayments,
    resend,
    resendAll,
    showVerdict,
    /** Called when a payment joins or leaves `unreported`. */
    onChange: changes.subscribe,
    /** Called after `showVerdict`, so that an open page can reload its orders. */
    onLateVerdict: verdicts.subscribe,
  };
}
