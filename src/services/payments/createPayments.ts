import { logFailure } from '@/http/logFailure';
import { watchSignOut } from '@/http/signOutWatch';
import type {
  RazorpayCheckoutOptions,
  RazorpayFailure,
  RazorpaySuccess,
} from '@/platform/sdk/razorpay';
import { showResultToast } from '@/platform/toast';
import { createEmitter } from '@/utils/createEmitter';
import { askUntilKnown } from '../askUntilKnown';
import { isClosedByUser, mayBePaid, runCheckout } from '../checkout';
import { createJournal, currentUserId, type Entry, whenJournalRestored } from '../oldJournal';
import {
  isSettled,
  type ReportResponse,
  type ReportResult,
  readReportResponse,
  showPaymentStatus,
  showUncertainAlert,
} from './reportResult';

interface Checkout<Target> {
  /** What the URL of the report is made from. */
  target: Target;
  orderId: string;
  /** What is paid for, as the user knows it. */
  name?: string;
  /** The user says that they didn't pay. It may turn out otherwise. */
  isDenied?: boolean;
  /**
   * Absent until the checkout was paid, and for ever if it ended without saying how: with the app,
   * or with a result that names no payment.
   */
  receipt?: RazorpaySuccess;
}

export type Payment<Target = unknown> = Entry & Checkout<Target>;

export type CheckoutEnd<Target> =
  | { status: 'paid'; payment: Payment<Target> & { receipt: RazorpaySuccess } }
  | { status: 'failed'; failure: RazorpayFailure }
  /** The payment stays unsettled. The user has been told, and the host must not hear of a failure. */
  | { status: 'uncertain'; failure: RazorpayFailure };

/** Whoever took the payment. It hears of every report, until its user signs out. */
interface Listener {
  onResult(result: ReportResult, isRetry: boolean): void;
  hasSignedOut(): boolean;
}

interface Options<Target> {
  /** The name in the journal. */
  kind: string;
  /** The text before a failed report in the console. */
  logText: string;
  post(target: Target, body: object): Promise<{ data: ReportResponse }>;
  /**
   * Asks the host about an order whose checkout has been cut off. Resolves with nothing while the
   * order awaits its payment. Without this, only the user can say that they didn't pay.
   */
  fetchOutcome?(target: Target, orderId: string): Promise<'paid' | 'failed' | undefined>;
}

/**
 * Takes the payments of one host, and keeps each from before its checkout until the host has
 * confirmed or declined it: it learns of a payment only from our report, or much later from the
 * gateway.
 */
export function createPayments<Target>({ kind, logText, post, fetchOutcome }: Options<Target>) {
  // A report that the host never accepts expires with its entry, or it would block purchases for ever.
  const journal = createJournal<Checkout<Target>>(kind);
  const followed = new Set<string>();
  const listeners = new Map<string, Listener>();
  const verdicts = createEmitter<void>();

  const unsettled = (): Payment<Target>[] => journal.list().filter(({ isDenied }) => !isDenied);

  async function postReport(payment: Payment<Target>): Promise<ReportResult> {
    try {
      const { data } = await post(payment.target, { platform: 'app', ...payment.receipt });
      return readReportResponse(data);
    } catch (error) {
      logFailure(logText, error);
      return { outcome: 'lost', error };
    }
  }

  async function send(payment: Payment<Target>, isRetry: boolean): Promise<void> {
    const hasSignedOut = watchSignOut();
    const result = await postReport(payment);
    // Several reports of a payment may be under way. The first verdict counts.
    if (hasSignedOut() || !journal.has(payment.id)) return;
    const listener = listeners.get(payment.id);
    if (isSettled(result)) await settle(payment);
    else void followOrder(payment);
    if (listener && !listener.hasSignedOut()) listener.onResult(result, isRetry);
    else showVerdict(result, payment);
  }

  async function settle({ id }: Payment<Target>): Promise<void> {
    listeners.delete(id);
    await journal.remove(id);
  }

  /** For a user who is no longer on the screen that took the payment. Silent without a verdict. */
  function showVerdict(result: ReportResult, { name }: { name?: string } = {}): void {
    if (result.outcome === 'confirmed') {
      const subject = name ? ` It was for ${name}.` : '';
      void showResultToast('success', `Your payment is confirmed.${subject}`);
    }
    if (result.outcome === 'declined') showPaymentStatus(result.paymentStatus);
    if (isSettled(result)) verdicts.emit();
  }

  /** Asks the host how a payment ended, even if the user says that they didn't pay. */
  async function followOrder(payment: Payment<Target>): Promise<void> {
    const { id, target, orderId } = payment;
    if (!fetchOutcome || followed.has(id)) return;
    followed.add(id);
    const outcome = await askUntilKnown(
      () => journal.has(id),
      () => fetchOutcome(target, orderId),
    );
    followed.delete(id);
    if (!outcome) return;
    const isDenied = !unsettled().some((other) => other.id === id);
    await settle(payment);
    if (outcome === 'paid') showVerdict({ outcome: 'confirmed' }, payment);
    else if (!isDenied) showVerdict({ outcome: 'declined', paymentStatus: outcome });
  }

  /** Sends the report of a paid checkout again. Never rejects. */
  const resend = (payment: Payment<Target>) => send(payment, true);

  /** Resolves with true when the user has none left. Never rejects. */
  async function resendAll(): Promise<boolean> {
    await Promise.all(unsettled().map((payment) => payment.receipt && resend(payment)));
    return unsettled().length === 0;
  }

  return {
    /** Opens the checkout, and resolves when it has closed. Pass a paid one to `report`. */
    async checkOut(
      order: Pick<Checkout<Target>, 'orderId' | 'target' | 'name'>,
      options: RazorpayCheckoutOptions,
    ): Promise<CheckoutEnd<Target>> {
      const earlier = journal.list().find(({ orderId }) => orderId === order.orderId);
      const payment = await journal.add(order);
      if (earlier) await journal.remove(earlier.id);

      const checkout = await runCheckout(options);
      if (checkout.status === 'paid') {
        const receipt = checkout.response;
        await journal.update(payment.id, {
          receipt: receipt.razorpay_payment_id ? receipt : undefined,
          isDenied: undefined,
        });
        return { status: 'paid', payment: { ...payment, receipt } };
      }
      const { failure } = checkout;
      if (!mayBePaid(failure)) {
        if (!earlier) {
          await settle(payment);
          return checkout;
        }
        // The earlier checkout may have been paid, and the host would end the order for this failure.
        await journal.update(payment.id, { isDenied: earlier.isDenied });
      }
      if (payment.userId === currentUserId() && !isClosedByUser(failure)) {
        showUncertainAlert(failure.description, {
          isEarlier: !mayBePaid(failure),
          isFollowed: fetchOutcome !== undefined,
        });
      }
      void followOrder(payment);
      return { status: 'uncertain', failure };
    },

    /** Reports a paid checkout for the first time. Never rejects. */
    async report(payment: Payment<Target>, listener: Listener): Promise<void> {
      // The host would take a report without a payment id for a failure.
      if (!payment.receipt?.razorpay_payment_id) return void followOrder(payment);
      listeners.set(payment.id, listener);
      // Otherwise it is sent at the next sign-in of its user.
      if (!listener.hasSignedOut()) await send(payment, false);
    },

    /** After a start or a sign-in, settles what was left over from before it. Never rejects. */
    async resume(): Promise<void> {
      await whenJournalRestored();
      for (const payment of journal.list()) if (!payment.receipt) void followOrder(payment);
      await resendAll();
    },

    /** The user says that a checkout which has been cut off was not paid. */
    deny: ({ id }: Payment<Target>) => journal.update(id, { isDenied: true }),

    /** For a payment that no longer matters. */
    forget: settle,

    /** Like `unsettled`, with those that the user says they didn't make. */
    unsettledOrDenied: journal.list,
    /** The signed-in user's payments without a verdict, from the opening of the checkout on. */
    unsettled,
    resend,
    resendAll,
    showVerdict,
    /** Called when `unsettled` may have changed. */
    onChange: journal.onChange,
    /** Called after `showVerdict`, so that an open page can reload its orders. */
    onLateVerdict: verdicts.subscribe,
  };
}
