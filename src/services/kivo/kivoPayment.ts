import type { KivoCallback } from '@/api/kivoCallback';
import type { Message } from '../journal/createTeller';
import { outstandingMessage } from '../payments/messages';
import { nextPayment, type PaymentEvent } from '../payments/nextPayment';
import { type Payment, standingOf } from '../payments/payment';

/** All that is known of the payment of an order at the sister platform, which can't be asked about it. */
export interface KivoPayment extends Payment {
  stage: 'payable' | 'ended';
  orderId: string;
  callback: KivoCallback;
  /** The platform's page has reloaded since the last checkout: it offers another order after one that failed. */
  isReloaded?: boolean;
  /** The user has gone on to another order for the same investment, which has the same name. */
  isOvertaken?: boolean;
}

export type KivoEvent =
  | { type: 'overtake' }
  /** The user has been waiting for the confirmation, and has to hear something. */
  | { type: 'awaited' }
  | { type: 'pageReloaded' }
  | PaymentEvent;

const noteReload = (record: KivoPayment): KivoPayment =>
  record.isReloaded ? record : { ...record, isReloaded: true };

function apply(record: KivoPayment, event: KivoEvent, now: number): KivoPayment {
  const { untold, isOvertaken } = record;
  switch (event.type) {
    case 'overtake': {
      if (isOvertaken) return record;
      const denied = nextPayment(record, { type: 'denied' }, now);
      if (denied !== record) return { ...denied, isOvertaken: true };
      return { ...record, isOvertaken: true, untold: untold && { ...untold } };
    }
    case 'awaited': {
      const isNews = standingOf(record, now) === 'unconfirmed' && !untold;
      return isNews ? { ...record, untold: outstandingMessage(record) } : record;
    }
    case 'pageReloaded':
      return noteReload(record);
    case 'restart':
      return noteReload(nextPayment(record, event, now));
    case 'opened':
      return { ...nextPayment(record, event, now), isReloaded: undefined };
    case 'reportRefused':
      // The platform has taken it before. The record stays, as after a confirmation: see `isPaid`.
      return { ...nextPayment(record, event, now), stage: record.stage };
    default:
      return nextPayment(record, event, now);
  }
}

const ABOUT_EARLIER = 'About your earlier order';

const aboutEarlier = ({ type, text }: Message): Message => ({
  type,
  text: `${ABOUT_EARLIER}: ${text}`,
  onPage: [ABOUT_EARLIER, text],
});

/** What an event makes of a payment. One that comes too late changes nothing. */
export function nextKivoPayment(record: KivoPayment, event: KivoEvent, now: number): KivoPayment {
  const next = apply(record, event, now);
  const { isOvertaken, untold } = next;
  const hasNews = untold && untold !== record.untold;
  return isOvertaken && hasNews ? { ...next, untold: aboutEarlier(untold) } : next;
}
