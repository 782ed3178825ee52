import type { Progress, Restart } from '@/services/journal/createJournal';
import type { Message } from '@/services/journal/createTeller';

/** The cancellation of an application, which ends the bids for all of its series. */
export interface Cancellation extends Progress {
  stage: /** Its request is running. */
    | 'cancelling'
    /** The response is late or lost, so we look at the user's bids. */
    | 'sought'
    /** The user knows that, and may cancel again: that does no harm. */
    | 'unconfirmed'
    | 'ended';
  applicationNo: string;
  /** One of the bids. */
  orderId: string;
  assetCode: string;
  /** The issue's name, for the user. */
  issue: string;
  /** The host has confirmed it. */
  isDone?: boolean;
}

export type CancellationEvent =
  | { type: 'cancelled' }
  | { type: 'refused'; reason: string }
  | { type: 'late' }
  /** The user's bids don't show it. */
  | { type: 'notFound' }
  | { type: 'repeat' };

const MAY_BE_CANCELLED =
  'We could not confirm the cancellation. Your bid may have been cancelled: please refresh it before trying again.';

/** What an event makes of a cancellation. One that comes too late changes nothing. */
export function nextCancellation(
  record: Cancellation,
  event: CancellationEvent | Restart,
): Cancellation | undefined {
  const { stage, issue } = record;
  if (stage === 'ended') return record;
  const end = (untold: Message): Cancellation => ({ ...record, stage: 'ended', untold });
  switch (event.type) {
    case 'cancelled': {
      const text = `Your bid for ${issue} has been cancelled.`;
      return { ...end({ type: 'success', text, onPage: ['Bid cancelled!'] }), isDone: true };
    }
    case 'refused': {
      const text = `Your bid for ${issue} was not cancelled: ${event.reason}`;
      return end({ type: 'error', text, onPage: [event.reason] });
    }
    case 'late':
    case 'restart':
      return stage === 'cancelling' ? { ...record, stage: 'sought' } : record;
    case 'notFound': {
      if (stage !== 'sought') return undefined;
      const text = `Your bid for ${issue} may have been cancelled. Please check your transactions.`;
      const untold: Message = { type: 'error', text, onPage: [MAY_BE_CANCELLED] };
      return { ...record, stage: 'unconfirmed', untold };
    }
    case 'repeat':
      return stage === 'unconfirmed' ? undefined : record;
  }
}
