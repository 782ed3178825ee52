import dayjs from 'dayjs';
import type { TransactionRecord } from '@/api/bondRecords';
import type { HostOrders as LoadedOrders } from '@/hooks/useHostOrders';
import type { Entry } from '@/services/journal/entries';
import {
  type AssetOrder,
  type AssetOrders,
  findTransfer,
  findUnclear,
  type HostView,
  mergeOrders,
} from '@/services/payments/assetOrders';
import { isAwaited, outcomeOf, placedState } from '@/services/payments/outcome';
import {
  APPROVAL_MS,
  awaitsTransfer,
  hasFact,
  isFailureReported,
} from '@/services/payments/payment';
import { sortNewestFirst } from '@/utils/sortNewestFirst';
import type { BondOrder } from './bondOrder';

type Own = BondOrder & Entry;

export type HostOrders = LoadedOrders<TransactionRecord>;

/** Whether its host still waits for the money. */
export const awaitsPayment = (record: BondOrder): boolean =>
  record.stage === 'payable' &&
  !isFailureReported(record) &&
  !hasFact(record, 'received', 'rejected', 'unpaid');

/** What its user pays, in rupees. The host lists the amount before benefits. */
export const amountOf = ({ order }: BondOrder) => order?.amountBreakup?.userAmount;

/**
 * On another phone, only the choice of a transfer can have placed an order that isn't paid. The list may be later
 * than the state, so that is certain only after a while.
 */
const isByTransfer = (state: HostOrders['state'], { status, timeStamp }: TransactionRecord) =>
  state === 'ORDER_PENDING' && isAwaited(status) && dayjs().diff(timeStamp) > APPROVAL_MS;

/** A word that we don't know may say so, too. */
const isBeingProcessed = (order: TransactionRecord) =>
  outcomeOf(order.status) ? placedState(order) === 'ORDER_PENDING' : !isAwaited(order.status);

function hostView({ state, orders }: HostOrders, hasOwnTransfer: boolean): HostView {
  // The host's state may speak of that one, and the newest be one that its user has left.
  const isOtherPending = hasOwnTransfer || orders?.some(isBeingProcessed);
  return {
    state,
    orders:
      orders &&
      sortNewestFirst(orders).map((order, index) => ({
        orderId: order.orderId,
        status: order.status,
        orderedAt: order.timeStamp,
        amount: order.amountBreakup?.amount,
        isByTransfer: index === 0 && !isOtherPending && isByTransfer(state, order),
      })),
  };
}

export const knownOrders = (
  records: readonly Own[],
  loaded: HostOrders,
  now = Date.now(),
): AssetOrders<Own> => {
  const host = hostView(
    loaded,
    records.some((record) => awaitsTransfer(record, now)),
  );
  return mergeOrders(records, host, ({ order }) => order?.orderId, now);
};

/** The orders that the user has to know about before placing another. */
export const findOpenOrders = (known: AssetOrders<Own>): AssetOrder<Own>[] =>
  [findUnclear(known), findTransfer(known)].filter((order) => order !== undefined);
