import type { AssetRecord, TransactionRecord } from '@/api/bondRecords';
import { legacyColors } from '@/theme/palette';
import { parseDate } from '@/utils/dates';
import { MISSING } from '@/utils/figures';

/** Resolves with nothing if the list can't be loaded. */
export type ReloadTransactions = () => Promise<readonly TransactionRecord[] | undefined>;

// As the server spells them.
export const CANCELLED_BID = 'Bid cancelled';
export const FAILED_BID_STATUSES = ['Bid failed', 'Bid rejected', CANCELLED_BID];
const CLOSED_BID_STATUSES = [...FAILED_BID_STATUSES, 'Bid alloted'];

export const isBid = ({ productType }: TransactionRecord) => productType === 'ipo';

/** An open bid can still be cancelled. */
export function isOpenBid(
  transaction: TransactionRecord,
  closeDate: string | undefined,
  now = Date.now(),
): boolean {
  if (!isBid(transaction) || CLOSED_BID_STATUSES.includes(transaction.status ?? '')) return false;
  const closesAt = parseDate(closeDate, 'ISO');
  return closesAt !== undefined && now <= closesAt.valueOf();
}

/** A bid is named after its series, unless the list covers several assets. */
export function transactionTitle(
  transaction: TransactionRecord,
  bonds: readonly AssetRecord[],
  isConsolidated = false,
): string {
  const candidates = isBid(transaction) && !isConsolidated ? bonds[0]?.series : bonds;
  return candidates?.find(({ product }) => product === transaction.product)?.displayName || MISSING;
}

export function statusColor(status: string | undefined): string {
  if (!status) return 'gray';
  switch (status.toLowerCase()) {
    case 'order processed':
    case 'payment received':
      return 'green';
    case 'order initiated':
    case 'bid pending':
      return legacyColors.primary;
    default:
      return 'red';
  }
}
