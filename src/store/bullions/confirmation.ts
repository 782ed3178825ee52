import { BullionsService } from '@/api/BullionsService';
import type { BullionPaymentSession, PartnerId } from '@/api/bullionRecords';
import { HttpError, isCancelled } from '@/http/HttpError';
import { logUnlessRefused } from '@/http/logFailure';
import { requireSuccess } from '@/http/requireSuccess';
import { takesTooLong } from '@/utils/takesTooLong';

export type PaymentSession = NonNullable<BullionPaymentSession['payment_initiation_context']>;

/** A late confirmation leads to nothing: only what the user does after it moves money. */
async function confirmInTime<Data>(confirmation: Promise<Data>, outcome: string): Promise<Data> {
  if (!(await takesTooLong(confirmation))) return confirmation;
  const text = `This is taking too long. ${outcome}: please try again.`;
  throw new HttpError('timeout', undefined, text);
}

async function openPayment(orderId: PartnerId): Promise<PaymentSession> {
  const { pg_partner: pgPartner = '' } = await requireSuccess(
    BullionsService.validateQuote({ orderId }),
    { fallback: 'Purchase request validation failed' },
  );
  const { data: payment } = await BullionsService.initiatePayment({ orderId, pgPartner });
  if (payment.payment_initiation_context) return payment.payment_initiation_context;
  const fallback = 'Something went wrong, unable to submit the purchase request';
  throw new HttpError('refused', undefined, payment.message || fallback);
}

/** Confirms a purchase. Resolves with the session in which it is to be paid. */
export async function validateQuote({ orderId }: { orderId: PartnerId }): Promise<PaymentSession> {
  try {
    return await confirmInTime(openPayment(orderId), 'Nothing has been paid');
  } catch (error) {
    logUnlessRefused(`Unable to submit quote for ${orderId} due to`, error);
    throw error;
  }
}

async function confirmSale(orderId: PartnerId): Promise<void> {
  try {
    await requireSuccess(BullionsService.validateQuote({ orderId }));
  } catch (error) {
    if (isCancelled(error)) throw error;
    logUnlessRefused(`Unable to validate sell quote for ${orderId} due to`, error);
    throw new HttpError('refused', undefined, 'Unable to validate sell quote');
  }
}

/** Confirms the price of a sale. Nothing is sold until the order is executed. */
export const validateSellQuote = ({ orderId }: { orderId: PartnerId }): Promise<void> =>
  confirmInTime(confirmSale(orderId), 'Nothing has been sold');
