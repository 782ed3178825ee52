import type { UnlistedOrderDetails, UnlistedTransaction } from '@/api/unlistedRecords';
import { isUnapproved, type UserStateName } from '@/constants/userStates';
import type { HostOrders as LoadedOrders } from '@/hooks/useHostOrders';
import { DAY_MS } from '@/services/journal/createJournal';
import type { Entry } from '@/services/journal/entries';
import { hasBeenPaid, isUnpaidState, outcomeOf, placedState } from '@/services/payments/outcome';
import {
  hasFact,
  isFree,
  lastOf,
  type PaymentStanding,
  paymentNotice,
  standingOf,
  type TransferAccount,
} from '@/services/payments/payment';
import { sortNewestFirst } from '@/utils/sortNewestFirst';
import type { ShareOrder } from './shareOrder';

type Own = ShareOrder & Entry;
type Records = readonly Own[];

type HostOrders = LoadedOrders<UnlistedTransaction>;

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

const isAt = (record: ShareOrder, now: number, ...standings: PaymentStanding[]): boolean =>
  standings.includes(standingOf(record, now));

/** The user may transfer the amount at any time, or has done so. */
const isByTransfer = (record: ShareOrder, now: number) =>
  isAt(record, now, 'switching', 'transfer');

function awaitsTransfer(order: UnlistedTransaction, records: Records, now: number): boolean {
  const { orderId, paymentType, status, createdAt } = order;
  const own = findRecord(records, orderId);
  // On another phone, only the host knows how it is to be paid.
  const isChosen = own ? isByTransfer(own, now) : paymentType === 'neft';
  const isLate = createdAt !== undefined && now - Date.parse(createdAt) > TRANSFER_MS;
  return isChosen && !isLate && outcomeOf(status) === undefined;
}

/** Whether the user may have sent the money for one of a share's orders, which the host doesn't show yet. */
export const mayBeTransferred = (
  records: Records,
  orders: readonly UnlistedTransaction[],
  now = Date.now(),
): boolean =>
  records.some((record) => isByTransfer(record, now)) ||
  orders.some((order) => awaitsTransfer(order, records, now));

/** An order that waits for its user's transfer. */
export interface AwaitedTransfer {
  orderId?: string;
  orderedAt?: number | string;
  /** In rupees. */
  amount?: number;
  /** Only the phone on which it was chosen knows. */
  account?: TransferAccount;
}

/** Where the amount of an order is still to be transferred, if this phone knows. */
export const findAccount = (
  { orderId, status }: UnlistedTransaction,
  records: Records,
  now = Date.now(),
): TransferAccount | undefined => {
  const own = findRecord(records, orderId);
  const isAwaited = own && isAt(own, now, 'transfer') && outcomeOf(status) === undefined;
  return isAwaited ? lastOf(own, 'transferAwaited')?.account : undefined;
};

export function findTransfer(
  records: Records,
  orders: readonly UnlistedTransaction[] = [],
  now = Date.now(),
): AwaitedTransfer | undefined {
  const isOutstanding = ({ orderId }: Own) =>
    outcomeOf(orders.find((order) => order.orderId === orderId)?.status) === undefined;
  const own = records.findLast((record) => isAt(record, now, 'transfer') && isOutstanding(record));
  if (own) {
    const account = lastOf(own, 'transferAwaited')?.account;
    const { orderId, startedAt } = own;
    return { orderId, orderedAt: startedAt, amount: account?.amount, account };
  }
  const other = orders.find(
    (order) => !findRecord(records, order.orderId) && awaitsTransfer(order, records, now),
  );
  return other && { orderedAt: other.createdAt, amount: other.amountBreakup?.userAmount };
}

/** Money may still move, whatever the host says. The page reloads once one of them has ended. */
export const isUnsettled = (record: ShareOrder, now = Date.now()): boolean =>
  record.stage === 'payable' && !isAt(record, now, 'unpaid', 'received', 'over');

/** Whether its payment screen offers to pay. */
export const canBePaid = (record: ShareOrder, now = Date.now()): boolean =>
  record.stage === 'payable' && isFree(standingOf(record, now));

/** An order whose money may be on its way must not be cancelled. */
export function isCancellable(
  order: UnlistedTransaction,
  records: Records,
  now = Date.now(),
): boolean {
  const own = findRecord(records, order.orderId);
  return own ? isAt(own, now, 'unpaid') : !awaitsTransfer(order, records, now);
}

/** Of a share's orders, the one that its page has to say something of: the host hasn't confirmed it. */
export const findOpenOrder = (records: Records, now = Date.now()): Own | undefined =>
  records.find((record) => paymentNotice(record, now));

/** Whether both the list and the state show that an order is paid: its record isn't needed any more. */
export function isShown({ orderId }: Own, { state, orders = [] }: HostOrders): boolean {
  const [newest] = sortNewestFirst(orders);
  // The state is that of the newest order.
  const isOutdated = newest?.orderId === orderId && isUnpaidState(state);
  return !isOutdated && hasBeenPaid(orders.find((order) => order.orderId === orderId));
}

/** The state of the last paid order, unless it is more than a day older than the newest one. */
function stateOfLastPaid(orders: readonly UnlistedTransaction[]): UserStateName | undefined {
  const sorted = sortNewestFirst(orders);
  const paid = sorted.find(hasBeenPaid);
  const timeOf = ({ createdAt = '' }: UnlistedTransaction = {}) => Date.parse(createdAt);
  const isOfOneDay = timeOf(sorted[0]) - timeOf(paid) < DAY_MS;
  return isOfOneDay ? placedState(paid) : undefined;
}

/**
 * The state to show for a share. The host's own is that of its newest order: it says "not placed", and
 * invites the user to place another, until the money for it arrives, and after an order that was left
 * unpaid though an older one was paid.
 */
export function shareState(
  records: Records,
  host: HostOrders,
  now = Date.now(),
): UserStateName | '' {
  const { state, orders } = host;
  if (records.some((record) => isAt(record, now, 'received') && !isShown(record, host))) {
    return 'ORDER_PENDING';
  }
  if (isUnapproved(state)) return state;
  // The user has come back from an order that the page has yet to load.
  const isOutdated = records.some(
    ({ orderId }) => orderId && !orders?.some((order) => order.orderId === orderId),
  );
  if (!isOutdated && !isUnpaidState(state)) return state;
  if (findOpenOrder(records, now)) return '';
  if (findTransfer(records, orders, now)) return 'ORDER_PENDING';
  if (!orders || isOutdated) return '';
  const isOpen = (record: Own) =>
    record.stage !== 'ended' && (record.facts.length === 0 || isUnsettled(record, now));
  return stateOfLastPaid(orders) ?? (records.some(isOpen) ? '' : state);
}

/** An order as the host lists it, or what we know beyond that. */
export function shownOrder(
  order: UnlistedTransaction,
  records: Records,
  now = Date.now(),
): UnlistedTransaction {
  const own = findRecord(records, order.orderId);
  if (!own || hasBeenPaid(order)) return order;
  // The steps of its timeline would contradict the status.
  const show = (status: string) => ({ ...order, status, timeline: undefined });
  if (hasFact(own, 'received')) return show('Payment Received');
  // The money may still come.
  return outcomeOf(order.status) === 'failed' && isUnsettled(own, now)
    ? show('Order Initiated')
    : order;
}
