import type { UnlistedPaymentOrder } from '@/api/unlistedRecords';
import type { RazorpayFailure } from '@/platform/sdk/razorpay';
import type { Progress } from '@/services/journal/createJournal';
import type { Message } from '@/services/journal/createTeller';
import {
  nextPayment,
  type PaymentEvent,
  type PaymentRecord,
  type PaymentStage,
} from '@/services/payments/payment';
import { readCheckoutFailure } from './checkoutFailure';

export type TransferAccount = NonNullable<UnlistedPaymentOrder['receivers']>[number];

type Stage =
  /** The host may have created it. */
  | 'ordering'
  /** Created, with its agreement to be signed. */
  | 'unsigned'
  /** The signing page has ended; the host hasn't confirmed the signature. */
  | 'signed'
  /** The payment screen is open. An order that is left there has to be placed again. */
  | 'payable'
  /** The user has chosen a bank transfer, which the host hasn't confirmed. */
  | 'switching'
  | 'transfer'
  /** The checkout has failed, and the host is being told so. */
  | 'failing'
  | PaymentStage;

/** All that is known of an order of unlisted shares. */
export interface ShareOrder extends Progress, PaymentRecord {
  stage: Stage;
  isin: string;
  units: number;
  /** The pending orders from before it: it isn't one of them if its response is lost. */
  earlierOrderIds: readonly string[];
  /** The host may have created it all the same. */
  isLost?: boolean;
  /** Our id, and not the gateway's. */
  orderId?: string;
  /** The user knows where to transfer the amount, which may be on its way. */
  account?: TransferAccount;
  /** When the last checkout was opened. */
  checkoutAt?: number;
  /** The payment screen is closed: nobody can pay the order any more. */
  isLeft?: boolean;
  /** The user has begun another one of these shares. */
  isOvertaken?: boolean;
}

export type ShareEvent =
  | { type: 'created'; orderId: string }
  /** The order or its agreement can't be had. `isLost` if another try may help. */
  | { type: 'notCreated'; reason: string; isLost?: boolean }
  /** The user has given it up. */
  | { type: 'abandon' }
  /** Nobody is there any more to go on with it. */
  | { type: 'leave' }
  /** The user has begun another one. */
  | { type: 'overtake' }
  | { type: 'sign' }
  | { type: 'signatureConfirmed' }
  | { type: 'notSigned'; reason: string }
  | { type: 'chooseTransfer' }
  | { type: 'transferConfirmed'; account: TransferAccount }
  | { type: 'transferRefused'; reason: string }
  | { type: 'pay'; time: number }
  /** The host knows of the failed checkout. */
  | { type: 'failureReported' }
  | PaymentEvent;

/**
 * Silent once another order has been begun, or it would be taken for news of that. `reason` is for the
 * order's own page.
 */
function notPlaced(
  { name, isOvertaken }: ShareOrder,
  missing: 'signed' | 'paid',
  reason?: string,
): Message | undefined {
  if (isOvertaken) return undefined;
  const text = `Your last order for ${name} was not ${missing}, so it has not been placed. To buy the shares, please order them again.`;
  return { type: 'error', text, onPage: ['', reason ?? text] };
}

/** Silent if the user has closed the checkout, and can try again. */
function checkoutMessage(record: ShareOrder, failure: RazorpayFailure): Message | undefined {
  const { name, account, isLeft } = record;
  if (isLeft && !account) return notPlaced(record, 'paid');
  const { isCancelled, message } = readCheckoutFailure(failure);
  if (isCancelled) return undefined;
  const text = `Your payment for ${name} failed. ${message}`;
  return { type: 'error', text, onPage: ['Error', message] };
}

/** What an event makes of an order. One that comes too late changes nothing. */
export function nextShareOrder(record: ShareOrder, event: ShareEvent): ShareOrder | undefined {
  const { stage, name, isLeft } = record;
  const isAt = (...stages: Stage[]) => stages.includes(stage);
  const goTo = (next: Stage, untold?: Message): ShareOrder => ({ ...record, stage: next, untold });
  const end = (untold = record.untold) => goTo('ended', untold);
  const isPayable = isAt('payable', 'transfer') || (isAt('uncertain') && record.isDenied === true);

  switch (event.type) {
    case 'created':
      return isAt('ordering') ? { ...goTo('unsigned'), orderId: event.orderId } : record;
    case 'notCreated': {
      if (!isAt('ordering', 'unsigned')) return record;
      const untold = notPlaced(record, 'signed', event.reason);
      return event.isLost ? { ...record, isLost: true, untold } : end(untold);
    }
    case 'abandon':
      return isAt('ordering', 'unsigned') ? undefined : record;
    case 'leave': {
      if (isLeft || isAt('ended')) return record;
      if (isAt('ordering', 'unsigned')) return end(record.untold ?? notPlaced(record, 'signed'));
      // Whoever can leave the screen sees no checkout any more.
      if (isAt('paying')) return { ...record, isLeft: true, isSlow: true };
      if (!isAt('signed', 'payable', 'failing')) return { ...record, isLeft: true };
      const untold = record.untold ?? notPlaced(record, 'paid');
      return isAt('failing') ? { ...record, isLeft: true, untold } : end(untold);
    }
    case 'overtake': {
      const isOver = isAt('ended', 'failing') && record.untold?.type === 'error';
      return { ...record, isOvertaken: true, untold: isOver ? undefined : record.untold };
    }
    case 'sign':
      return isAt('unsigned') ? goTo('signed') : record;
    case 'signatureConfirmed':
      return isAt('signed') ? goTo('payable') : record;
    case 'notSigned':
      return isAt('signed') ? end(notPlaced(record, 'signed', event.reason)) : record;
    case 'chooseTransfer':
      return isPayable ? goTo('switching') : record;
    case 'transferConfirmed': {
      if (!isAt('switching')) return record;
      const text = `Your order of ${name} awaits your transfer. Its page shows the account to pay to.`;
      return { ...goTo('transfer', { type: 'success', text }), account: event.account };
    }
    case 'transferRefused': {
      if (!isAt('switching')) return record;
      const text = `Your order of ${name} can't be paid by transfer. ${event.reason}`;
      const untold: Message = { type: 'error', text, onPage: ['', event.reason] };
      if (record.account) return goTo('transfer', untold);
      if (record.isDenied) return goTo('uncertain', untold);
      return isLeft ? end(untold) : goTo('payable', untold);
    }
    case 'pay':
      return isPayable ? { ...goTo('paying'), isSlow: undefined, checkoutAt: event.time } : record;
    case 'failureReported':
      if (!isAt('failing')) return record;
      return isLeft ? end() : goTo('payable', record.untold);
    default: {
      // What was on the screen when the app ended can't be gone on with.
      if (event.type === 'restart' && !isAt('switching')) {
        const mayHaveMoved = record.checkoutAt !== undefined || record.account !== undefined;
        if (!mayHaveMoved) return undefined;
        if (isAt('payable', 'failing')) return end();
      }
      const next = nextPayment(record, event);
      if (next !== 'unpaid') return event.type === 'restart' ? { ...next, isLeft: true } : next;
      const result = event.type === 'checkoutClosed' ? event.result : undefined;
      const untold =
        result?.status === 'failed' ? checkoutMessage(record, result.failure) : undefined;
      // A failure ends the order at the host, which must not happen while a transfer may be on its way.
      return goTo(record.account ? 'transfer' : 'failing', untold);
    }
  }
}
