import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { errorMessage, isTemporary, isTurnedDown } from '@/http/HttpError';
import { oneAtATime } from '@/http/oneAtATime';
import { requireSuccess } from '@/http/requireSuccess';
import { createJournal, DAY_MS } from '@/services/journal/createJournal';
import type { Entry } from '@/services/journal/entries';
import { AMOUNT_ARRIVED, paymentQuestion } from '@/services/payments/payment';
import { paymentOutcome } from '../transactions/transactionRules';
import { nextShareOrder, type ShareEvent, type ShareOrder } from './shareOrder';
import { TRANSFER_MS } from './standing';

const keyOf = ({ isin, orderId = '' }: ShareOrder) => ({ isin, orderId });

const switches = oneAtATime<ShareEvent>();

/** The host names the account only in this response, so the choice is repeated until one arrives. */
async function switchToTransfer(record: ShareOrder): Promise<ShareEvent> {
  const request = UnlistedEquityService.updateOrder({ ...keyOf(record), paymentType: 'neft' });
  try {
    const { data: order } = await requireSuccess(request);
    return { type: 'transferConfirmed', account: order?.receivers?.[0] ?? {} };
  } catch (error) {
    if (!isTurnedDown(error) || isTemporary(error)) throw error;
    // The last choice may have arrived although its response was lost, and then the amount.
    if ((await fetchOutcome(record)) === 'paid') return AMOUNT_ARRIVED;
    return { type: 'transferRefused', reason: errorMessage(error) };
  }
}

async function fetchOutcome(record: ShareOrder) {
  const { data } = await UnlistedEquityService.getOrderDetails(keyOf(record));
  return paymentOutcome(data.data?.status);
}

/** The orders of unlisted shares. */
export const shareOrders = createJournal<ShareOrder, ShareEvent>({
  kind: 'shareOrder',
  // A payment that the host never confirms must not block others.
  maxAgeOf: ({ account }) => (account ? TRANSFER_MS : DAY_MS),
  next: nextShareOrder,
  question(record) {
    // A late choice could undo the next one.
    if (record.stage === 'switching') {
      const send = () => switches.run(record.id, () => switchToTransfer(record));
      return { about: record.stage, send };
    }
    // The host is asked about a transfer like about a checkout that ended without saying how.
    const payment = record.stage === 'transfer' ? { ...record, stage: 'uncertain' } : record;
    return paymentQuestion(payment, {
      report: (data) => UnlistedEquityService.razorpayPaymentCallback({ isin: record.isin, data }),
      fetchOutcome: () => fetchOutcome(record),
    });
  },
});

export const ordersOf = (isin: string): (ShareOrder & Entry)[] =>
  shareOrders.list().filter((record) => record.isin === isin);
