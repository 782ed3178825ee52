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
  /** The user has gone to the checkout, which takes this amount, in rupees. */
  | { type: 'opened'; amount?: number }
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
  /** The host says so. */
  | { type: 'declined' }
  /** The user says that they did pay. */
  | { type: 'approved' }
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

const isWithin = (ms: number, at: number, now: number) => now - at < ms;

/** Whether money may still come from the last checkout, whatever the host says meanwhile. */
export function mayArrive(payment: Payment, now: number): boolean {
  const opened = lastOf(payment, 'opened');
  if (opened && isCheckoutOpen(payment)) return isWithin(CHECKOUT_MS, opened.at, now);
  const closed = lastOf(payment, 'closed');
  return closed !== undefined && isWithin(APPROVAL_MS, closed.at, now);
}

/** Whether a host that calls the order failed may be speaking of a checkout from before. */
export function mayMeanEarlier(payment: Payment, now: number): boolean {
  if (mayArrive(payment, now)) return true;
  const awaited = hasFact(payment, 'closed') && lastOf(payment, 'transferAwaited');
  return awaited ? isWithin(APPROVAL_MS, awaited.at, now) : false;
}

/**
 * Whether a checkout before the last one ended without saying how, or was approved as far as its user knows. They may
 * have denied the former wrongly.
 */
export const mayHaveBeenPaid = ({ facts }: Payment): boolean =>
  facts.some((fact, index) => {
    const next = facts.slice(index + 1).find(({ type }) => type === 'opened' || type === 'closed');
    const isUnclear = fact.type === 'closed' && fact.how === 'unclear';
    return (
      next?.type === 'opened' && (isUnclear || fact.type === 'slow' || fact.type === 'approved')
    );
  });

/** The facts of which the last one says where a checkout has led. */
const STEPS = [
  ...(['opened', 'slow', 'closed', 'paid'] as const),
  ...(['denied', 'declined', 'unpaid'] as const),
] as const;

/** Whether the user knows that its money is on its way. */
export const isApproved = (payment: Payment): boolean =>
  lastOf(payment, 'approved', ...STEPS)?.type === 'approved';

/** Where a payment stands, from all that is known of it. */
export function standingOf(payment: Payment, now: number): PaymentStanding {
  if (hasFact(payment, 'rejected', 'shown')) return 'over';
  if (hasFact(payment, 'received')) return 'received';
  if (unconfirmedReceipts(payment).length > 0) return 'unconfirmed';

  if (isApproved(payment)) return 'uncertain';
  const last = lastOf(payment, ...STEPS);
  if (last?.type === 'opened') return 'atCheckout';
  if (last?.type === 'slow') return 'uncertain';
  if (last?.type === 'closed' && last.how === 'unclear') return 'uncertain';
  if (last?.type === 'unpaid') return 'over';

  const transfer = lastOf(payment, 'transferChosen', 'transferAwaited', 'transferRefused');
  if (transfer?.type === 'transferChosen') return 'switching';
  if (hasFact(payment, 'transferAwaited')) return 'transfer';
  if (last?.type === 'paid') return 'over'; // it was refused
  return mayArrive(payment, now) ? 'justClosed' : 'unpaid';
}

/** Also if the money of a closed checkout may still come. */
export const isUnpaid = (payment: Payment, now = Date.now()): boolean =>
  ['unpaid', 'justClosed'].includes(standingOf(payment, now));

export const awaitsTransfer = (payment: Payment, now = Date.now()): boolean =>
  standingOf(payment, now) === 'transfer';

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

/** The host ends most orders when it is told that their checkout has failed. */
export const isFailureReported = ({ facts }: Pick<Payment, 'facts'>): boolean =>
  facts.some((fact) => fact.type === 'closed' && fact.isReported);

/** The page reloads once one of them has ended. */
export const isUnsettled = (payment: Payment, now = Date.now()): boolean =>
  payment.stage === 'payable' && !['unpaid', 'received', 'over'].includes(standingOf(payment, now));

/**
 * Whether the money of a checkout may be on its way. After a decline there is nothing to ask, but who closes a
 * checkout may have approved its payment elsewhere.
 */
export function mayBeOnItsWay(payment: Payment, now = Date.now()): boolean {
  const standing = standingOf(payment, now);
  if (['atCheckout', 'uncertain', 'unconfirmed'].includes(standing)) return true;
  const closed = payment.facts.findLast(
    (fact) => fact.type === 'denied' || (fact.type === 'closed' && fact.how === 'byUser'),
  );
  return (
    closed?.type === 'closed' &&
    isWithin(APPROVAL_MS, closed.at, now) &&
    isFree(standing) &&
    !isDenied(payment)
  );
}

/** Whether the user denies a payment of which nobody has heard how it ended, and has chosen no transfer since. */
export function isDenialInDoubt(payment: Payment, now = Date.now()): boolean {
  const last = lastOf(payment, 'closed', 'slow', 'transferChosen');
  const isUnclear = last?.type === 'slow' || (last?.type === 'closed' && last.how === 'unclear');
  return isUnclear && isWithin(APPROVAL_MS, last.at, now) && isFree(standingOf(payment, now));
}

export const isDenied = (payment: Payment): boolean =>
  lastOf(payment, 'opened', 'denied', 'approved')?.type === 'denied';
