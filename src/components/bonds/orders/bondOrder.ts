import type { OrderRecord } from '@/api/bondRecords';
import type { Message } from '@/services/journal/createTeller';
import { nextPayment, type PaymentEvent } from '@/services/payments/nextPayment';
import type { Payment } from '@/services/payments/payment';

export type HostOrder = OrderRecord & { orderId: string };

type Stage =
  /** The host may have created it. */
  | 'ordering'
  /** Created, with its agreement on the screen, or its signature being checked. */
  | 'unsigned'
  /** From here on, the facts of its payment say where it stands. */
  | 'payable'
  | 'ended';

/** All that is known of an order of a bond or a debenture. */
export interface BondOrder extends Payment {
  stage: Stage;
  product: string;
  /** From when the host has created it. */
  order?: HostOrder;
  /** The user has gone on to another order, though this one may have been created or paid. */
  isOvertaken?: boolean;
  /** Shows the host's reason for refusing a bank transfer. */
  explainsRefusal?: boolean;
}

export type BondEvent =
  | { type: 'created'; order: HostOrder }
  /** `isLost` if the host may have created it all the same. */
  | { type: 'notCreated'; reason: string; isLost?: boolean }
  /** The user has gone on without it. */
  | { type: 'abandon' }
  /** The user has gone on to another of the asset. News of this one would be taken for news of that. */
  | { type: 'overtake' }
  /** Nobody is there any more to sign it. */
  | { type: 'leave' }
  | { type: 'signatureConfirmed'; order: HostOrder }
  /** `isLost` if the host may know of the signature. */
  | { type: 'notSigned'; reason: string; isLost?: boolean }
  | PaymentEvent;

const problem = (text: string): Message => ({ type: 'error', text });

/** What an event makes of an order. One that comes too late changes nothing. */
export function nextBondOrder(
  record: BondOrder,
  event: BondEvent,
  now: number,
): BondOrder | undefined {
  const { stage, name, isOvertaken, facts } = record;
  const end = (untold?: Message): BondOrder => ({ ...record, stage: 'ended', untold });
  const isAt = (...stages: Stage[]) => stages.includes(stage);

  switch (event.type) {
    case 'created':
      if (!isAt('ordering')) return record;
      return isOvertaken ? undefined : { ...record, stage: 'unsigned', order: event.order };
    case 'notCreated': {
      if (!isAt('ordering', 'unsigned')) return record;
      if (isOvertaken) return event.isLost ? record : undefined;
      if (!event.isLost) return end(problem(`Your order of ${name} failed. ${event.reason}`));
      const untold = problem(
        `${event.reason} Your order of ${name} may have been created, but nothing is bought before you sign and pay.`,
      );
      return { ...record, untold };
    }
    case 'abandon':
      return isAt('ordering', 'unsigned') ? undefined : record;
    case 'overtake':
      if (isAt('ordering')) return { ...record, isOvertaken: true, untold: undefined };
      return facts.length === 0 ? undefined : record;
    case 'leave': {
      if (!isAt('unsigned')) return record;
      const outcome = 'was created, but is not signed. Nothing has been bought.';
      return end(problem(`Your order of ${name} ${outcome}`));
    }
    case 'signatureConfirmed':
      return isAt('unsigned') ? { ...record, stage: 'payable', order: event.order } : record;
    case 'notSigned': {
      if (!isAt('unsigned')) return record;
      const outcome = event.isLost
        ? `We could not check your signature for the order of ${name}. Nothing is bought before you pay.`
        : `Your order of ${name} is not signed. ${event.reason}`;
      return end(problem(outcome));
    }
    default:
      // An agreement that was on the screen when the app ended can't be gone on with.
      if (event.type === 'restart' && isAt('unsigned')) return end(record.untold);
      return isAt('payable') ? nextPayment(record, event, now) : record;
  }
}
