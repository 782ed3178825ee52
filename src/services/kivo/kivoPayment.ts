import type { KivoCallback } from '@/api/kivoCallback';
import { failureMessage, outstandingMessage, uncertainMessage } from '../payments/messages';
import { nextPayment, type PaymentEvent, type PaymentRecord } from '../payments/payment';

/** All that is known of the payment of an order at the sister platform, which can't be asked about it. */
export interface KivoPayment extends PaymentRecord {
  /**
   * See `nextPayment`. A payment is "failing" until the platform has been told so, and its page has
   * reloaded: it then offers another order.
   */
  stage: 'paying' | 'uncertain' | 'paid' | 'failing' | 'ended';
  orderId: string;
  callback: KivoCallback;
  /** The user pays another order, knowing that this one may be paid, too. */
  isOvertaken?: boolean;
}

export type KivoEvent =
  /** The user says that they didn't pay, and opens the checkout again. */
  | { type: 'payAgain' }
  | { type: 'overtake' }
  /** The user has been waiting for the confirmation, and has to hear something. */
  | { type: 'awaited' }
  | { type: 'pageReloaded' }
  | PaymentEvent;

/** What an event makes of a payment. One that comes too late changes nothing. */
export function nextKivoPayment(record: KivoPayment, event: KivoEvent): KivoPayment {
  const { stage, name, untold } = record;
  const mayBePaid = stage === 'paying' || stage === 'uncertain';
  const denied = { ...record, isDenied: true, isSlow: undefined, untold: undefined };

  switch (event.type) {
    case 'payAgain':
      return mayBePaid ? { ...denied, stage: 'paying' } : record;
    case 'overtake':
      return mayBePaid ? { ...denied, stage: 'uncertain', isOvertaken: true } : record;
    case 'awaited':
      if (stage !== 'paid' || untold) return record;
      return { ...record, isOutstanding: true, untold: outstandingMessage(name) };
    case 'pageReloaded':
      return stage === 'failing' ? { ...record, stage: 'ended' } : record;
    default: {
      if (event.type === 'restart' && stage === 'failing') return { ...record, stage: 'ended' };
      const next = nextPayment(record, event);
      const result = event.type === 'checkoutClosed' ? event.result : undefined;
      if (next === 'unpaid') {
        const reason =
          result?.status === 'failed' ? failureMessage(name, result.failure) : undefined;
        return { ...record, stage: 'failing', untold: reason };
      }
      // No page of ours shows where the payment stands.
      const isUnclear = next.stage === 'uncertain' && result?.status === 'paid';
      return isUnclear ? { ...next, untold: uncertainMessage(name, {}) } : next;
    }
  }
}
