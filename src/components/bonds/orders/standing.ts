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
  hasFact,
  isFailureReported,
  isFree,
  standingOf,
} from '@/services/payments/payment';
import { inIndia } from '@/utils/dates';
import type { BondOrder } from './bondOrder';

type Own = BondOrder & Entry;

export type HostOrders = LoadedOrders<TransactionRecord>;

/** Whether its host still waits for the money. */
export const awaitsPayment = (record: BondOrder): boolean =>
  (record.stage === 'signed' || record.stage === 'payable') &&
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

function hostView({ state, orders }: HostOrders): HostView {
  // The host's state may speak of that one, and the newest be one that its user has left.
  const isOtherPending = orders?.some(isBeingProcessed);
  return {
    state,
    orders: orders?.map((order, index) => ({
      orderId: order.orderId,
      status: order.status,
      orderedAt: order.timeStamp,
      amount: order.amountBreakup?.amount,
      isByTransfer: index === 0 && !isOtherPending && isByTransfer(state, order),
    })),
  };
}

/** Prices hold for a day: `today` is any time of it, for pages that are open at midnight. */
export function knownOrders(
  records: readonly Own[],
  loaded: HostOrders,
  now = Date.now(),
  today = now,
): AssetOrders<Own> {
  const host = hostView(loaded);
  const isPayable = (record: Own) =>
    host.orders !== undefined && // or it may have been paid on another phone
    awaitsPayment(record) &&
    isFree(standingOf(record, now)) &&
    inIndia(record.startedAt).isSame(today, 'day');
  return mergeOrders(records, host, ({ order }) => order?.orderId, now, isPayable);
}

/** The order that can be paid now: the one that was signed last, unless another has been paid since. */
export function findPayable({ orders }: AssetOrders<Own>): AssetOrder<Own> | undefined {
  const last = orders.find(({ standing }) => ['payable', 'paid', 'rejected'].includes(standing));
  return last?.standing === 'payable' ? last : undefined;
}

/**
 * The orders that the user has to go on with, or to know about before placing another. The one to go on with comes
 * first, and then one whose amount may be on its way.
 */
export const findOpenOrders = (known: AssetOrders<Own>): AssetOrder<Own>[] =>
  [findUnclear(known) ?? findPayable(known), findTransfer(known)].filter(
    (order) => order !== undefined,
  );
