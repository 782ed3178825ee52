import type { TransactionRecord } from '@/api/bondRecords';
import { getTransactions } from '@/components/bonds/assetRequests';
import { createJournal, DAY_MS } from '@/services/journal/createJournal';
import { ageOf, type Entry } from '@/services/journal/entries';
import { type Bid, type BidEvent, nextBid, resultInList } from './bid';

/** Even a bid whose connection was lost may reach the host, and the list, this late. */
const GIVE_UP_AFTER_MS = 150_000;

async function findInList(bid: Bid & Entry): Promise<BidEvent | undefined> {
  const isOverdue = ageOf(bid) >= GIVE_UP_AFTER_MS;
  const transactions = await getTransactions(bid.assetCode).catch(() => undefined);
  const result = transactions && resultInList(bid, transactions, bidsFor(bid.assetCode));
  if (result) return { type: 'result', result };
  return isOverdue ? { type: 'notFound' } : undefined;
}

/** The bids for public issues. A second one for an issue brings a second UPI mandate. */
export const bids = createJournal<Bid, BidEvent>({
  kind: 'ipoBid',
  // The phone's clock may be a day ahead for a while, and the bid must outlast that.
  maxAgeOf: () => 3 * DAY_MS,
  next: nextBid,
  question(bid) {
    const isFindable = bid.stage === 'unconfirmed' && bid.knownOrderIds !== undefined;
    if (bid.stage !== 'sought' && !isFindable) return undefined;
    return { about: bid.stage, send: () => findInList(bid) };
  },
});

export const bidsFor = (assetCode: string) =>
  bids.list().filter((bid) => bid.assetCode === assetCode);

/** Recognises late bids in a list that has been loaded for another reason. */
export async function learnFromList(
  assetCode: string,
  transactions: readonly TransactionRecord[],
): Promise<void> {
  const own = bidsFor(assetCode);
  for (const bid of own) {
    const result = resultInList(bid, transactions, own);
    if (result) await bids.receive(bid.id, { type: 'result', result });
  }
}
