import { useSyncExternalStore } from 'react';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { paymentOutcome } from '@/components/unlistedEquity/transactions/transactionRules';
import { createPayments } from '@/services/payments/createPayments';

export const sharePayments = createPayments<{ isin: string }>({
  kind: 'sharePayment',
  logText: 'Payment Report (Error):',
  post: ({ isin }, data) => UnlistedEquityService.razorpayPaymentCallback({ isin, data }),
  async fetchOutcome({ isin }, orderId) {
    const { data } = await UnlistedEquityService.getOrderDetails({ isin, orderId });
    return paymentOutcome(data.data?.status);
  },
});

/** Takes our order id, not the gateway's. */
export const findUnsettledPayment = (orderId?: string) =>
  sharePayments.unsettled().find((payment) => payment.orderId === orderId);

/** By then the gateway has told the host of a payment, whatever the user says. */
const GATEWAY_NOTICE_MS = 15 * 60_000;

/** Whether the order may still turn out to be paid. It must be neither cancelled nor called unpaid. */
export const mayBePaid = (orderId?: string): boolean =>
  sharePayments
    .unsettledOrDenied()
    .some(
      (payment) =>
        payment.orderId === orderId &&
        (!payment.isDenied || Date.now() - payment.startedAt < GATEWAY_NOTICE_MS),
    );

/** Of the share's payments without a verdict, first one that may not have been made at all. */
export function findSharePayment(isin: string) {
  const own = sharePayments.unsettled().filter(({ target }) => target.isin === isin);
  return own.find(({ receipt }) => !receipt) ?? own[0];
}

export const useSharePayment = (isin: string) =>
  useSyncExternalStore(sharePayments.onChange, () => findSharePayment(isin));

export const useOrderPayment = (orderId: string) =>
  useSyncExternalStore(sharePayments.onChange, () => findUnsettledPayment(orderId));
