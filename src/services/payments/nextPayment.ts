import { type CheckoutResult, endingOf, failureText } from '../checkout';
import type { Restart } from '../journal/createJournal';
import type { Message } from '../journal/createTeller';
import {
  awaitedMessage,
  confirmedMessage,
  declinedMessage,
  failureMessage,
  outstandingMessage,
  rejectedMessage,
  transferCancelledMessage,
  transferRefusedMessage,
  uncertainMessage,
} from './messages';
import type { PaymentOutcome } from './outcome';
import {
  type Fact,
  findUnreported,
  hasFact,
  isApproved,
  isCheckoutOpen,
  isDenied,
  isFree,
  mayHaveBeenPaid,
  mayMeanEarlier,
  type Payment,
  type PaymentStanding,
  standingOf,
  wasReported,
} from './payment';
import type { ReportResult } from './reportResult';

/** What happens to a payment. Most of it becomes a fact as it is. */
export type PaymentEvent =
  | Extract<Fact, { type: 'opened' | 'slow' | 'denied' | 'approved' | 'shown' }>
  | Extract<Fact, { type: 'transferChosen' | 'transferAwaited' }>
  /** `isReported` if the host is told of a failure. */
  | { type: 'checkoutClosed'; result: CheckoutResult; isReported?: boolean }
  /** The host's response to a receipt, and what it says by itself where that isn't final or comes late. */
  | { type: 'reported'; paymentId: string; result: ReportResult; listed?: PaymentOutcome }
  /** The host refuses to be sent a receipt again, and can't be asked about its order. */
  | { type: 'reportRefused'; paymentId: string }
  /** What the host says by itself. */
  | { type: 'listed'; outcome: PaymentOutcome }
  | { type: 'transferRefused'; reason: string }
  | Restart;

/**
 * What an event adds to what is known of a payment, and what there is to tell of that. The record is "ended"
 * once nothing can be learned any more; what else becomes of its order is up to the product.
 */
export function nextPayment<Own extends Payment>(
  record: Own,
  event: PaymentEvent,
  now: number,
): Own {
  const next = addFact(record, event, now);
  if (next === record) return record;
  const isOver = standingOf(next, now) === 'over' && !isCheckoutOpen(next) && !findUnreported(next);
  return isOver ? { ...next, stage: 'ended' } : next;
}

/** `untold` is what there is to tell of it. */
const withFact = <Own extends Payment>(
  record: Own,
  fact: Fact,
  now: number,
  untold: Message | undefined,
): Own => ({ ...record, facts: [...record.facts, { ...fact, at: now }], untold });

function addFact<Own extends Payment>(record: Own, event: PaymentEvent, now: number): Own {
  const standing = standingOf(record, now);
  const add = (fact: Fact, untold = record.untold): Own => withFact(record, fact, now, untold);
  /** What comes next makes earlier news of the order outdated. */
  const addStep = (fact: Fact): Own => ({ ...add(fact), untold: undefined });
  const isKnown = hasFact(record, 'received', 'rejected');
  const isAt = (...standings: PaymentStanding[]) => standings.some((each) => each === standing);

  switch (event.type) {
    case 'opened':
      // Who has approved a payment may try again. The gateway takes only one.
      return isFree(standing) || isApproved(record) ? addStep(event) : record;
    case 'transferChosen':
      return isFree(standing) ? addStep(event) : record;
    case 'slow':
      return isAt('atCheckout') ? add(event) : record;
    case 'restart': {
      if (!isCheckoutOpen(record)) return record;
      const closed = add({ type: 'closed', how: 'unclear' });
      // What the user has said of it still holds.
      return isDenied(record) ? addFact(closed, { type: 'denied' }, now) : closed;
    }
    case 'checkoutClosed': {
      const { result, isReported } = event;
      // The host would take a report without a payment id for a failure.
      if (result.status === 'paid' && result.response.razorpay_payment_id) {
        const receipt: Fact = { type: 'paid', receipt: result.response };
        return isKnown ? add(receipt) : addStep(receipt);
      }
      if (!isCheckoutOpen(record)) return record;
      const failure = result.status === 'failed' ? result.failure : undefined;
      const ending = failure ? endingOf(failure) : 'unclear';
      if (!failure || ending === 'unclear') {
        const news = isKnown
          ? undefined
          : uncertainMessage(record, failure && failureText(failure));
        return add({ type: 'closed', how: 'unclear' }, news);
      }
      if (ending === 'closed') return add({ type: 'closed', how: 'byUser', isReported });
      const news = mayHaveBeenPaid(record)
        ? uncertainMessage(record, failureText(failure), 'earlier payment')
        : failureMessage(record, failure);
      return add({ type: 'closed', how: 'failed', isReported }, isKnown ? undefined : news);
    }
    case 'reported': {
      const { paymentId, result } = event;
      if (result.outcome === 'confirmed') {
        const confirmed = add({ type: 'reported', paymentId, outcome: 'confirmed' });
        if (isKnown) return confirmed;
        return event.listed === 'rejected'
          ? addFact(confirmed, { type: 'listed', outcome: event.listed }, now)
          : receive(confirmed, now);
      }
      if (result.outcome === 'declined') {
        const news = isKnown ? undefined : declinedMessage(record, result.paymentStatus);
        return add({ type: 'reported', paymentId, outcome: 'refused' }, news);
      }
      if (event.listed) {
        const reported = add({ type: 'reported', paymentId });
        return addFact(reported, { type: 'listed', outcome: event.listed }, now);
      }
      if (wasReported(record, paymentId)) return record;
      const isNews = !isKnown && !hasFact(record, 'reported');
      const status = result.outcome === 'unclear' ? result.paymentStatus : undefined;
      const news = isNews ? outstandingMessage(record, status) : undefined;
      return add({ type: 'reported', paymentId }, news);
    }
    case 'reportRefused':
      return add({ type: 'reported', paymentId: event.paymentId, outcome: 'refused' });
    case 'listed':
      return isKnown ? record : addListed(record, event.outcome, now);
    case 'shown':
      return isAt('received') ? add(event) : record;
    case 'denied':
    case 'approved':
      return isAt('atCheckout', 'uncertain', 'justClosed', 'transfer') ? addStep(event) : record;
    case 'transferAwaited':
      return isAt('switching') ? add(event, awaitedMessage(record)) : record;
    case 'transferRefused': {
      if (!isAt('switching')) return record;
      const refused = transferRefusedMessage(record, event.reason);
      // An earlier choice of a transfer still holds.
      const isAwaited = hasFact(record, 'transferAwaited');
      const news = isAwaited ? { ...awaitedMessage(record), onPage: refused.onPage } : refused;
      return add({ type: 'transferRefused' }, news);
    }
  }
}

/** A `switch`, so that a new outcome can't pass for one of these. */
function addListed<Own extends Payment>(record: Own, outcome: PaymentOutcome, now: number): Own {
  switch (outcome) {
    case 'paid':
      return receive(record, now);
    case 'rejected':
      return withFact(record, { type: 'rejected' }, now, rejectedMessage(record));
    case 'failed': {
      const standing = standingOf(record, now);
      const isTransfer = standing === 'transfer';
      if (!(isTransfer || standing === 'uncertain') || mayMeanEarlier(record, now)) return record;
      const news = isTransfer ? transferCancelledMessage(record) : declinedMessage(record);
      return withFact(record, { type: 'unpaid' }, now, news);
    }
  }
}

const receive = <Own extends Payment>(record: Own, now: number): Own =>
  withFact(record, { type: 'received' }, now, confirmedMessage(record));
