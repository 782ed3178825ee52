import { useSyncExternalStore } from 'react';
import { createJournal, type Entry } from '@/services/oldJournal';

interface BidNote {
  assetCode: string;
  /** The issue's name, for the user. */
  issue: string;
  /** It is paid through a UPI mandate. */
  isOnline: boolean;
  /** The user's earlier bids for the issue. Absent if they could not be loaded. */
  knownOrderIds?: string[];
  /**
   * Absent while its result is awaited. "unconfirmed": we have given up on it. "dismissed": the user
   * has gone on without it. "placedLate": it was placed after that.
   */
  stage?: 'unconfirmed' | 'dismissed' | 'placedLate';
}

export type UnsettledBid = BidNote & Entry;

/** The bids without a known result. A second one for the issue would bring a second UPI mandate. */
export const bidJournal = createJournal<BidNote>('ipoBid');

export const findUnsettledBid = (id: string): UnsettledBid | undefined =>
  bidJournal.list().find((bid) => bid.id === id);

const bidsFor = (assetCode: string) =>
  bidJournal.list().filter((bid) => bid.assetCode === assetCode);

/** The bid that lets no other be placed for the issue. */
export const findBlockingBid = (assetCode: string): UnsettledBid | undefined =>
  bidsFor(assetCode).find(({ stage }) => stage !== 'dismissed');

export const useBlockingBid = (assetCode: string): UnsettledBid | undefined =>
  useSyncExternalStore(bidJournal.onChange, () => findBlockingBid(assetCode));

/** A text that changes whenever there is news of a bid for the issue. Empty without any. */
export const useBidNews = (assetCode: string): string =>
  useSyncExternalStore(bidJournal.onChange, () =>
    bidsFor(assetCode)
      .map(({ id, stage }) => `${id} ${stage}`)
      .join(),
  );
