import type { UnlistedTransaction } from '@/api/unlistedRecords';
import type { UserStateName } from '@/constants/userStates';
import { DAY_MS } from '@/services/journal/createJournal';
import type { Entry } from '@/services/journal/entries';
import { type PaymentNotice, paymentNotice } from '@/services/payments/payment';
import { sortNewestFirst } from '@/utils/sortNewestFirst';
import { paymentOutcome } from '../transactions/transactionRules';
import type { ShareOrder } from './shareOrder';

type Records = readonly (ShareOrder & Entry)[];

/**
 * How long a bank transfer may take: up to a day until the beneficiary is registered, another for
 * the payment, and one to spare. Later the user has probably given it up.
 */
export const TRANSFER_MS = 3 * DAY_MS;

/** By then the gateway has told the host of a payment, whatever the user says. */
const GATEWAY_NOTICE_MS = 15 * 60_000;

export const findRecord = (records: Records, orderId: string | undefined) =>
  orderId ? records.find((record) => record.orderId === orderId) : undefined;

/** The user may transfer the amount at any time, or has done so. */
const isByTransfer = ({ stage, account, isDenied }: ShareOrder): boolean =>
  stage === 'switching' ||
  stage === 'transfer' ||
  (stage === 'uncertain' && isDenied === true && account !== undefined);

export function awaitsTransfer(
  { orderId, paymentType, status, createdAt }: UnlistedTransaction,
  records: Records,
): boolean {
  const own = findRecord(records, orderId);
  // On another phone, only the host knows how it is to be paid.
  const isChosen = own ? isByTransfer(own) : paymentType === 'neft';
  const isLate = createdAt !== undefined && Date.now() - Date.parse(createdAt) > TRANSFER_MS;
  return isChosen && !isLate && paymentOutcome(status) === undefined;
}

/** Whether the user may have sent the money for one of a share's orders, which the host doesn't show yet. */
export const mayBeTransferred = (records: Records, orders: readonly UnlistedTransaction[]) =>
  records.some(isByTransfer) || orders.some((order) => awaitsTransfer(order, records));

/** An order that waits for its user's transfer. */
export const findTransfer = (records: Records, orders: readonly UnlistedTransaction[]) =>
  orders.find(
    (order) =>
      awaitsTransfer(order, records) && findRecord(records, order.orderId)?.stage !== 'switching',
  );

/** Where the amount of an order is still to be transferred, if this phone knows. */
export const findAccount = (order: UnlistedTransaction, records: Records) =>
  awaitsTransfer(order, records) ? findRecord(records, order.orderId)?.account : undefined;

/** The host may call it unpaid until it has ended. */
export const isUnsettled = ({ stage }: ShareOrder): boolean =>
  ['switching', 'transfer', 'paying', 'uncertain', 'paid'].includes(stage);

/** An order whose money may be on its way must not be cancelled. */
export function isCancellable(order: UnlistedTransaction, records: Records): boolean {
  if (awaitsTransfer(order, records)) return false;
  const own = findRecord(records, order.orderId);
  if (!own || !isUnsettled(own)) return true;
  const { stage, isDenied, checkoutAt = 0 } = own;
  return stage === 'uncertain' && isDenied === true && Date.now() - checkoutAt > GATEWAY_NOTICE_MS;
}

/** What is shown of an order instead of offering to pay it. "switching" is an unconfirmed transfer. */
export const noticeOf = (order: ShareOrder): PaymentNotice | { name: 'switching' } | undefined =>
  order.stage === 'switching' ? { name: 'switching' } : paymentNotice(order);

/** Of a share's orders, the one that its page has to say something of: the host hasn't confirmed it. */
export const findOpenOrder = (records: Records) => records.find(noticeOf);

interface Host {
  /** Where the share's newest order stands. */
  state: UserStateName | '';
  /** The last reload has failed. */
  isOutdated: boolean;
  orders: readonly UnlistedTransaction[];
}

/** What the host calls a share whose newest order it has no money for. */
const WITHOUT_PAYMENT: readonly (UserStateName | '')[] = ['', 'USER_ONBOARDED', 'ORDER_ATTEMPT'];

const isConfirmed = ({ stage, untold }: ShareOrder) =>
  stage === 'ended' && untold?.type === 'success';

/** By the status of an order. */
const PLACED: Readonly<Record<string, UserStateName>> = {
  'payment received': 'ORDER_PENDING',
  'order processed': 'ORDER_APPROVED',
  'order settled': 'ORDER_APPROVED',
};

/** The state of the last paid order, unless it is more than a day older than the newest one. */
function stateOfLastPaid(orders: readonly UnlistedTransaction[]): UserStateName | undefined {
  const sorted = sortNewestFirst(orders);
  const paid = sorted.find(({ status }) => paymentOutcome(status) === 'paid');
  const timeOf = ({ createdAt = '' }: UnlistedTransaction = {}) => Date.parse(createdAt);
  const isOfOneDay = timeOf(sorted[0]) - timeOf(paid) < DAY_MS;
  return isOfOneDay ? PLACED[paid?.status?.toLowerCase() ?? ''] : undefined;
}

/**
 * The state to show for a share. The host's own is that of its newest order: it says "not placed", and
 * invites the user to place another, until the money for it arrives, and after an order that was left
 * unpaid though an older one was paid.
 */
export function shareState(
  records: Records,
  { state, isOutdated, orders }: Host,
): UserStateName | '' {
  if (!WITHOUT_PAYMENT.includes(state)) return state;
  if (records.some(isConfirmed)) return 'ORDER_PENDING';
  if (findOpenOrder(records)) return '';
  const isNew = ({ orderId }: ShareOrder) => orders.every((order) => order.orderId !== orderId);
  const all = [...orders, ...records.filter(isNew).map(({ orderId }) => ({ orderId }))];
  if (all.some((order) => awaitsTransfer(order, records))) return 'ORDER_PENDING';
  return stateOfLastPaid(orders) ?? (isOutdated ? '' : state);
}
