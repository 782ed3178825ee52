import { BondsService } from '@/api/BondsService';
import { errorMessage, isTemporary, isTurnedDown } from '@/http/HttpError';
import { productHeader } from '@/http/productHost';
import { requireSuccess } from '@/http/requireSuccess';
import { createJournal, DAY_MS } from '@/services/journal/createJournal';
import { AMOUNT_ARRIVED, paymentQuestion } from '@/services/payments/payment';
import { paymentOutcome } from '../transactions/transactionRules';
import { type BondEvent, type BondOrder, nextBondOrder } from './bondOrder';

const FALLBACK = 'Something went wrong';

/** The choice is repeated until the host has taken it: the user may transfer the amount at any time. */
async function switchToTransfer(record: BondOrder): Promise<BondEvent> {
  const { product, order, explainsRefusal } = record;
  const request = BondsService.updatePaymentOrder({
    headers: productHeader(product),
    data: { updatedOrder: { paymentType: 'NEFT' }, orderId: order?.orderId ?? '' },
  });
  try {
    await requireSuccess(request, { fallback: FALLBACK });
    return { type: 'transferConfirmed' };
  } catch (error) {
    if (!isTurnedDown(error) || isTemporary(error)) throw error;
    // The last choice may have arrived although its response was lost, and then the amount.
    if ((await fetchOutcome(record)) === 'paid') return AMOUNT_ARRIVED;
    const reason = explainsRefusal ? errorMessage(error, FALLBACK) : FALLBACK;
    return { type: 'transferRefused', reason };
  }
}

async function fetchOutcome({ product, order }: BondOrder) {
  const { data: orders } = await requireSuccess(BondsService.getTimeline({ product }));
  return paymentOutcome(orders?.find(({ orderId }) => orderId === order?.orderId)?.status);
}

/** The orders of bonds and debentures. */
export const bondOrders = createJournal<BondOrder, BondEvent>({
  kind: 'bondOrder',
  // Holidays can hold up a bank transfer. A payment that the host never confirms must not block others.
  maxAgeOf: ({ stage }) => (stage === 'transfer' ? 7 * DAY_MS : DAY_MS),
  next: nextBondOrder,
  question: (record) =>
    record.stage === 'switching'
      ? { about: record.stage, send: () => switchToTransfer(record) }
      : paymentQuestion(record, {
          report: (data) => BondsService.sendRazorpayPayload({ product: record.product, data }),
          fetchOutcome: () => fetchOutcome(record),
        }),
});

export const ordersOf = (product: string) =>
  bondOrders.list().filter((record) => record.product === product);
