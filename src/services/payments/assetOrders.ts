import { isUnapproved, type UserStateName } from '@/constants/userStates';
import type { Entry } from '../journal/entries';
import { isAwaited, isUnpaidState, outcomeOf, type PaymentOutcome, placedState } from './outcome';
import {
  hasFact,
  isFailureReported,
  mayMeanEarlier,
  type Payment,
  type PaymentNotice,
  standingOf,
} from './payment';

// All that is known of an asset's orders, by this phone's records and the host's list. Strips, notices, cards,
// buttons and questions read only this.

type Own = Payment & Entry;

/** An order as its host lists it. */
export interface ListedOrder {
  orderId?: string;
  status?: string;
  /** An ISO date. */
  orderedAt?: string;
  /** What its user pays, in rupees. */
  amount?: number;
  /** Paid by bank transfer, as far as the host says. */
  isByTransfer?: boolean;
}

export interface HostView {
  /** Where the newest order stands. Empty if that isn't known. */
  state: UserStateName | '';
  /** Newest first. Absent if they could not be loaded. */
  orders?: readonly ListedOrder[];
}

export type OrderStanding =
  /** Left before it was paid. */
  | 'unpaid'
  /** It has ended without a payment. */
  | 'failed'
  | 'atCheckout'
  | PaymentNotice['name']
  | 'transfer'
  | 'paid'
  /** Paid, and refunded. */
  | 'rejected';

/** Until the host or the user says more, nothing can be done with the order. */
export const isUnclear = (standing: OrderStanding): standing is PaymentNotice['name'] =>
  standing === 'uncertain' || standing === 'unconfirmed' || standing === 'switching';

export interface AssetOrder<Record extends Own = Own> {
  standing: OrderStanding;
  /** What this phone knows. */
  record?: Record;
  listed?: ListedOrder;
  /** What the host says of its payment. */
  said?: PaymentOutcome;
  /** A newer one has been paid since its transfer was chosen. */
  isOvertaken?: boolean;
}

/** What a page knows of the orders of its asset. */
export interface AssetOrders<Record extends Own = Own> {
  /** Newest first, after those that the host doesn't list. */
  orders: readonly AssetOrder<Record>[];
  host: HostView;
}

/** Money that has been confirmed comes first, then the host's last word, and then this phone's facts. */
export function judgeOrder(
  record?: Payment,
  said?: PaymentOutcome,
  now = Date.now(),
): OrderStanding {
  if (!record) return said ?? 'unpaid';
  if (said === 'rejected' || hasFact(record, 'rejected')) return 'rejected';
  if (said === 'paid' || hasFact(record, 'received')) return 'paid';
  return judgeWithoutMoney(record, said, now);
}

/** The type of `said` makes sure that a new outcome gets a rule of its own in `judgeOrder`. */
function judgeWithoutMoney(
  record: Payment,
  said: 'failed' | undefined,
  now: number,
): OrderStanding {
  const own = standingOf(record, now);
  if (own === 'atCheckout' || own === 'uncertain' || own === 'unconfirmed') return own;
  const isTransfer = own === 'switching' || own === 'transfer';
  if (isTransfer && (said !== 'failed' || mayMeanEarlier(record, now))) return own;
  return said === 'failed' || own === 'over' || isFailureReported(record) ? 'failed' : 'unpaid';
}

const PAID_STATES: Partial<Record<UserStateName | '', PaymentOutcome>> = {
  ORDER_PENDING: 'paid',
  ORDER_APPROVED: 'paid',
  ORDER_REJECTED: 'rejected',
};

/** The state of an asset is that of its newest order. A word that we don't know means the same. */
function outcomeIn({ state, orders = [] }: HostView, order: ListedOrder, record?: Payment) {
  const isUnknown = order === orders[0] && !isAwaited(order.status);
  // An order that awaits its transfer is pending, too.
  const isOpen = state === 'ORDER_PENDING' && record && hasFact(record, 'transferAwaited');
  return outcomeOf(order.status) ?? (isUnknown && !isOpen ? PAID_STATES[state] : undefined);
}

export function mergeOrders<Record extends Own>(
  records: readonly Record[],
  host: HostView,
  orderIdOf: (record: Record) => string | undefined,
  now = Date.now(),
): AssetOrders<Record> {
  const { orders = [] } = host;
  const isOf = (record: Record, { orderId }: ListedOrder) =>
    orderId !== undefined && orderId === orderIdOf(record);

  function merge(record?: Record, listed?: ListedOrder): AssetOrder<Record> {
    const said = listed && outcomeIn(host, listed, record);
    let standing = judgeOrder(record, said, now);
    if (standing === 'unpaid' && !record && listed?.isByTransfer) standing = 'transfer';
    return { standing, record, listed, said };
  }
  const unlisted = records
    .filter((record) => orderIdOf(record) && !orders.some((order) => isOf(record, order)))
    .map((record) => merge(record))
    .reverse();
  return {
    host,
    orders: [
      ...unlisted,
      ...orders.map((order) =>
        merge(
          records.find((record) => isOf(record, order)),
          order,
        ),
      ),
    ],
  };
}

/** The order of which a page has to say that nobody knows its end. */
export const findUnclear = <Record extends Own>({ orders }: AssetOrders<Record>) =>
  orders.findLast(({ standing }) => isUnclear(standing));

/** Also if its host has yet to confirm that. */
export const isByTransfer = ({ standing }: Pick<AssetOrder, 'standing'>): boolean =>
  standing === 'switching' || standing === 'transfer';

/** The order that waits for its user's transfer. */
export function findTransfer<Record extends Own>({
  orders,
}: AssetOrders<Record>): AssetOrder<Record> | undefined {
  const index = orders.findIndex(({ standing }) => standing === 'transfer');
  const order = orders[index];
  const isOvertaken = orders.slice(0, index).some(({ standing }) => standing === 'paid');
  return order && { ...order, isOvertaken };
}

/** Whether the host's list lacks an order that has been paid. */
export const isListLate = ({ orders }: Pick<AssetOrders, 'orders'>): boolean =>
  orders.some(({ standing, listed }) => standing === 'paid' && !listed);

/** Whether both the list and the state show the payment: the order's record isn't needed any more. */
const isShown = ({ said, listed }: AssetOrder, { state, orders }: HostView): boolean =>
  (said === 'paid' || said === 'rejected') && (listed !== orders?.[0] || !isUnpaidState(state));

interface Payments {
  receive(
    id: string,
    event: { type: 'listed'; outcome: PaymentOutcome } | { type: 'shown' },
  ): unknown;
}

/** Writes into the records what a page has loaded. */
export async function noteListed(journal: Payments, { orders, host }: AssetOrders): Promise<void> {
  for (const order of orders) {
    const { record, listed } = order;
    const outcome = outcomeOf(listed?.status);
    // Who has left an order needn't hear that it is cancelled, and may have paid for another since.
    if (record && outcome && !isLeft(order))
      await journal.receive(record.id, { type: 'listed', outcome });
    if (record && isShown(order, host)) await journal.receive(record.id, { type: 'shown' });
  }
}

const DAY_MS = 24 * 60 * 60_000;

const isOfOneDay = ({ listed }: AssetOrder, [newest]: readonly ListedOrder[] = []) =>
  !listed || Date.parse(newest?.orderedAt ?? '') - Date.parse(listed.orderedAt ?? '') < DAY_MS;

/** Its host doesn't list what has failed, and has a newer order. */
const isOutdated = (
  { standing, record, listed }: AssetOrder,
  [newest]: readonly ListedOrder[] = [],
) =>
  standing === 'failed' &&
  !listed &&
  record !== undefined &&
  record.startedAt < Date.parse(newest?.orderedAt ?? '');

/** Left or cancelled before this phone has tried to pay it: an older one may have been paid. */
const isLeft = ({ standing, record }: AssetOrder) =>
  standing === 'unpaid' || (standing === 'failed' && !record?.facts.length);

/** What counts for the state of an asset, newest first. */
const ordersThatCount = ({ orders, host }: AssetOrders) =>
  orders.filter((order) => !isLeft(order) && !isOutdated(order, host.orders));

const timeOf = ({ listed, record }: AssetOrder) =>
  Date.parse(listed?.orderedAt ?? '') || record?.startedAt || 0;

/**
 * An older order that its user has to know of beside the last one, if that has a notice of its own: one that is paid,
 * within a day, or that awaits its transfer.
 */
function findOlder([last, ...older]: readonly AssetOrder[]): AssetOrder | undefined {
  if (last?.standing !== 'failed') return undefined;
  return older.find(
    (order) =>
      isByTransfer(order) || (order.standing === 'paid' && timeOf(last) - timeOf(order) < DAY_MS),
  );
}

/** The last order, if it has come to nothing beside an older one, and its user isn't being told by a message. */
export function findFailedBesideOlder(known: AssetOrders): AssetOrder | undefined {
  const orders = ordersThatCount(known);
  const [last] = orders;
  // The record of one that has ended goes once the message has been read, and the notice would go with it.
  const isLasting = last?.standing === 'failed' && last.record?.stage !== 'ended';
  return isLasting && findOlder(orders) ? last : undefined;
}

/**
 * The state to show for an asset, unless a notice says more. The host's own may be some seconds old, and is that
 * of its newest order.
 */
export function assetState(known: AssetOrders): UserStateName | '' {
  const { host } = known;
  const { state } = host;
  if (isUnapproved(state)) return state;
  const orders = ordersThatCount(known);
  const last = findOlder(orders) ?? orders[0];
  switch (last?.standing) {
    case 'paid':
      if (isShown(last, host) && !isUnpaidState(state)) return state;
      return isOfOneDay(last, host.orders) ? (placedState(last.listed) ?? 'ORDER_PENDING') : state;
    case 'failed':
      // One that awaited its transfer was pending, too.
      if (last.record && hasFact(last.record, 'transferAwaited')) return 'ORDER_ATTEMPT';
      // Its host doesn't list what has failed. Without the list, a newer one may be paid.
      return (host.orders && !last.listed) || isUnpaidState(state) ? 'ORDER_ATTEMPT' : state;
    case 'rejected':
      return state;
    case undefined:
      // An order that has been paid may be missing.
      return host.orders || !isUnpaidState(state) ? state : '';
    case 'transfer':
      // Beside a newer order that has failed, it would read like that one's.
      return last === orders[0] && state === 'ORDER_PENDING' ? state : '';
    case 'unpaid':
    case 'atCheckout':
    case 'uncertain':
    case 'unconfirmed':
    case 'switching':
      return '';
  }
}

const SETTLING_MS = 14 * DAY_MS;

/** Whether the last order must have arrived, or been refunded, by now. Hosts keep its state for years. */
export function isLongAgo(known: AssetOrders, now = Date.now()): boolean {
  const [last] = ordersThatCount(known);
  const orderedAt = last ? timeOf(last) : 0;
  return orderedAt > 0 && now - orderedAt > SETTLING_MS;
}

/** The status of an order in its host's list, or what we know beyond that. */
export function shownStatus(record?: Payment, status?: string, now = Date.now()) {
  if (!record) return status; // also of a bid, whose words are no outcomes of payments
  const said = outcomeOf(status);
  const standing = judgeOrder(record, said, now);
  if (standing === 'paid' && (said === 'failed' || isAwaited(status))) return 'Payment received';
  if (standing === 'failed' && isAwaited(status)) return 'Payment failed';
  // The host is speaking of an earlier try.
  return said === 'failed' && standing !== 'failed' ? 'Order initiated' : status;
}
