import { type KivoCallback, parseKivoCallback, postKivoCallback } from '@/api/kivoCallback';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { watchSignOut } from '@/http/signOutWatch';
import { platformName } from '@/platform/platformName';
import type { RazorpayCheckoutOptions, RazorpayFailure } from '@/platform/sdk/razorpay';
import { KIVO_IMAGES } from '@/settings/company';
import colors from '@/theme/palette';
import { type Infer, record, text, textOrNumber } from '@/utils/schema';
import { AnalyticsService } from './AnalyticsService';
import { iosFailureReport, runCheckout } from './checkout';
import { currentUserId } from './payments/createPaymentReports';
import { kivoPayments } from './payments/kivoPayments';
import { announceOrder, showUnconfirmedAlert } from './payments/reportResult';

export const kivoOrderSchema = record({
  url: text,
  key: text,
  amount: textOrNumber,
  orderId: text,
  currency: text,
  productName: text,
  name: text,
  email: text,
  phone: text,
});
export type KivoOrder = Infer<typeof kivoOrderSchema>;

const { kivo_payment_success, kivo_payment_failed } = ANALYTICS_EVENTS;

const checkoutOptions = (order: KivoOrder): RazorpayCheckoutOptions => ({
  name: 'Kivo',
  description: order.productName ?? 'Kivo',
  theme: { color: colors.secondary },
  image: KIVO_IMAGES.logo,
  key: order.key ?? '',
  amount: order.amount ?? '',
  order_id: order.orderId ?? '',
  currency: order.currency ?? '',
  prefill: { name: order.name ?? '', email: order.email ?? '', contact: order.phone ?? '' },
});

const failureReport = (failure: RazorpayFailure, { order_id, prefill }: RazorpayCheckoutOptions) =>
  platformName === 'ios'
    ? { ...iosFailureReport(failure, { metadata: { order_id } }), ...prefill }
    : failure;

let isCheckoutOpen = false;

async function checkOut(order: KivoOrder, callback: KivoCallback, hasSignedOut: () => boolean) {
  const options = checkoutOptions(order);
  const logOutcome = ({ eventName }: { eventName: string }, razorpayResponse: object) =>
    AnalyticsService.logEvent({
      eventName,
      eventData: { assetCode: callback.assetCode, razorpayResponse, razorpayRequest: options },
    });

  const userId = currentUserId();
  isCheckoutOpen = true;
  const checkout = await runCheckout(options);
  isCheckoutOpen = false;
  if (checkout.status === 'failed') {
    if (hasSignedOut()) return;
    logOutcome(kivo_payment_failed, checkout.failure);
    const report = { platform: 'app', ...failureReport(checkout.failure, options) };
    // No money has moved, so the user needn't hear if this request fails.
    await postKivoCallback(callback, report).catch(() => {});
    return;
  }

  const receipt = checkout.response;
  const onResult = announceOrder(receipt, (isConfirmed, response) =>
    logOutcome(isConfirmed ? kivo_payment_success : kivo_payment_failed, response),
  );
  const paid = { ...callback, userId, orderId: options.order_id, receipt };
  await kivoPayments.report(paid, { hasSignedOut, onResult });
}

export const KivoService = {
  /** Pays an order of the sister platform, then calls `refresh`. */
  async openRazorPay({ order, refresh }: { order: KivoOrder; refresh?(): void }): Promise<void> {
    const callback = parseKivoCallback(order.url ?? '');
    if (!callback || isCheckoutOpen) return;

    // The page doesn't know of such a payment yet, and offers to take it a second time.
    const findUnreported = () =>
      kivoPayments.unreported().find(({ assetCode }) => assetCode === callback.assetCode);
    const unreported = findUnreported();
    if (unreported?.sending) return showUnconfirmedAlert();

    const hasSignedOut = watchSignOut();
    await (unreported ? kivoPayments.resend(unreported) : checkOut(order, callback, hasSignedOut));
    if (hasSignedOut()) return;
    if (unreported && findUnreported()) showUnconfirmedAlert();
    refresh?.();
  },
};
