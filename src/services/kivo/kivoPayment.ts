import type { KivoCallback } from '@/api/kivoCallback';
import type { Message } from '../journal/createTeller';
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
  /** The user has gone on to another order for the same investment, which has the same name. */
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

function apply(record: KivoPayment, event: KivoEvent): KivoPayment {
  const { stage, name, untold, isOvertaken } = record;
  const mayBePaid = stage === 'paying' || stage === 'uncertain';
  const denied = { ...record, isDenied: true, isSlow: undefined, untold: undefined };

  switch (event.type) {
    case 'payAgain':
      return mayBePaid ? { ...denied, stage: 'paying' } : record;
    case 'overtake':
      if (isOvertaken) return record;
      if (mayBePaid) return { ...denied, stage: 'uncertain', isOvertaken: true };
      return { ...record, isOvertaken: true, untold: untold && { ...untold } };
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

const ABOUT_EARLIER = 'About your earlier order';

const aboutEarlier = ({ type, text }: Message): Message => ({
  type,
  text: `${ABOUT_EARLIER}: ${text}`,
  onPage: [ABOUT_EARLIER, text],
});

/** What an event makes of a payment. One that comes too late changes nothing. */
export function nextKivoPayment(record: KivoPayment, event: KivoEvent): KivoPayment {
  const next = apply(record, event);
  const { isOvertaken, untold } = next;
  const hasNews = untold && untold !== record.untold;
  return isOvertaken && hasNews ? { ...next, untold: aboutEarlier(untold) } : next;
}
