import { type KivoCallback, parseKivoCallback, postKivoCallback } from '@/api/kivoCallback';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { watchSignOut } from '@/http/signOutWatch';
import { platformName } from '@/platform/platformName';
import type { RazorpayCheckoutOptions, RazorpayFailure } from '@/platform/sdk/razorpay';
import { KIVO_IMAGES } from '@/settings/company';
import colors from '@/theme/palette';
import { type Infer, record, text, textOrNumber } from '@/utils/schema';
import { AnalyticsService } from './AnalyticsService';
import { iosFailureReport } from './checkout';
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

  isCheckoutOpen = true;
  const checkout = await kivoPayments.checkOut(
    { orderId: options.order_id, target: callback },
    options,
  );
  isCheckoutOpen = false;
  if (checkout.status === 'failed') {
    if (hasSignedOut()) return;
    logOutcome(kivo_payment_failed, checkout.failure);
    const report = { platform: 'app', ...failureReport(checkout.failure, options) };
    // No money has moved, so the user needn't hear if this request fails.
    await postKivoCallback(callback, report).catch(() => {});
    return;
  }

  const { payment } = checkout;
  const onResult = announceOrder(payment.receipt, (isConfirmed, response) =>
    logOutcome(isConfirmed ? kivo_payment_success : kivo_payment_failed, response),
  );
  await kivoPayments.report(payment, { hasSignedOut, onResult });
}

export const KivoService = {
  /** Pays an order of the sister platform, then calls `refresh`. */
  async openRazorPay({ order, refresh }: { order: KivoOrder; refresh?(): void }): Promise<void> {
    const callback = parseKivoCallback(order.url ?? '');
    if (!callback || isCheckoutOpen) return;

    // The page doesn't know of such a payment yet, and offers to take it a second time.
    const findUnsettled = () =>
      kivoPayments.unsettled().find(({ target }) => target.assetCode === callback.assetCode);
    const unsettled = findUnsettled();

    const hasSignedOut = watchSignOut();
    await (unsettled ? kivoPayments.resend(unsettled) : checkOut(order, callback, hasSignedOut));
    if (hasSignedOut()) return;
    if (unsettled && findUnsettled()) showUnconfirmedAlert();
    refresh?.();
  },
};
