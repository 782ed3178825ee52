import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import type { UnlistedPaymentOrder } from '@/api/unlistedRecords';
import { readCheckoutFailure } from '@/components/unlistedEquity/orders/checkoutFailure';
import type { ShareOrder } from '@/components/unlistedEquity/orders/shareOrder';
import { shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { watchSignOut } from '@/http/signOutWatch';
import type { RazorpayFailure } from '@/platform/sdk/razorpay';
import { AnalyticsService } from '@/services/AnalyticsService';
import { runCheckout } from '@/services/checkout';
import { onReport } from '@/services/payments/payment';
import type { PaymentParams } from './paymentFlow';

interface Options {
  /** The gateway's. */
  order: UnlistedPaymentOrder;
  params: PaymentParams;
  showBusy<Result>(request: Promise<Result>, onSlow?: () => void): Promise<Result>;
  /** Tells the host one thing at a time about the order. */
  tellHost(task: () => Promise<void>): Promise<void>;
}

const logPaymentFailed = () =>
  AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.US_Payment_Failed.eventName });

/** The host then ends the order, until a way to pay is chosen again. */
async function reportFailure(
  { id, isin }: ShareOrder & { id: string },
  failure: RazorpayFailure,
  { orderId = '' }: UnlistedPaymentOrder,
): Promise<void> {
  const { report, isCancelled } = readCheckoutFailure(failure, orderId);
  // No money has moved, so the user needn't hear if one of these requests fails.
  await Promise.allSettled([
    UnlistedEquityService.razorpayPaymentCallback({ isin, data: report }),
    isCancelled && UnlistedEquityService.updateOrderStatus({ status: 'failed', isin, orderId }),
  ]);
  await shareOrders.receive(id, { type: 'failureReported' });
}

/** Takes the payment of an order. Resolves when it is reported, or has failed. Never rejects. */
export async function openRazorPay(
  { id }: { id: string },
  { order, params, showBusy, tellHost }: Options,
): Promise<void> {
  const hasSignedOut = watchSignOut();
  if (!(await shareOrders.choose(id, { type: 'pay', time: Date.now() }))) return;
  const checkout = runCheckout(
    UnlistedEquityService.createRazorPayOrder({
      product: params.assetDetails?.company?.displayName,
      order: { ...order, phone: params.userKycData?.phone },
    }),
  );
  const result = await showBusy(
    checkout,
    () => void shareOrders.receive(id, { type: 'checkoutSlow' }),
  );
  if (result.status === 'paid' && !hasSignedOut()) {
    onReport(id, ({ outcome }) => {
      if (outcome !== 'confirmed') logPaymentFailed();
      if (outcome === 'lost') params.refresh?.();
    });
  }
  const record = await shareOrders.receive(id, { type: 'checkoutClosed', result });
  if (result.status === 'paid') {
    if (record?.stage === 'paid') await showBusy(shareOrders.ask(id));
    return;
  }
  if (hasSignedOut()) return void shareOrders.receive(id, { type: 'failureReported' });
  logPaymentFailed();
  if (record?.stage === 'failing') {
    void tellHost(() => reportFailure(record, result.failure, order));
  }
}
