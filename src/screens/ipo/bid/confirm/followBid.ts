import { getTransactions } from '@/components/bonds/assetRequests';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showResultToast } from '@/platform/toast';
import { whenJournalRestored } from '@/services/journal';
import { bidJournal, findUnsettledBid, outcomeInList, type UnsettledBid } from './bidJournal';
import type { BidOutcome } from './placeBid';

const CHECK_EVERY_MS = 10_000;
/** A bid that is not listed by then has probably not been placed. */
const OVERDUE_AFTER_MS = 3 * 60_000;

// A clock that was set back must not keep the user waiting.
const isOverdue = ({ startedAt }: UnsettledBid) =>
  Math.abs(Date.now() - startedAt) >= OVERDUE_AFTER_MS;

const NEXT_STEP = {
  online: 'Please accept your UPI mandate within 48 hours of receiving it.',
  offline: 'Kindly check your e-mail to understand the next steps.',
};

/** For a bid whose result the user does not see on the page of its issue. */
export function showBidResult({ issue, isOnline }: UnsettledBid, outcome: BidOutcome): void {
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

/** Resolves with whether to go on checking. */
async function checkList({ id, assetCode }: UnsettledBid): Promise<boolean> {
  const hasSignedOut = watchSignOut();
  const transactions = await getTransactions(assetCode).catch(() => undefined);
  const bid = findUnsettledBid(id);
  if (hasSignedOut() || !bid) return false;
  if (!transactions) return true;

  const outcome = outcomeInList(bid, transactions);
  if (outcome) void bidJournal.remove(id);
  else if (isOverdue(bid)) void bidJournal.update(id, { isOverdue: true });
  else return true;
  showBidResult(bid, outcome ?? { kind: 'unknown' });
  return false;
}

const followed = new Set<string>();

/** Looks for a bid among the user's bids until it is there or overdue, and tells the user. */
export async function followBid(bid: UnsettledBid): Promise<void> {
  if (followed.has(bid.id) || bid.isOverdue) return;
  followed.add(bid.id);
  while ((await checkList(bid)) && (await waitSignedIn(CHECK_EVERY_MS)));
  followed.delete(bid.id);
}

/** After a start or a sign-in, finds out about the bids whose response was lost before it. */
export async function resumeBids(): Promise<void> {
  await whenJournalRestored();
  for (const bid of bidJournal.list()) if (!bid.isDismissed) void followBid(bid);
}
