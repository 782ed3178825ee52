import type { PartnerId } from '@/api/bullionRecords';
import type { Progress, Restart } from '@/services/journal/createJournal';
import {
  type Bought,
  type CheckoutOutcome,
  failureResult,
  interruptedResult,
  successResult,
  unfinishedResult,
} from './purchaseResults';
import type { Result } from './result';

type Stage =
  /** Its price is being confirmed. It can't be paid yet. */
  | 'confirming'
  /** At the gateway's checkout. */
  | 'paying'
  /** The checkout has closed, or was cut off. Only the partner knows whether it was paid. */
  | 'checking'
  | 'ended';

/** All that is known of a purchase of gold or silver. */
export interface Purchase extends Progress, Bought {
  stage: Stage;
  orderId: PartnerId;
  productCode: string;
  /** The checkout is taking long, or has closed without telling us. */
  isSlow?: boolean;
  /** The user knows that nothing is certain yet. */
  isOutstanding?: boolean;
  /** The gateway or the user says that nothing was paid. It may turn out otherwise. */
  isDenied?: boolean;
  untold?: Result;
}

interface Check {
  type: 'checked';
  /** Absent if it couldn't be read. */
  status?: string;
  reason?: string;
}

export type PurchaseEvent =
  /** Its price couldn't be confirmed, and the user knows. */
  | { type: 'abandon' }
  /** The user has left before the checkout could open. */
  | { type: 'interrupt' }
  | { type: 'pay' }
  | { type: 'checkoutNotOpened' }
  | { type: 'checkoutSlow' }
  | { type: 'checkoutClosed'; outcome: CheckoutOutcome }
  | { type: 'deny' }
  /** The partner was asked for the status of the payment. */
  | Check;

/** What an event makes of a purchase. One that comes too late changes nothing. */
export function nextPurchase(
  purchase: Purchase,
  event: PurchaseEvent | Restart,
): Purchase | undefined {
  const { stage } = purchase;
  const isOpen = stage === 'paying' || stage === 'checking';
  switch (event.type) {
    case 'abandon':
      return stage === 'confirming' ? undefined : purchase;
    case 'interrupt':
      if (stage !== 'confirming') return purchase;
      return { ...purchase, stage: 'ended', untold: interruptedResult(purchase) };
    case 'pay':
      return stage === 'confirming' ? { ...purchase, stage: 'paying' } : purchase;
    case 'checkoutNotOpened':
      return stage === 'paying' ? undefined : purchase;
    case 'checkoutSlow':
      return stage === 'paying' ? { ...purchase, isSlow: true } : purchase;
    case 'checkoutClosed': {
      const { outcome: checkout } = event;
      const isDenied = checkout === 'notPaid' ? purchase.isDenied : undefined;
      return isOpen ? { ...purchase, stage: 'checking', checkout, isDenied } : purchase;
    }
    case 'deny':
      return isOpen
        ? { ...purchase, stage: 'checking', isDenied: true, isOutstanding: true }
        : purchase;
    case 'restart':
      if (stage === 'confirming') return undefined;
      return stage === 'paying'
        ? { ...purchase, stage: 'checking', isOutstanding: true }
        : purchase;
    case 'checked':
      return isOpen ? check(purchase, event) : purchase;
  }
}

function check(purchase: Purchase, { status, reason }: Check): Purchase {
  const { stage, checkout, isOutstanding, isDenied } = purchase;
  const checked = { ...purchase, status };
  if (status === 'SUCCESS') return { ...checked, stage: 'ended', untold: successResult(purchase) };
  // A payment that has failed can be tried again in a checkout that is open.
  if (stage === 'paying') return purchase;
  if (status === 'FAILED') {
    return { ...checked, stage: 'ended', untold: isDenied ? undefined : failureResult(purchase) };
  }
  if (isOutstanding) return purchase;
  return {
    ...checked,
    isOutstanding: true,
    isDenied: isDenied || checkout === 'notPaid',
    untold: unfinishedResult(checked, reason),
  };
}
