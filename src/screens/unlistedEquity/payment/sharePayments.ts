import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { createPayments } from '@/services/payments/createPayments';

export const sharePayments = createPayments<{ isin: string }>({
  kind: 'sharePayment',
  logText: 'Payment Report (Error):',
  post: ({ isin }, data) => UnlistedEquityService.razorpayPaymentCallback({ isin, data }),
});

/** Takes our order id, not the gateway's. */
export const findUnsettledPayment = (orderId: string) =>
  sharePayments.unsettled().find((payment) => payment.orderId === orderId);

/** While true, a pending order may in fact be paid: don't offer to cancel it. */
export const hasUnsettledPayment = (): boolean => sharePayments.unsettled().length > 0;
