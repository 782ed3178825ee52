import type { PartnerId } from '@/api/bullionRecords';
import type { Restart } from '@/services/journal/createJournal';
import { nextPayment, type PaymentEvent } from '@/services/payments/nextPayment';
import { isAwaited as isPaymentAwaited, outcomeOf } from '@/services/payments/outcome';
import {
  type Fact,
  isCheckoutOpen,
  isDenied,
  isFree,
  lastOf,
  mayArrive,
  type Payment,
  standingOf,
} from '@/services/payments/payment';
import type { WeightChange } from '@/store/bullions/orderedWeight';
import { isRefusedStatus } from '../gatewayWords';
import {
  type Bought,
  failureResult,
  interruptedResult,
  isRefused,
  type PaymentStatus,
  pendingResult,
  successResult,
} from './purchaseResults';
import type { Result } from './result';

type Stage =
  /** Its price is being confirmed. It can't be paid yet. */
  | 'confirming'
  /** From here on, the facts of its payment say where it stands. */
  | 'payable'
  | 'ended';

/** All that is known of a purchase of gold or silver. */
export interface Purchase extends Payment, Bought {
  stage: Stage;
  orderId: PartnerId;
  productCode: string;
  /** The user's holding before and after it. */
  weights?: WeightChange;
  /** The checkout has closed, and the user has yet to hear what the partner says of the payment. */
  isAwaited?: boolean;
  /** What the partner said then. */
  status?: string;
  untold?: Result;
}

/** The gateway gives no receipt: only the partner knows whether a completed checkout has been paid. */
export type CheckoutEnd = Extract<Fact, { type: 'closed' }>['how'];

export type PurchaseEvent =
  /** Its price couldn't be confirmed, and the user knows. */
  | { type: 'abandon' }
  /** The user has left before the checkout could open. */
  | { type: 'interrupt' }
  | { type: 'checkoutNotOpened' }
  /** The partner was asked for the status of the payment. */
  | ({ type: 'checked' } & PaymentStatus)
  | Extract<PaymentEvent, { type: 'opened' | 'slow' | 'denied' | 'approved' }>
  | Extract<Fact, { type: 'closed' }>;

/** What an event makes of a purchase. One that comes too late changes nothing. */
export function nextPurchase(
  purchase: Purchase,
  event: PurchaseEvent | Restart,
  now: number,
): Purchase | undefined {
  const { stage, facts } = purchase;
  const isConfirming = stage === 'confirming';
  if (stage === 'ended') return purchase;
  switch (event.type) {
    case 'abandon':
      return isConfirming ? undefined : purchase;
    case 'interrupt':
      if (!isConfirming) return purchase;
      return { ...purchase, stage: 'ended', untold: interruptedResult(purchase) };
    case 'opened':
      if (!isConfirming) return purchase;
      return nextPayment<Purchase>({ ...purchase, stage: 'payable' }, event, now);
    case 'checkoutNotOpened':
      return isCheckoutOpen(purchase) ? undefined : purchase;
    case 'closed': {
      const { how } = event;
      const last = lastOf(purchase, 'opened', 'closed');
      // Who has gone back from the checkout may have completed it, and the gateway says so later.
      const isLate = last?.type === 'closed' && last.how !== 'unclear' && how === 'unclear';
      if (last?.type !== 'opened' && !isLate) return purchase;
      const isAwaited = how === 'unclear' || !isDenied(purchase);
      return { ...purchase, facts: [...facts, { ...event, at: now }], isAwaited };
    }
    case 'checked':
      return check(purchase, event, now);
    case 'restart':
      return isConfirming ? undefined : nextPayment(purchase, event, now);
    default:
      return isConfirming ? purchase : nextPayment(purchase, event, now);
  }
}

function check(purchase: Purchase, answer: PaymentStatus, now: number): Purchase {
  const { facts, isAwaited } = purchase;
  const { status } = answer;
  const standing = standingOf(purchase, now);
  const isUncertain = standing === 'uncertain';
  const add = (fact: Fact, change: Partial<Purchase>): Purchase => ({
    ...purchase,
    ...change,
    facts: [...facts, { ...fact, at: now }],
  });

  if (outcomeOf(status) === 'paid') {
    return add({ type: 'received' }, { stage: 'ended', status, untold: successResult(purchase) });
  }
  const isOpen = !status || isPaymentAwaited(status);
  const heard = { status, isAwaited: undefined };
  if (!isOpen && !isRefused(status)) {
    // "FLAGGED" is a word for money that has been taken, and is being checked.
    const news = isRefusedStatus(status)
      ? failureResult(purchase, answer)
      : pendingResult(purchase);
    const next = isAwaited ? { ...purchase, ...heard, untold: news } : purchase;
    // The money may be moving, even if the user has closed the checkout.
    const isNew = isFree(standing) && !isDenied(purchase);
    return isNew ? add({ type: 'closed', how: 'unclear' }, next) : next;
  }
  if (isAwaited) {
    // An order that the partner can't name is only uncertain if it may have been paid.
    const mayFollow = isOpen && (isUncertain || status !== '');
    if (mayFollow) return { ...purchase, ...heard, untold: pendingResult(purchase) };
    return add({ type: 'declined' }, { ...heard, untold: failureResult(purchase, answer) });
  }
  // For as long as money can come, the partner may be speaking of an earlier try.
  if (isOpen || mayArrive(purchase, now)) return purchase;
  const untold = isUncertain ? failureResult(purchase, answer) : purchase.untold;
  return add({ type: 'unpaid' }, { stage: 'ended', untold });
}
