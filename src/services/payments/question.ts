import { errorMessage, HttpError, isTemporary, isTurnedDown } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { onSignOut } from '@/http/signOutWatch';
import type { RazorpaySuccess } from '@/platform/sdk/razorpay';
import type { Question } from '../journal/createFollower';
import type { PaymentEvent } from './nextPayment';
import { isAwaited, outcomeOf, type PaymentOutcome } from './outcome';
import {
  APPROVAL_MS,
  findUnreported,
  isApproved,
  lastOf,
  mayArrive,
  type Payment,
  type PaymentStanding,
  standingOf,
  type TransferAccount,
  wasReported,
} from './payment';
import {
  isSettled,
  type ReportResponse,
  type ReportResult,
  readReportResponse,
} from './reportResult';

/** How the host of an order is asked about its payment. */
export interface PaymentHost {
  /** Sends the body of a report. */
  report(body: object): Promise<{ data: ReportResponse }>;
  /** Its word for the status of the order, if it lists it. Not every host can be asked. */
  fetchStatus?(): Promise<string | undefined>;
  /** Tells the host that the order is paid by bank transfer. Rejects if it refuses. */
  chooseTransfer?(): Promise<TransferAccount | undefined>;
}

type ReportListener = (result: ReportResult) => void;

/** By the id of the record. */
const listeners = new Map<string, ReportListener>();
onSignOut(() => listeners.clear());

/** Hears of the first report of a payment, and of the one that settles it. For analytics. */
export const onReport = (id: string, listener: ReportListener) => void listeners.set(id, listener);

/** What analytics get: the receipt, or a lost report's failure without the response's headers or body. */
export function describeReport(result: ReportResult, receipt: object): object {
  if (result.outcome !== 'lost') return receipt;
  const { error } = result;
  if (!(error instanceof HttpError)) return { name: 'Error', message: 'Something went wrong' };
  const { name, message, code, response } = error;
  return { name, message, code, status: response?.status };
}

async function sendReport(host: PaymentHost, receipt: RazorpaySuccess): Promise<ReportResult> {
  try {
    const { data: body } = await host.report({ platform: 'app', ...receipt });
    if (body.success !== false || body.data?.paymentStatus) return readReportResponse(body);
    throw new HttpError('refused', { status: 200, headers: {}, data: body });
  } catch (error) {
    logFailure('Payment Report (Error):', error);
    return { outcome: 'lost', error };
  }
}

async function fetchListed(
  payment: Payment,
  { fetchStatus }: PaymentHost,
): Promise<PaymentEvent | undefined> {
  const status = await fetchStatus?.();
  const outcome = outcomeOf(status);
  if (outcome) return { type: 'listed', outcome };
  // What the user has approved would be there by now. A word that we don't know is no refusal.
  const isLost = isAwaited(status) && isApproved(payment) && !mayArrive(payment, Date.now());
  return isLost ? { type: 'listed', outcome: 'failed' } : undefined;
}

/** Its "failed" may be about an earlier try. */
const asReceived = (outcome?: PaymentOutcome): 'paid' | 'rejected' | undefined =>
  outcome === 'failed' ? undefined : outcome;

const fetchOutcome = async (host: PaymentHost): Promise<PaymentOutcome | undefined> =>
  host.fetchStatus?.().then(outcomeOf, () => undefined);

/** Whether the host shows the money by itself. */
const fetchReceived = async (host: PaymentHost) => asReceived(await fetchOutcome(host));

/**
 * Whether a host that refuses a receipt again means it: at first it may not know of the order yet, and its
 * "failed" may be about an earlier try.
 */
function isRefusalFinal(payment: Payment, host: PaymentHost, outcome?: PaymentOutcome): boolean {
  const age = Date.now() - (lastOf(payment, 'paid')?.at ?? 0);
  return host.fetchStatus ? outcome === 'failed' && age > APPROVAL_MS : age > 60_000;
}

async function report(
  payment: Payment & { id: string },
  host: PaymentHost,
  receipt: RazorpaySuccess,
): Promise<PaymentEvent> {
  const { razorpay_payment_id: paymentId } = receipt;
  const isRepeated = wasReported(payment, paymentId);
  const result = await sendReport(host, receipt);
  if (isSettled(result) || !isRepeated) listeners.get(payment.id)?.(result);
  if (isSettled(result) && !isRepeated) return { type: 'reported', paymentId, result };
  // Its response may have been lost on the way back, and the order rejected since.
  const outcome = await fetchOutcome(host);
  const error = result.outcome === 'lost' ? result.error : undefined;
  const isRefused = isRepeated && isTurnedDown(error) && !isTemporary(error);
  if (isRefused && isRefusalFinal(payment, host, outcome)) {
    return host.fetchStatus
      ? { type: 'reported', paymentId, result: { outcome: 'declined' } }
      : { type: 'reportRefused', paymentId };
  }
  return { type: 'reported', paymentId, result, listed: asReceived(outcome) };
}

/** The choice is repeated until the host has answered: its response may have been lost. */
async function switchToTransfer(payment: Payment, host: PaymentHost): Promise<PaymentEvent> {
  try {
    const account = await host.chooseTransfer?.();
    // Meanwhile the money of a closed checkout may have come.
    const outcome = mayArrive(payment, Date.now()) ? await fetchReceived(host) : undefined;
    return outcome ? { type: 'listed', outcome } : { type: 'transferAwaited', account };
  } catch (error) {
    const isAnswered = error instanceof HttpError && error.response !== undefined;
    if (isTemporary(error) || !(isTurnedDown(error) || isAnswered)) throw error;
    // The last choice may have arrived although its response was lost, and then the amount.
    const outcome = await fetchReceived(host);
    if (outcome) return { type: 'listed', outcome };
    return { type: 'transferRefused', reason: errorMessage(error) };
  }
}

/** While a payment stands like this, only its host can say how it has ended. */
const ASKED: readonly PaymentStanding[] = ['uncertain', 'justClosed', 'transfer'];

/** What its host is asked about a payment, or asked to do: to take a receipt, or a way to pay. */
export function paymentQuestion(
  payment: Payment & { id: string },
  host: PaymentHost,
  now = Date.now(),
): Question<PaymentEvent> | undefined {
  const receipt = findUnreported(payment);
  if (receipt) {
    const about = `receipt ${receipt.razorpay_payment_id}`;
    return { about, send: () => report(payment, host, receipt) };
  }
  const standing = standingOf(payment, now);
  if (standing === 'switching')
    return { about: standing, send: () => switchToTransfer(payment, host) };
  const isAsked = host.fetchStatus && ASKED.includes(standing);
  // After each checkout, the host is asked at short intervals again.
  const about = `${standing} ${lastOf(payment, 'closed')?.at ?? ''}`;
  return isAsked ? { about, send: () => fetchListed(payment, host) } : undefined;
}
