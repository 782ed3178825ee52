import type { Message } from '@/services/journal/createTeller';
import { nextPayment, type PaymentEvent } from '@/services/payments/nextPayment';
import { isUnpaid, lastOf, type Payment } from '@/services/payments/payment';

type Stage =
  /** The host may have created it. */
  | 'ordering'
  /** Created, with its agreement to be signed. */
  | 'unsigned'
  /** The signing page has ended; the host hasn't confirmed the signature. */
  | 'signed'
  /** From here on, the facts of its payment say where it stands. */
  | 'payable'
  | 'ended';

/** All that is known of an order of unlisted shares. */
export interface ShareOrder extends Payment {
  stage: Stage;
  isin: string;
  units: number;
  /** The pending orders from before it: it isn't one of them if its response is lost. */
  earlierOrderIds: readonly string[];
  /** The host may have created it all the same. */
  isLost?: boolean;
  /** Our id, and not the gateway's. */
  orderId?: string;
  /** The user has begun another one of these shares. */
  isOvertaken?: boolean;
}

export type ShareEvent =
  | { type: 'created'; orderId: string }
  /** The order or its agreement can't be had. `isLost` if another try may help. */
  | { type: 'notCreated'; reason: string; isLost?: boolean }
  /** The user has given it up. */
  | { type: 'abandon' }
  /** Nobody is there any more to go on with it. An order that is left has to be placed again. */
  | { type: 'leave' }
  /** The same for a user who has signed out. A checkout that is still open may yet bring a receipt. */
  | { type: 'signOut' }
  /** The user has begun another one. */
  | { type: 'overtake' }
  | { type: 'sign' }
  | { type: 'signatureConfirmed' }
  | { type: 'notSigned'; reason: string }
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
  // The money of a closed checkout may be on its way.
  const cause =
    missing === 'signed'
      ? `Your last order for ${name} was not signed`
      : `We have not received a payment for your last order of ${name}`;
  const text = `${cause}, so it is not placed.`;
  return { type: 'error', text, onPage: ['', reason ?? text] };
}

/** What an event makes of an order. One that comes too late changes nothing. */
export function nextShareOrder(
  record: ShareOrder,
  event: ShareEvent,
  now: number,
): ShareOrder | undefined {
  const { stage, facts } = record;
  const isAt = (...stages: Stage[]) => stages.includes(stage);
  const end = (untold = record.untold): ShareOrder => ({ ...record, stage: 'ended', untold });
  const hasBegunToPay = facts.length > 0;

  switch (event.type) {
    case 'created':
      if (!isAt('ordering')) return record;
      return { ...record, stage: 'unsigned', orderId: event.orderId, untold: undefined };
    case 'notCreated': {
      if (!isAt('ordering', 'unsigned')) return record;
      const untold = notPlaced(record, 'signed', event.reason);
      return event.isLost ? { ...record, isLost: true, untold } : end(untold);
    }
    case 'abandon':
      return isAt('ordering', 'unsigned') ? undefined : record;
    case 'leave':
      if (isAt('ended')) return record;
      if (isAt('ordering', 'unsigned')) return end(record.untold ?? notPlaced(record, 'signed'));
      if (!hasBegunToPay) return end(record.untold ?? notPlaced(record, 'paid'));
      if (isUnpaid(record, now)) {
        const isTold = lastOf(record, 'closed')?.how === 'failed';
        return isTold ? record : { ...record, untold: record.untold ?? notPlaced(record, 'paid') };
      }
      // Whoever can leave the screen sees no checkout any more.
      return nextPayment(record, { type: 'slow' }, now);
    case 'signOut':
      return hasBegunToPay ? nextPayment(record, { type: 'slow' }, now) : undefined;
    case 'overtake':
      return {
        ...record,
        isOvertaken: true,
        untold: isUnpaid(record, now) ? undefined : record.untold,
      };
    case 'sign':
      return isAt('unsigned') ? { ...record, stage: 'signed' } : record;
    case 'signatureConfirmed':
      return isAt('signed') ? { ...record, stage: 'payable' } : record;
    case 'notSigned':
      return isAt('signed') ? end(notPlaced(record, 'signed', event.reason)) : record;
    default:
      // What was on the screen when the app ended can't be gone on with.
      if (event.type === 'restart' && !hasBegunToPay) return undefined;
      return isAt('payable') ? nextPayment(record, event, now) : record;
  }
}
