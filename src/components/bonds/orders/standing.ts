import dayjs from 'dayjs';
import type { TransactionRecord } from '@/api/bondRecords';
import type { UserStateName } from '@/constants/userStates';
import type { HostOrders as LoadedOrders } from '@/hooks/useHostOrders';
import type { Entry } from '@/services/journal/entries';
import { hasBeenPaid, isUnpaidState, outcomeOf, placedState } from '@/services/payments/outcome';
import {
  hasFact,
  isFree,
  type PaymentNotice,
  type PaymentStanding,
  paymentNotice,
  standingOf,
} from '@/services/payments/payment';
import { isAwaitingPayment } from '../transactions/transactionRules';
import type { BondOrder } from './bondOrder';

type Own = BondOrder & Entry;

/** Newest first. */
export type HostOrders = LoadedOrders<TransactionRecord>;

/** An order that its user has to go on with, or to know about before placing another. */
export type OpenOrder = {
  /** Of its record. */
  id: string;
  startedAt: number;
  userAmount?: number;
} & (PaymentNotice | { name: 'payable' | 'transfer' });

const isAt = (record: Own, now: number, ...standings: PaymentStanding[]): boolean =>
  standings.includes(standingOf(record, now));

/** The host ends an order when it is told that its checkout has failed. */
const hasFailed = ({ facts }: BondOrder): boolean =>
  facts.some((fact) => fact.type === 'closed' && fact.isReported);

/** Whether its host still waits for the money. */
export const awaitsPayment = (record: BondOrder): boolean =>
  (record.stage === 'signed' || record.stage === 'payable') &&
  !hasFailed(record) &&
  !hasFact(record, 'received', 'rejected', 'unpaid');

/** Prices hold for a day. */
const isPayable = (record: Own, now: number, today = now): boolean =>
  awaitsPayment(record) &&
  isFree(standingOf(record, now)) &&
  dayjs(record.startedAt).isSame(today, 'day');

/** The asset's order that can be paid now: the one that was signed last. */
export const findPayable = (
  records: readonly Own[],
  now = Date.now(),
  today = now,
): Own | undefined => records.findLast((record) => isPayable(record, now, today));

/** The page reloads once one of them has ended. */
export const isUnsettled = (record: Own, now = Date.now()): boolean =>
  record.stage === 'payable' && !isAt(record, now, 'unpaid', 'received', 'over');

/** Whether the host calls an order paid, cancelled or failed, or lists a newer one as paid. */
export function isPassed(record: Own, { orders = [] }: Pick<HostOrders, 'orders'>): boolean {
  const index = orders.findIndex(({ orderId }) => orderId === record.order?.orderId);
  const newer = orders.slice(0, Math.max(0, index));
  return outcomeOf(orders[index]?.status) !== undefined || newer.some(hasBeenPaid);
}

function findUnpaid(
  records: readonly Own[],
  host: HostOrders,
  now: number,
  today: number,
): OpenOrder | undefined {
  for (const record of records) {
    const notice = paymentNotice(record, now);
    if (notice) return { ...notice, ...describe(record) };
  }
  const payable = findPayable(records, now, today);
  // It may have been paid on another phone.
  if (!payable || !host.orders || isPassed(payable, host) || awaitsTransfer(payable, now)) {
    return undefined;
  }
  return { name: 'payable', ...describe(payable) };
}

/** What its user pays, in rupees. The host lists the amount before benefits. */
export const amountOf = ({ order }: BondOrder) => order?.amountBreakup?.userAmount;

const describe = (record: Own) => ({
  id: record.id,
  startedAt: record.startedAt,
  userAmount: amountOf(record),
});

export const awaitsTransfer = (record: BondOrder, now = Date.now()): boolean =>
  standingOf(record, now) === 'transfer';

/**
 * The one to go on with comes first, and then one whose amount may be on its way. `today` is any time of the
 * day, for pages that are open at midnight.
 */
export function findOpenOrders(
  records: readonly Own[],
  host: HostOrders,
  today: number,
  now = Date.now(),
): OpenOrder[] {
  const transfer = records.findLast((record) => awaitsTransfer(record, now));
  return [
    findUnpaid(records, host, now, today),
    transfer && ({ name: 'transfer', ...describe(transfer) } as const),
  ].filter((open) => open !== undefined);
}

const isOfOneDay = (one: TransactionRecord, other: TransactionRecord) =>
  Math.abs(dayjs(one.timeStamp).diff(other.timeStamp, 'hour')) < 24;

/**
 * Whether both the list and the state show that an order is paid: its record isn't needed any more. The state
 * speaks only of the newest one.
 */
export function isShown(record: Own, { state, orders = [] }: HostOrders): boolean {
  const index = orders.findIndex(({ orderId }) => orderId === record.order?.orderId);
  return hasBeenPaid(orders[index]) && (index > 0 || !isUnpaidState(state));
}

/**
 * The state to show for an asset. The host's own is that of its newest order, which may have been left
 * unsigned while an older one was paid, and may be some seconds old: "not placed" would invite the user
 * to buy once more.
 */
export function assetState(
  records: readonly Own[],
  host: HostOrders,
  now = Date.now(),
): UserStateName | '' {
  const { state, orders } = host;
  if (records.some((record) => isAt(record, now, 'received') && !isShown(record, host))) {
    return 'ORDER_PENDING';
  }
  if (state !== 'ORDER_ATTEMPT' && state !== 'USER_ONBOARDED') return state;
  if (records.some((record) => awaitsTransfer(record, now))) return 'ORDER_PENDING';
  if (!orders) return '';
  const open = records.filter(
    (record) => isUnsettled(record, now) || (isPayable(record, now) && !isPassed(record, host)),
  );
  const isOpen = ({ orderId }: TransactionRecord) =>
    open.some(({ order }) => order?.orderId === orderId);
  const last = orders.find((order) => !isAwaitingPayment(order) && !isOpen(order));
  const placed = last && orders[0] && isOfOneDay(last, orders[0]) && placedState(last);
  return placed || (open.length > 0 ? '' : state);
}

/** Whether the user may have sent the money for an order, which the host doesn't show yet. */
export const mayBeTransferred = (records: readonly Own[], now = Date.now()): boolean =>
  records.some((record) => isAt(record, now, 'switching', 'transfer'));

/** The status of an order in the host's list, or what we know beyond that. */
export function shownStatus(
  own: Own | undefined,
  order: TransactionRecord,
  now = Date.now(),
): string | undefined {
  const { status } = order;
  if (!own || hasBeenPaid(order)) return status;
  if (hasFact(own, 'received')) return 'Payment received';
  // The money may still come.
  return outcomeOf(status) === 'failed' && isUnsettled(own, now) ? 'Order initiated' : status;
}
