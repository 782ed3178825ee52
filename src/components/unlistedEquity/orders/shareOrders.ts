import { UnlistedEquityService } from '@/api/UnlistedEquityService';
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

const keyOf = ({ isin, orderId = '' }: ShareOrder) => ({ isin, orderId });

/** A choice that arrives late could undo the next one. */
const switches = oneAtATime<TransferAccount>();

/** The host names the account only in this response, so the choice is repeated until one arrives. */
async function chooseTransfer(record: ShareOrder): Promise<TransferAccount> {
  const request = UnlistedEquityService.updateOrder({ ...keyOf(record), paymentType: 'neft' });
  const { data: order } = await requireSuccess(request);
  return { ...order?.receivers?.[0], amount: order?.amount && order.amount / 100 };
}

async function fetchStatus(record: ShareOrder): Promise<string | undefined> {
  const { data } = await requireSuccess(UnlistedEquityService.getOrderDetails(keyOf(record)));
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
          fetchStatus: () => fetchStatus(record),
          chooseTransfer: () => switches.run(record.id, () => chooseTransfer(record)),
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
  const outcome = await fetchStatus(record).then(outcomeOf, () => undefined);
  if (outcome !== 'paid' && outcome !== 'rejected') return false;
  await shareOrders.receive(record.id, { type: 'listed', outcome });
  return true;
}
