import type { RazorpaySuccess } from '@/platform/sdk/razorpay';
import type { Progress } from '../journal/createJournal';

const MINUTE_MS = 60_000;

/** By then the gateway has told the host of a payment that was approved in the bank's or UPI app. */
export const APPROVAL_MS = 15 * MINUTE_MS;

/** No gateway keeps a checkout open for longer. */
const CHECKOUT_MS = 60 * MINUTE_MS;

/** Where the amount of a bank transfer goes. */
export interface TransferAccount {
  accountNumber?: string;
  ifsc?: string;
  /** In rupees, if the host names it. */
  amount?: number;
}

export type Fact =
  /** The user has gone to the checkout. */
  | { type: 'opened' }
  /** The checkout is taking long, or has closed without telling us. */
  | { type: 'slow' }
  /**
   * It has closed without a receipt. "unclear" is one that didn't say how, or ended with the app: the money may
   * have moved. `isReported` if the host is being told, which ends some orders.
   */
  | { type: 'closed'; how: 'byUser' | 'failed' | 'unclear'; isReported?: boolean }
  /** The gateway has taken the money. */
  | { type: 'paid'; receipt: RazorpaySuccess }
  /** The host has been sent a receipt. Without an outcome it has to be sent again. */
  | { type: 'reported'; paymentId: string; outcome?: 'confirmed' | 'refused' }
  /** The user says that they didn't pay. It may turn out otherwise. */
  | { type: 'denied' }
  /** The user says that they did. */
  | { type: 'approved' }
  /** The host says that they didn't. It may turn out otherwise. */
  | { type: 'declined' }
  | { type: 'transferChosen' }
  /** The host awaits the transfer, and the user knows where to send the amount. */
  | { type: 'transferAwaited'; account?: TransferAccount }
  | { type: 'transferRefused' }
  /** The host has the money. */
  | { type: 'received' }
  /** The host has had the money, and refunds it. */
  | { type: 'rejected' }
  /** The host says that the order isn't paid, and nothing can arrive any more. */
  | { type: 'unpaid' }
  /** The host's list and the state of the asset show the order as paid. */
  | { type: 'shown' };

export type KnownFact = Fact & { at: number };

/** The payment for an order. What is known of it only grows: where it stands follows from that. */
export interface Payment extends Progress {
  /** What is paid for, as the user knows it. */
  name: string;
  /** Oldest first. */
  facts: readonly KnownFact[];
}

export type PaymentStanding =
  /** No money has moved, and none can arrive. */
  | 'unpaid'
  | 'atCheckout'
  /** Closed without a payment a moment ago. What the user has approved elsewhere may still arrive. */
  | 'justClosed'
  /** Nobody knows whether money has moved. */
  | 'uncertain'
  /** A bank transfer has been chosen, which the host hasn't confirmed. */
  | 'switching'
  | 'transfer'
  /** The gateway has the money, and the host hasn't confirmed that. */
  | 'unconfirmed'
  /** The host has the money. Its lists may not show that yet. */
  | 'received'
  /** The host has refunded the money, or has ended the order unpaid. */
  | 'over';

type Type = Fact['type'];
type FactOf<Types extends Type> = Extract<KnownFact, { type: Types }>;

export function lastOf<Types extends Type>(
  { facts }: Pick<Payment, 'facts'>,
  ...types: Types[]
): FactOf<Types> | undefined {
  const isOfTypes = (fact: KnownFact): fact is FactOf<Types> =>
    types.some((type) => type === fact.type);
  return facts.findLast(isOfTypes);
}

export const hasFact = (payment: Pick<Payment, 'facts'>, ...types: Type[]): boolean =>
  lastOf(payment, ...types) !== undefined;

/** A checkout that has never answered counts as open. */
export const isCheckoutOpen = (payment: Payment): boolean =>
  lastOf(payment, 'opened', 'closed', 'paid')?.type === 'opened';

/** Whether the host may know of a payment by its receipt. */
export const wasReported = ({ facts }: Payment, paymentId: string): boolean =>
  facts.some((fact) => fact.type === 'reported' && fact.paymentId === paymentId);

const hasOutcome = ({ facts }: Payment, paymentId: string): boolean =>
  facts.some(
    (fact) =>
      fact.type === 'reported' && fact.paymentId === paymentId && fact.outcome !== undefined,
  );

/** The receipts that the host has neither confirmed nor refused. */
const unconfirmedReceipts = (payment: Payment): RazorpaySuccess[] =>
  payment.facts
    .flatMap((fact) => (fact.type === 'paid' ? fact.receipt : []))
    .filter(({ razorpay_payment_id: id }) => !hasOutcome(payment, id));

/** The next receipt to report. Each is sent at least once, even if the host knows of the money by itself. */
export function findUnreported(payment: Payment): RazorpaySuccess | undefined {
  const isKnown = hasFact(payment, 'received', 'rejected');
  return unconfirmedReceipts(payment).find(
    (receipt) => !isKnown || !wasReported(payment, receipt.razorpay_payment_id),
  );
}

/** A clock that has been set back since counts as a moment ago: it can't be trusted. */
const isWithin = (ms: number, at: number, now: number) => now - at < ms;

/** Whether money may still come from the last checkout, whatever the host says meanwhile. */
export function mayArrive(payment: Payment, now: number): boolean {
  const opened = lastOf(payment, 'opened');
  if (opened && isCheckoutOpen(payment)) return isWithin(CHECKOUT_MS, opened.at, now);
  const closed = lastOf(payment, 'closed');
  return closed !== undefined && isWithin(APPROVAL_MS, closed.at, now);
}

/** Whether a checkout before the last one ended without saying how. The user may have denied that wrongly. */
export const mayHaveBeenPaid = ({ facts }: Payment): boolean =>
  facts.some((fact, index) => {
    const next = facts.slice(index + 1).find(({ type }) => type === 'opened' || type === 'closed');
    const isUnclear = fact.type === 'closed' && fact.how === 'unclear';
    return next?.type === 'opened' && (isUnclear || fact.type === 'slow');
  });

/** The facts of which the last one says where a checkout has led. */
const STEPS = [
  ...(['opened', 'slow', 'closed', 'paid'] as const),
  ...(['denied', 'approved', 'declined', 'unpaid'] as const),
] as const;

/** Where a payment stands, from all that is known of it. */
export function standingOf(payment: Payment, now: number): PaymentStanding {
  if (hasFact(payment, 'rejected', 'shown')) return 'over';
  if (hasFact(payment, 'received')) return 'received';
  if (unconfirmedReceipts(payment).length > 0) return 'unconfirmed';

  const last = lastOf(payment, ...STEPS);
  if (last?.type === 'opened') return 'atCheckout';
  if (last?.type === 'slow' || last?.type === 'approved') return 'uncertain';
  if (last?.type === 'closed' && last.how === 'unclear') return 'uncertain';

  const transfer = lastOf(payment, 'transferChosen', 'transferAwaited', 'transferRefused');
  if (transfer?.type === 'transferChosen') return 'switching';
  if (hasFact(payment, 'transferAwaited')) return 'transfer';
  if (last?.type === 'paid' || last?.type === 'unpaid') return 'over'; // it was refused
  return mayArrive(payment, now) ? 'justClosed' : 'unpaid';
}

/** Whether its order can be paid, as far as the payment is concerned. */
export const isFree = (standing: PaymentStanding): boolean =>
  standing === 'unpaid' || standing === 'justClosed' || standing === 'transfer';

/** What a page shows of a payment instead of offering another. */
export type PaymentNotice =
  | { name: 'unconfirmed'; receipt: RazorpaySuccess }
  | { name: 'uncertain' }
  /** The host hasn't confirmed the choice of a bank transfer. */
  | { name: 'switching' };

export function paymentNotice(payment: Payment, now = Date.now()): PaymentNotice | undefined {
  const name = standingOf(payment, now);
  const [receipt] = unconfirmedReceipts(payment);
  if (name === 'unconfirmed' && receipt) return { name, receipt };
  return name === 'uncertain' || name === 'switching' ? { name } : undefined;
}

/** Before another order of the same asset, the user has to say whether they approved this payment. */
export function mayBeApproved(payment: Payment, now = Date.now()): boolean {
  const standing = standingOf(payment, now);
  // Who has chosen a transfer may have gone to the checkout since.
  const isClosed =
    standing === 'justClosed' || (standing === 'transfer' && mayArrive(payment, now));
  return isClosed && !isDenied(payment);
}

export const isDenied = (payment: Payment): boolean =>
  lastOf(payment, 'opened', 'denied')?.type === 'denied';
