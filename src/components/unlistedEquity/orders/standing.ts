import type { UnlistedOrderDetails, UnlistedTransaction } from '@/api/unlistedRecords';
import type { HostOrders as LoadedOrders } from '@/hooks/useHostOrders';
import { DAY_MS } from '@/services/journal/createJournal';
import type { Entry } from '@/services/journal/entries';
import {
  type AssetOrders,
  judgeOrder,
  mergeOrders,
  shownStatus,
} from '@/services/payments/assetOrders';
import { isAwaited, outcomeOf } from '@/services/payments/outcome';
import { isFree, lastOf, standingOf } from '@/services/payments/payment';
import { sortNewestFirst } from '@/utils/sortNewestFirst';
import { startCase } from '@/utils/text';
import type { ShareOrder } from './shareOrder';

type Own = ShareOrder & Entry;
type Records = readonly Own[];

/**
 * How long a bank transfer may take: up to a day until the beneficiary is registered, another for
 * the payment, and one to spare. Later the user has probably given it up.
 */
export const TRANSFER_MS = 3 * DAY_MS;

/** Whether the host has the signature. It may see it only some seconds later. */
export const isSigned = (details?: UnlistedOrderDetails): boolean =>
  details?.digioDocDetails?.agreement_status === 'completed';

export const findRecord = (records: Records, orderId: string | undefined) =>
  orderId ? records.find((record) => record.orderId === orderId) : undefined;

/** What the host knows of an order that was placed on another phone. */
const isByTransfer = ({ paymentType, createdAt = '' }: UnlistedTransaction, now: number) =>
  paymentType === 'neft' && !(now - Date.parse(createdAt) > TRANSFER_MS);

export const knownOrders = (
  records: Records,
  { state, orders }: LoadedOrders<UnlistedTransaction>,
  now = Date.now(),
): AssetOrders<Own> => {
  const listed =
    orders &&
    sortNewestFirst(orders).map((order) => ({
      orderId: order.orderId,
      status: order.status,
      orderedAt: order.createdAt,
      amount: order.amountBreakup?.userAmount,
      isByTransfer: isByTransfer(order, now),
    }));
  return mergeOrders(records, { state, orders: listed }, ({ orderId }) => orderId, now);
};

/** Where the amount of an order is still to be transferred, if this phone knows. */
export function findAccount({ orderId, status }: UnlistedTransaction, records: Records) {
  const own = findRecord(records, orderId);
  const isAwaited = own && judgeOrder(own, outcomeOf(status)) === 'transfer';
  return isAwaited ? lastOf(own, 'transferAwaited')?.account : undefined;
}

/** Whether its payment screen offers to pay. */
export const canBePaid = (record: ShareOrder, now = Date.now()): boolean =>
  record.stage === 'payable' && isFree(standingOf(record, now));

/** An order whose money may be on its way must not be cancelled. */
export function isCancellable(
  order: UnlistedTransaction,
  records: Records,
  now = Date.now(),
): boolean {
  if (!isAwaited(order.status)) return false;
  const own = findRecord(records, order.orderId);
  return own ? standingOf(own, now) === 'unpaid' : !isByTransfer(order, now);
}

/** An order as the host lists it, or what we know beyond that. */
export function shownOrder(
  order: UnlistedTransaction,
  records: Records,
  now = Date.now(),
): UnlistedTransaction {
  const status = shownStatus(findRecord(records, order.orderId), order.status, now);
  // The steps of its timeline would contradict the status.
  return status === order.status
    ? order
    : { ...order, status: startCase(status ?? ''), timeline: undefined };
}
