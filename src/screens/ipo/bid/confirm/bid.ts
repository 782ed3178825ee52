import type { TransactionRecord } from '@/api/bondRecords';
import type { IpoBidRecord } from '@/api/NcdIpoService';
import {
  CANCELLED_BID,
  FAILED_BID_STATUSES,
} from '@/components/bonds/transactions/transactionRules';
import type { Progress, Restart } from '@/services/journal/createJournal';
import type { Message } from '@/services/journal/createTeller';

type Stage =
  /** Its request is running. */
  | 'placing'
  /** The response is late or lost, so we look for it among the user's bids. */
  | 'sought'
  /** It wasn't found in time, and may still have been placed. */
  | 'unconfirmed'
  /** The user wants to bid again, and hasn't done so. */
  | 'dismissed'
  /** The user has bid again. */
  | 'replaced'
  /** It turned up while the user was about to bid again. */
  | 'placedLate'
  /** Its result is known. The host may list it only later, and the next bid must not be taken for it. */
  | 'settled';

/** All that is known of a bid for a public issue. */
export interface Bid extends Progress {
  stage: Stage;
  assetCode: string;
  /** The issue's name, for the user. */
  issue: string;
  /** It is paid through a UPI mandate. */
  isOnline: boolean;
  /** The user's earlier bids for the issue. Absent if they could not be loaded. */
  knownOrderIds?: string[];
  /** The response, if it says that the bid is placed. */
  response?: IpoBidRecord;
  /** What the user is told if the host has refused some of its series. */
  refusal?: string;
  /** The numbers of its application and its orders, as far as the host has named them. */
  numbers?: string[];
}

export type BidResult = { numbers?: string[] } & (
  | { kind: 'placed'; response?: IpoBidRecord; refusal?: string }
  | { kind: 'failed'; reason: string }
  /** By the user, who has seen it in the list. */
  | { kind: 'cancelled' }
);

export type BidEvent =
  | { type: 'result'; result: BidResult }
  /** The response takes long, or is lost. */
  | { type: 'late' }
  | { type: 'notFound' }
  /** The user has been told of it, and bids again. */
  | { type: 'dismiss' }
  | { type: 'replace' };

const NEXT_STEP = {
  online: 'Please accept your UPI mandate within 48 hours of receiving it.',
  offline: 'Kindly check your e-mail to understand the next steps.',
};

function placedMessage({ issue, isOnline }: Bid, refusal?: string): Message {
  const nextStep = NEXT_STEP[isOnline ? 'online' : 'offline'];
  const text = `Your bid for ${issue} has been submitted. ${nextStep}`;
  return { type: 'success', text: refusal ? `${text} ${refusal}` : text };
}

function withResult(bid: Bid, result: BidResult): Bid {
  const { stage, issue } = bid;
  if (stage === 'settled' || stage === 'placedLate') return bid;
  const settle = (untold?: Message): Bid => ({
    ...bid,
    stage: 'settled',
    numbers: result.numbers,
    untold,
  });

  if (result.kind === 'placed') {
    const { response, refusal } = result;
    const message = placedMessage(bid, refusal);
    if (stage === 'dismissed') return { ...settle(message), stage: 'placedLate' };
    if (stage !== 'replaced') return { ...settle(message), response, refusal };
    const text = `Your earlier bid for ${issue} has been submitted as well. If you do not want both, cancel one of them among your transactions.`;
    return settle({ type: 'error', text });
  }
  // Who bids again has gone on without it.
  if (stage === 'dismissed' || stage === 'replaced' || result.kind === 'cancelled') return settle();
  const text = `Your bid for ${issue} was not placed: ${result.reason}`;
  return settle({ type: 'error', text, onPage: [result.reason] });
}

/** What an event makes of a bid. One that comes too late changes nothing. */
export function nextBid(bid: Bid, event: BidEvent | Restart): Bid | undefined {
  const { stage, issue } = bid;
  switch (event.type) {
    case 'result':
      return withResult(bid, event.result);
    case 'restart':
      if (stage === 'replaced') return undefined; // no response can come any more
      return stage === 'placing' ? { ...bid, stage: 'sought' } : bid;
    case 'late':
      return stage === 'placing' ? { ...bid, stage: 'sought' } : bid;
    case 'notFound': {
      if (stage !== 'sought') return bid;
      const text = `We could not confirm your bid for ${issue}, but it may have been placed. Please check your transactions before bidding again.`;
      return { ...bid, stage: 'unconfirmed', untold: { type: 'error', text } };
    }
    case 'dismiss':
      if (stage === 'placedLate') return { ...bid, stage: 'settled', untold: undefined };
      return stage === 'unconfirmed' ? { ...bid, stage: 'dismissed', untold: undefined } : bid;
    case 'replace':
      return stage === 'dismissed' ? { ...bid, stage: 'replaced' } : bid;
  }
}

/** Whether it would be recognised among the user's bids. A later one couldn't be told from it. */
const isSought = ({ stage }: Bid) => ['sought', 'unconfirmed', 'dismissed'].includes(stage);

/** What the user's bids for the issue say about one of them. `others` are the records of the others. */
export function resultInList(
  bid: Bid,
  transactions: readonly TransactionRecord[],
  others: readonly Bid[],
): BidResult | undefined {
  const { knownOrderIds } = bid;
  if (!knownOrderIds || !isSought(bid)) return undefined;
  const known = [...knownOrderIds, ...others.flatMap(({ numbers = [] }) => numbers)];
  const numbersOf = ({ orderId, applicationNo }: TransactionRecord) =>
    [orderId, applicationNo].filter((number) => number !== undefined);
  const added = transactions
    .filter(({ orderId }) => orderId)
    .filter((transaction) => !numbersOf(transaction).some((number) => known.includes(number)));
  const statuses = added.map(({ status = '' }) => status);
  const [reason] = statuses;
  if (reason === undefined) return undefined;
  const numbers = added.flatMap(numbersOf);
  const isPlaced = !statuses.every((status) => FAILED_BID_STATUSES.includes(status));
  if (isPlaced) return { kind: 'placed', numbers };
  if (reason === CANCELLED_BID) return { kind: 'cancelled', numbers };
  return { kind: 'failed', reason, numbers };
}

/** The bid that its user has to know about before placing another for the issue. */
export const findBlockingBid = <Own extends Bid>(bids: readonly Own[]): Own | undefined =>
  bids.find(({ stage }) => !['dismissed', 'replaced', 'settled'].includes(stage));
