import dayjs from 'dayjs';
import type { TransactionRecord } from '@/api/bondRecords';
import type { UserStateName } from '@/constants/userStates';
import type { Entry } from '@/services/journal/entries';
import { type PaymentNotice, paymentNotice } from '@/services/payments/payment';
import { isAwaitingPayment, paymentOutcome } from '../transactions/transactionRules';
import type { BondOrder } from './bondOrder';

type Own = BondOrder & Entry;

/** What the host says of an asset's orders. */
export interface HostOrders {
  /** Where the newest one stands. Empty if that isn't known. */
  state: UserStateName | '';
  /** Newest first. Absent unless they are up to date. */
  orders?: readonly TransactionRecord[];
}

/** An order that its user has to go on with, or to know about before placing another. */
export type OpenOrder =
  | (PaymentNotice & { startedAt: number })
  /** The host hasn't confirmed the choice of a bank transfer. */
  | { name: 'switching'; startedAt: number }
  | { name: 'payable'; userAmount?: number; startedAt: number }
  /** The host waits for the money. */
  | { name: 'transfer'; order: TransactionRecord };

/** Prices hold for a day. An order that the user denies to have paid can be paid. */
function isPayable({ stage, isDenied, isOvertaken, startedAt }: Own, now: number): boolean {
  const isUnpaid = stage === 'signed' || stage === 'payable';
  const isFree = stage === 'uncertain' && isDenied && !isOvertaken;
  return (isUnpaid || isFree === true) && dayjs(startedAt).isSame(now, 'day');
}

/** The asset's order that can be paid now: the one that was signed last. */
export const findPayable = (records: readonly Own[], now = Date.now()): Own | undefined =>
  records.findLast((record) => isPayable(record, now));

/** The host may call it unpaid until it has ended. */
export const isUnsettled = ({ stage }: BondOrder): boolean =>
  ['switching', 'paying', 'uncertain', 'paid'].includes(stage);

const outcomeOf = ({ order }: Own, orders: HostOrders['orders']) =>
  paymentOutcome(orders?.find(({ orderId }) => orderId === order?.orderId)?.status);

function findUnpaid(
  records: readonly Own[],
  { orders }: HostOrders,
  now: number,
): OpenOrder | undefined {
  for (const record of records) {
    const notice = paymentNotice(record);
    if (notice) return { ...notice, startedAt: record.startedAt };
  }
  const switching = records.find(({ stage }) => stage === 'switching');
  if (switching) return { name: 'switching', startedAt: switching.startedAt };
  const payable = findPayable(records, now);
  // It may have been paid on another phone.
  if (!payable || !orders || outcomeOf(payable, orders)) return undefined;
  const userAmount = payable.order?.amountBreakup?.userAmount;
  return { name: 'payable', userAmount, startedAt: payable.startedAt };
}

/** The one to go on with comes first, and then one whose amount may be on its way. */
export function findOpenOrders(
  records: readonly Own[],
  host: HostOrders,
  now = Date.now(),
): OpenOrder[] {
  const order = findTransfer(records, host);
  const transfer = order && ({ name: 'transfer', order } as const);
  return [findUnpaid(records, host, now), transfer].filter((open) => open !== undefined);
}

const isOfOneDay = (one: TransactionRecord, other: TransactionRecord) =>
  Math.abs(dayjs(one.timeStamp).diff(other.timeStamp, 'hour')) < 24;

/** How the state card calls an order that has been paid. */
const PLACED: Partial<Record<string, UserStateName>> = {
  'payment received': 'ORDER_PENDING',
  'order processed': 'ORDER_APPROVED',
};

const placedState = ({ status = '' }: TransactionRecord) => PLACED[status.toLowerCase()];

/**
 * The state to show for an asset. The host's own is that of its newest order, which may have been left
 * unsigned while an older one was paid: "not placed" would invite the user to buy once more.
 */
export function assetState(
  records: readonly Own[],
  { state, orders }: HostOrders,
): UserStateName | '' {
  if (state !== 'ORDER_ATTEMPT' && state !== 'USER_ONBOARDED') return state;
  // The page reloads once one of them has ended.
  const isOutdated = (record: Own) =>
    isUnsettled(record) || (record.stage === 'ended' && !outcomeOf(record, orders));
  if (records.some(isOutdated)) return '';
  const transfers = records.filter(({ stage }) => stage === 'transfer');
  if (!orders) return transfers.length > 0 ? 'ORDER_PENDING' : '';

  for (const order of orders) {
    const placed = placedState(order);
    if (placed) return orders[0] && isOfOneDay(order, orders[0]) ? placed : state;
    if (!isAwaitingPayment(order)) return state; // it has failed
    if (transfers.some((own) => own.order?.orderId === order.orderId)) return 'ORDER_PENDING';
  }
  return state;
}

const findTransfer = (records: readonly Own[], host: HostOrders) =>
  host.orders?.find((order) => isAwaitingPayment(order) && awaitsTransfer(order, records, host));

/** Whether the user may have sent the money for an order, which the host doesn't show yet. */
export const mayBeTransferred = (records: readonly Own[], host: HostOrders): boolean =>
  records.some(({ stage }) => stage === 'switching' || (stage === 'transfer' && !host.orders)) ||
  findTransfer(records, host) !== undefined;

/** Whether an unpaid order's card shows where to transfer its amount. */
export function awaitsTransfer(
  { orderId }: TransactionRecord,
  records: readonly Own[],
  { state, orders }: HostOrders,
): boolean {
  const own = records.find(({ order }) => order?.orderId === orderId);
  if (own) return own.stage === 'transfer';
  const newest = orders?.[0];
  if (state !== 'ORDER_PENDING' || !newest || newest.orderId !== orderId) return false;
  // On another phone, only the choice of a transfer can have placed an unpaid order.
  return !orders?.some((order) => placedState(order) && isOfOneDay(order, newest));
}
