import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import type { UnlistedPaymentOrder } from '@/api/unlistedRecords';
import type { ShareOrder } from '@/components/unlistedEquity/orders/shareOrder';
import { shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { oneAtATime } from '@/http/oneAtATime';
import type { RazorpayFailure } from '@/platform/sdk/razorpay';
import { AnalyticsService } from '@/services/AnalyticsService';
import { takePayment } from '@/services/payments/takePayment';
import { readCheckoutFailure } from './checkoutFailure';
import type { PaymentParams } from './paymentParams';

interface Options {
  /** The gateway's. */
  order: UnlistedPaymentOrder;
  params: PaymentParams;
  /** The checkout is taking long, or has closed without telling us. */
  onSlow(): void;
  /** It has closed with a payment, which is being reported. */
  onPaid(): void;
  onUnpaid(): void;
}

const logPaymentFailed = () =>
  AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.US_Payment_Failed.eventName });

const failureReports = oneAtATime<unknown>();

/** By the id of an order's record. A report can take longer than its user is kept waiting. */
export const isFailureBeingReported = (id: string) => failureReports.isRunning(id);

/** The host then ends the order, until a way to pay is chosen again. */
function reportFailure(isin: string, failure: RazorpayFailure, orderId = '') {
  const { report, isCancelled } = readCheckoutFailure(failure, orderId);
  return Promise.allSettled([
    UnlistedEquityService.razorpayPaymentCallback({ isin, data: report }),
    isCancelled && UnlistedEquityService.updateOrderStatus({ status: 'failed', isin, orderId }),
  ]);
}

/** Takes the payment of an order. Resolves when it is reported, or has failed. Never rejects. */
export async function openRazorPay(
  { id, isin }: ShareOrder & { id: string },
  { order, params, onSlow, onPaid, onUnpaid }: Options,
): Promise<void> {
  const result = await takePayment(shareOrders, id, {
    asset: isin,
    options: UnlistedEquityService.createRazorPayOrder({
      product: params.assetDetails?.company?.displayName,
      order: { ...order, phone: params.userKycData?.phone },
    }),
    onSlow,
    onReport({ outcome }) {
      if (outcome !== 'confirmed') logPaymentFailed();
      if (outcome === 'lost') params.refresh?.();
    },
    onFailure() {
      logPaymentFailed();
      onUnpaid();
    },
    reportFailure: (failure) =>
      failureReports.run(id, () => reportFailure(isin, failure, order.orderId)),
  });
  if (result?.status !== 'paid') return;
  onPaid();
  await shareOrders.ask(id);
}
