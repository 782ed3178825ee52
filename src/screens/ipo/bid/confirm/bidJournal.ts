import { useSyncExternalStore } from 'react';
import type { TransactionRecord } from '@/api/bondRecords';
import { FAILED_BID_STATUSES } from '@/components/bonds/transactions/transactionRules';
import { createJournal, type Entry } from '@/services/journal';
import type { BidOutcome } from './placeBid';

interface BidNote {
  assetCode: string;
  /** The issue's name, for the user. */
  issue: string;
  /** It is paid through a UPI mandate. */
  isOnline: boolean;
  /** The user's earlier bids for the issue. Absent if they were unknown. */
  knownOrderIds?: string[];
  /** It has not appeared among the user's bids for so long that it may never do so. */
  isOverdue?: boolean;
  /** The user has gone on without knowing its result. */
  isDismissed?: boolean;
}

export type UnsettledBid = BidNote & Entry;

/** The bids without a known result. A second one for the issue would bring a second UPI mandate. */
export const bidJournal = createJournal<BidNote>('ipoBid');

export const findUnsettledBid = (id: string): UnsettledBid | undefined =>
  bidJournal.list().find((bid) => bid.id === id);

export const useUnsettledBid = (assetCode: string): UnsettledBid | undefined =>
  useSyncExternalStore(bidJournal.onChange, () =>
    bidJournal.list().find((bid) => bid.assetCode === assetCode && !bid.isDismissed),
  );

/** What a newer list of the user's bids says about one: nothing until it appears there. */
export function outcomeInList(
  { knownOrderIds }: Pick<BidNote, 'knownOrderIds'>,
  transactions: readonly TransactionRecord[],
): BidOutcome | undefined {
  if (!knownOrderIds) return undefined;
  const added = transactions.filter(({ orderId }) => orderId && !knownOrderIds.includes(orderId));
  const [first] = added;
  if (!first) return undefined;
  const hasFailed = added.every(({ status = '' }) => FAILED_BID_STATUSES.includes(status));
  return hasFailed ? { kind: 'failed', message: first.status ?? '' } : { kind: 'placed' };
}
