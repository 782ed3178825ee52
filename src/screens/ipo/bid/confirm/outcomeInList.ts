import type { TransactionRecord } from '@/api/bondRecords';
import { FAILED_BID_STATUSES } from '@/components/bonds/transactions/transactionRules';
import type { UnsettledBid } from './bidJournal';
import type { BidOutcome } from './placeBid';

/** Even a bid whose connection was lost may reach the server, and the list, this late. */
const GIVE_UP_AFTER_MS = 3 * 60_000;

/**
 * What the user's bids for the issue say about one of them: nothing while it may still appear there.
 * `transactions` is absent if they could not be loaded.
 */
export function outcomeInList(
  { knownOrderIds, startedAt }: Pick<UnsettledBid, 'knownOrderIds' | 'startedAt'>,
  transactions: readonly TransactionRecord[] | undefined,
  requestedAt: number,
): BidOutcome | undefined {
  const added = transactions?.filter(({ orderId }) => orderId && !knownOrderIds?.includes(orderId));
  const [first] = added ?? [];
  if (first && knownOrderIds) {
    const hasFailed = added?.every(({ status = '' }) => FAILED_BID_STATUSES.includes(status));
    return hasFailed ? { kind: 'failed', message: first.status ?? '' } : { kind: 'placed' };
  }
  // A clock that was set back must not keep the user waiting.
  const isOverdue = Math.abs(requestedAt - startedAt) >= GIVE_UP_AFTER_MS;
  return isOverdue ? { kind: 'unknown' } : undefined;
}
