import { HttpError } from '@/http/HttpError';
import { logFailure } from '@/http/logFailure';
import { onSignOut } from '@/http/signOutWatch';
import type { RazorpaySuccess } from '@/platform/sdk/razorpay';
import { type CheckoutResult, isClosedByUser, mayBePaid } from '../checkout';
import type { Question } from '../journal/createFollower';
import type { Progress, Restart } from '../journal/createJournal';
import type { Message } from '../journal/createTeller';
import {
  confirmedMessage,
  declinedMessage,
  outstandingMessage,
  uncertainMessage,
} from './messages';
import {
  isSettled,
  type ReportResponse,
  type ReportResult,
  readReportResponse,
} from './reportResult';

/** Where an order stands from its checkout on. */
export type PaymentStage =
  | 'paying'
  /** The checkout ended without saying how. */
  | 'uncertain'
  /** The gateway has the money, and the host hasn't confirmed the order. */
  | 'paid'
  | 'ended';

/** The part of an order's record that is about its payment at the checkout. */
export interface PaymentRecord extends Progress {
  /** What is paid for, as the user knows it. */
  name: string;
  /** The checkout is taking long, or has closed without telling us. */
  isSlow?: boolean;
  /** The user says that they didn't pay. It may turn out otherwise. */
  isDenied?: boolean;
  /** The gateway has taken the money. */
  receipt?: RazorpaySuccess;
  /** The user knows that only the host's confirmation is outstanding. */
  isOutstanding?: boolean;
}

export type PaymentEvent =
  | { type: 'checkoutSlow' }
  | { type: 'checkoutClosed'; result: CheckoutResult }
  | { type: 'deny' }
  | { type: 'reported'; result: ReportResult }
  | Restart;

/**
 * What an event makes of a payment. Its stages are "paying" at the checkout, "uncertain" after one that
 * ended without saying how, "paid" until the host has confirmed that, and "ended"; at "switching" and
 * "transfer", the host may report that the amount has arrived. "unpaid" means that certainly no money has moved: the
 * rest is up to the product.
 */
export function nextPayment<Order extends PaymentRecord>(
  order: Order,
  event: PaymentEvent,
): Order | 'unpaid' {
  const { stage, name, isDenied } = order;
  const isOpen = stage === 'paying' || stage === 'uncertain';
  switch (event.type) {
    case 'checkoutSlow':
      return stage === 'paying' ? { ...order, isSlow: true } : order;
    case 'restart':
      return stage === 'paying' ? { ...order, stage: 'uncertain', isDenied: undefined } : order;
    case 'deny':
      return isOpen ? { ...order, stage: 'uncertain', isDenied: true } : order;
    case 'checkoutClosed':
      return isOpen ? closeCheckout(order, event.result) : order;
    case 'reported': {
      const { result } = event;
      if (!isOpen && !['paid', 'switching', 'transfer'].includes(stage)) return order;
      if (result.outcome === 'confirmed') return end(order, confirmedMessage(name));
      if (result.outcome === 'declined') {
        const untold = declinedMessage(name, result.paymentStatus, order.receipt !== undefined);
        return end(order, isDenied ? undefined : untold);
      }
      if (stage !== 'paid' || order.isOutstanding) return order;
      return { ...order, isOutstanding: true, untold: outstandingMessage(name, result) };
    }
  }
}

const end = <Order extends PaymentRecord>(order: Order, untold?: Message): Order => ({
  ...order,
  stage: 'ended',
  untold,
});

function closeCheckout<Order extends PaymentRecord>(
  order: Order,
  result: CheckoutResult,
): Order | 'unpaid' {
  const { name, isDenied } = order;
  if (result.status === 'paid') {
    const receipt = result.response;
    // The host would take a report without a payment id for a failure.
    if (!receipt.razorpay_payment_id) return { ...order, stage: 'uncertain', isDenied: undefined };
    return { ...order, stage: 'paid', receipt, isDenied: undefined };
  }
  const { failure } = result;
  if (mayBePaid(failure)) {
    const untold = uncertainMessage(name, { reason: failure.description });
    return { ...order, stage: 'uncertain', isDenied: undefined, untold };
  }
  if (!isDenied) return 'unpaid';
  // The earlier checkout may have been paid, and the host would end the order for this failure.
  const untold = isClosedByUser(failure)
    ? undefined
    : uncertainMessage(name, { reason: failure.description, isEarlier: true });
  return { ...order, stage: 'uncertain', untold };
}

/** What a page shows of a payment instead of offering another. */
export type PaymentNotice =
  { name: 'unconfirmed'; receipt: RazorpaySuccess } | { name: 'uncertain' };

export function paymentNotice(order: PaymentRecord): PaymentNotice | undefined {
  const { stage, receipt, isSlow, isDenied } = order;
  if (stage === 'paid' && receipt) return { name: 'unconfirmed', receipt };
  // What the user denies is an earlier checkout, and not the one that is open.
  const isUncertain = stage === 'paying' ? isSlow : stage === 'uncertain' && !isDenied;
  return isUncertain ? { name: 'uncertain' } : undefined;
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

interface Host {
  /** Sends the body of a report. */
  report(body: object): Promise<{ data: ReportResponse }>;
  /** Resolves with nothing while the order awaits its payment. Not every host can be asked. */
  fetchOutcome?(): Promise<'paid' | 'failed' | undefined>;
}

const REPORT_FAILED = 'Payment Report (Error):';

async function sendReport(order: PaymentRecord, { report }: Host): Promise<ReportResult> {
  try {
    return readReportResponse((await report({ platform: 'app', ...order.receipt })).data);
  } catch (error) {
    logFailure(REPORT_FAILED, error);
    return { outcome: 'lost', error };
  }
}

async function fetchResult({ fetchOutcome }: Host): Promise<ReportResult | undefined> {
  const outcome = await fetchOutcome?.();
  if (!outcome) return undefined;
  return outcome === 'paid'
    ? { outcome: 'confirmed' }
    : { outcome: 'declined', paymentStatus: outcome };
}

/** What its host is asked about a payment: to take the report of one that was made, or how it ended. */
export function paymentQuestion(
  order: PaymentRecord & { id: string },
  host: Host,
): Question<PaymentEvent> | undefined {
  const asEvent = (result?: ReportResult): PaymentEvent | undefined =>
    result && { type: 'reported', result };

  if (order.stage === 'paid') {
    const send = async () => {
      const result = await sendReport(order, host);
      if (isSettled(result) || !order.isOutstanding) listeners.get(order.id)?.(result);
      if (isSettled(result)) return asEvent(result);
      // Its response may have been lost on the way back.
      return asEvent((await fetchResult(host).catch(() => undefined)) ?? result);
    };
    return { about: order.stage, send };
  }
  const isOpen = order.stage === 'uncertain' || (order.stage === 'paying' && order.isSlow);
  if (!isOpen || !host.fetchOutcome) return undefined;
  return { about: order.stage, send: async () => asEvent(await fetchResult(host)) };
}

export const AMOUNT_ARRIVED: PaymentEvent = {
  type: 'reported',
  result: { outcome: 'confirmed' },
};
