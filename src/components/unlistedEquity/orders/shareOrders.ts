import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { HttpError, isTemporary, isTurnedDown } from '@/http/HttpError';
import { oneAtATime } from '@/http/oneAtATime';
import { requireSuccess } from '@/http/requireSuccess';
import { createJournal, DAY_MS } from '@/services/journal/createJournal';
import type { Entry } from '@/services/journal/entries';
import { orderedAmong } from '@/services/payments/orderedOn';
import { outcomeOf } from '@/services/payments/outcome';
import { hasFact, type TransferAccount } from '@/services/payments/payment';
import { paymentQuestion } from '@/services/payments/question';
import { nextShareOrder, type ShareEvent, type ShareOrder } from './shareOrder';
import { TRANSFER_MS } from './standing';

type OrderKey = Parameters<typeof UnlistedEquityService.getOrderDetails>[0];

const keyOf = ({ isin, orderId = '' }: ShareOrder): OrderKey => ({ isin, orderId });

/** A choice that arrives late could undo the next one. */
const switches = oneAtATime<TransferAccount>();

/** The host names the account only in this response, so the choice is repeated until one arrives. */
async function chooseTransfer(key: OrderKey): Promise<TransferAccount> {
  const request = UnlistedEquityService.updateOrder({ ...key, paymentType: 'neft' });
  const { data: order } = await requireSuccess(request);
  return { ...order?.receivers?.[0], amount: order?.amount && order.amount / 100 };
}

async function fetchStatus(key: OrderKey): Promise<string | undefined> {
  const { data } = await requireSuccess(UnlistedEquityService.getOrderDetails(key));
  return data?.status;
}

/** How long a record is kept after its last change. */
function maxAgeOf(record: ShareOrder): number {
  if (hasFact(record, 'received')) return 7 * DAY_MS; // the host's list may be held up
  // A payment that the host never confirms must not block others.
  return hasFact(record, 'transferAwaited') ? TRANSFER_MS : DAY_MS;
}

/** The orders of unlisted shares. */
export const shareOrders = createJournal<ShareOrder, ShareEvent>({
  kind: 'shareOrder',
  maxAgeOf,
  next: nextShareOrder,
  question: (record) =>
    record.stage === 'payable'
      ? paymentQuestion(record, {
          report: (data) =>
            UnlistedEquityService.razorpayPaymentCallback({ isin: record.isin, data }),
          fetchStatus: () => fetchStatus(keyOf(record)),
          chooseTransfer: () => switches.run(record.id, () => chooseTransfer(keyOf(record))),
        })
      : undefined,
  detail: (record) => orderedAmong(record, ordersOf(record.isin), `Units: ${record.units}.`),
});

export const ordersOf = (isin: string): (ShareOrder & Entry)[] =>
  shareOrders.list().filter((record) => record.isin === isin);

/**
 * Asks the host whether it has the money for an order, for which it refuses another payment. Resolves with
 * whether that is so; the user is then being told.
 */
export async function fetchArrival(record: ShareOrder & Entry): Promise<boolean> {
  const outcome = await fetchStatus(keyOf(record)).then(outcomeOf, () => undefined);
  if (outcome !== 'paid' && outcome !== 'rejected') return false;
  await shareOrders.receive(record.id, { type: 'listed', outcome });
  return true;
}

const refusal = (text: string) => new HttpError('refused', undefined, text);

const NOT_AWAITED = 'This order no longer awaits a transfer. Please look at your transactions.';
const SHOWN_ELSEWHERE =
  'The account is shown on the phone on which you ordered. If you no longer have that, please contact us.';

/** Resolves with "over" for an order that has ended since: the choice would revive it. */
const chooseAgain = async (key: OrderKey) =>
  outcomeOf(await fetchStatus(key)) ? 'over' : chooseTransfer(key);

async function fetchAccount(key: OrderKey): Promise<TransferAccount> {
  const account = await chooseAgain(key).catch((error) => {
    if (isTurnedDown(error) && !isTemporary(error)) return undefined;
    throw error;
  });
  if (account === 'over') throw refusal(NOT_AWAITED);
  if (!account?.accountNumber) throw refusal(SHOWN_ELSEWHERE);
  return account;
}

/**
 * Learns where to send the amount of an order from another phone, and writes that down. Rejects with what to tell the
 * user.
 */
export async function adoptTransfer(
  order: OrderKey & Pick<ShareOrder, 'name' | 'units'>,
  orderedAt = '',
): Promise<void> {
  const { isin, orderId } = order;
  const account = await fetchAccount({ isin, orderId });
  const facts = [{ type: 'transferAwaited', account, at: Date.now() }] as const;
  const record: ShareOrder = { ...order, stage: 'payable', earlierOrderIds: [], facts };
  shareOrders.adopt(record, Date.parse(orderedAt) || Date.now());
}
