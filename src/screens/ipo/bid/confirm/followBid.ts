import { getTransactions } from '@/components/bonds/assetRequests';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showResultToast } from '@/platform/toast';
import { whenJournalRestored } from '@/services/oldJournal';
import { bidJournal, findUnsettledBid, type UnsettledBid } from './bidJournal';
import { outcomeInList } from './outcomeInList';
import type { BidOutcome } from './placeBid';

const CHECK_EVERY_MS = 10_000;
const MAX_LOADING_MS = 30_000;

const NEXT_STEP = {
  online: 'Please accept your UPI mandate within 48 hours of receiving it.',
  offline: 'Kindly check your e-mail to understand the next steps.',
};

function showBidResult({ issue, isOnline }: UnsettledBid, outcome: BidOutcome): void {
  if (outcome.kind === 'placed') {
    const nextStep = NEXT_STEP[isOnline ? 'online' : 'offline'];
    showResultToast('success', `Your bid for ${issue} has been submitted. ${nextStep}`);
  } else if (outcome.kind === 'failed') {
    showResultToast('error', `Your bid for ${issue} was not placed: ${outcome.message}`);
  } else {
    showResultToast(
      'error',
      `We could not confirm your bid for ${issue}, but it may have been placed. Please check your transactions before bidding again.`,
    );
  }
}

/** The user's bids for the issue, unless loading them fails or takes longer than `maxMs`. */
export const loadBids = (assetCode: string, maxMs: number) =>
  Promise.race([
    getTransactions(assetCode).catch(() => undefined),
    waitSignedIn(maxMs).then(() => undefined),
  ]);

/** Tells a user who does not see it on the page how a bid has ended. */
export function settleBid(bid: UnsettledBid, outcome: BidOutcome): void {
  showBidResult(bid, outcome);
  if (outcome.kind === 'unknown') void bidJournal.update(bid.id, { stage: 'unconfirmed' });
  else if (outcome.kind === 'placed' && bid.stage === 'dismissed') {
    void bidJournal.update(bid.id, { stage: 'placedLate' }); // the next one may be about to be placed
  } else void bidJournal.remove(bid.id);
}

const isSought = ({ stage }: UnsettledBid) => stage === undefined || stage === 'unconfirmed';

/** Resolves with whether to go on checking. */
async function checkList({ id, assetCode }: UnsettledBid): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  const requestedAt = Date.now();
  const transactions = await loadBids(assetCode, MAX_LOADING_MS);
  const bid = findUnsettledBid(id);
  if (hasSignedOut() || !bid || !isSought(bid)) return false;

  const outcome = outcomeInList(bid, transactions, requestedAt);
  const isNews = outcome && (outcome.kind !== 'unknown' || !bid.stage);
  if (isNews) settleBid(bid, outcome);
  return !outcome;
}

const followed = new Set<string>();

/**
 * Looks for a bid among the user's bids until its result is known, or we give up on it. Looks once
 * more for one that we have given up on.
 */
export async function followBid(bid: UnsettledBid): Promise<void> {
  if (followed.has(bid.id) || !isSought(bid)) return;
  followed.add(bid.id);
  while ((await checkList(bid)) && (await waitSignedIn(CHECK_EVERY_MS)));
  followed.delete(bid.id);
}

/** After a start or a sign-in, finds out about the bids whose response was lost before it. */
export async function resumeBids(): Promise<void> {
  await whenJournalRestored();
  for (const bid of bidJournal.list()) void followBid(bid);
}
