import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import { createPaymentReports } from '@/services/payments/createPaymentReports';

export const sharePayments = createPaymentReports<{ isin: string }>({
  storageKey: 'unreportedSharePayments',
  logText: 'Payment Report (Error):',
  post: ({ isin }, data) => UnlistedEquityService.razorpayPaymentCallback({ isin, data }),
});

/** Takes our order id, not the gateway's. */
export const findUnreportedPayment = (orderId: string) =>
  sharePayments.unreported().find((payment) => payment.orderId === orderId);

/** While true, a pending order may in fact be paid: don't offer to cancel it. */
export const hasUnreportedPayment = (): boolean => sharePayments.unreported().length > 0;
