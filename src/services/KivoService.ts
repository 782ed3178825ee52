import { type KivoCallback, parseKivoCallback, postKivoCallback } from '@/api/kivoCallback';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { platformName } from '@/platform/platformName';
import type { RazorpayCheckoutOptions, RazorpayFailure } from '@/platform/sdk/razorpay';
import { KIVO_IMAGES } from '@/settings/company';
import { legacyColors } from '@/theme/palette';
import { waitWithMaxBlock } from '@/utils/maxBlock';
import { type Infer, record, text, textOrNumber } from '@/utils/schema';
import { AnalyticsService } from './AnalyticsService';
import { askUser } from './askUser';
import { iosFailureReport, isClosedByUser } from './checkout';
import type { CheckoutEnd, Payment } from './payments/createPayments';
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
  theme: { color: legacyColors.secondary },
  image: KIVO_IMAGES.logo,
  key: order.key ?? '',
  amount: order.amount ?? '',
  order_id: order.orderId ?? '',
  currency: order.currency ?? '',
  prefill: { name: order.name ?? '', email: order.email ?? '', contact: order.phone ?? '' },
});

const NOT_PAYABLE = 'This order cannot be paid in the app.';
const PAYMENT_FAILED = 'Your payment has failed. Please try again.';

const failureReport = (failure: RazorpayFailure, { order_id, prefill }: RazorpayCheckoutOptions) =>
  platformName === 'ios'
    ? { ...iosFailureReport(failure, { metadata: { order_id } }), ...prefill }
    : failure;

const SAME_ORDER = [
  'Your payment may be on its way',
  'We have not heard how your last payment for this order ended. Please look at your bank account first, and do not pay again if the amount was debited.',
  'I did not pay',
] as const;
/** The sister platform opens another order once the last one has been paid, or has failed. */
const NEW_ORDER = [
  'You may have paid already',
  'We have not heard how your last payment for this investment ended, and this is a new order. Please look at your bank account first: if the amount was debited, you would be investing a second time.',
  'Pay new order',
] as const;

/** The sister platform can't be asked about a checkout that ended without a result. */
const confirmPayment = ([title, message, yes]: typeof SAME_ORDER | typeof NEW_ORDER) =>
  askUser(title, message, { yes, no: 'Cancel' });

interface Checkout {
  options: RazorpayCheckoutOptions;
  callback: KivoCallback;
  /** An earlier payment for the same asset that may have been made. */
  uncertain?: Payment<KivoCallback>;
  hasSignedOut(): boolean;
}

async function report(end: CheckoutEnd<KivoCallback>, checkout: Checkout): Promise<void> {
  const { options, callback, hasSignedOut } = checkout;
  const logOutcome = ({ eventName }: { eventName: string }, razorpayResponse: object) =>
    AnalyticsService.logEvent({
      eventName,
      eventData: { assetCode: callback.assetCode, razorpayResponse, razorpayRequest: options },
    });

  if (end.status !== 'paid') {
    const { failure } = end;
    if (hasSignedOut()) return;
    logOutcome(kivo_payment_failed, failure);
    if (end.status === 'uncertain') return;
    if (!isClosedByUser(failure)) showAlert('', failure.description || PAYMENT_FAILED);
    // No money has moved, so the user needn't hear if this request fails.
    const body = { platform: 'app', ...failureReport(failure, options) };
    await waitWithMaxBlock(postKivoCallback(callback, body));
    return;
  }

  const announce = announceOrder(end.payment.receipt, (isConfirmed, response) =>
    logOutcome(isConfirmed ? kivo_payment_success : kivo_payment_failed, response),
  );
  let isAnnounced = false;
  const onResult: typeof announce = (...result) => {
    isAnnounced = true;
    announce(...result);
  };
  await waitWithMaxBlock(kivoPayments.report(end.payment, { hasSignedOut, onResult }));
  if (!isAnnounced && !hasSignedOut()) showUnconfirmedAlert();
}

/** From the press on "Pay" until the checkout has closed. */
let isPaying = false;

/** Resolves with nothing if the user doesn't want to pay after all. */
async function checkOut({
  options,
  callback,
  uncertain,
  hasSignedOut,
}: Checkout): Promise<CheckoutEnd<KivoCallback> | undefined> {
  isPaying = true;
  try {
    if (uncertain) {
      const isSameOrder = uncertain.orderId === options.order_id;
      const isConfirmed = await confirmPayment(isSameOrder ? SAME_ORDER : NEW_ORDER);
      if (!isConfirmed || hasSignedOut()) return;
      await (isSameOrder ? kivoPayments.deny(uncertain) : kivoPayments.forget(uncertain));
    }
    return await kivoPayments.checkOut(
      { orderId: options.order_id, target: callback, name: options.description },
      options,
    );
  } finally {
    isPaying = false;
  }
}

export const KivoService = {
  /** Pays an order of the sister platform, then calls `refresh`. */
  async openRazorPay({ order, refresh }: { order: KivoOrder; refresh?(): void }): Promise<void> {
    const callback = parseKivoCallback(order.url ?? '');
    if (!callback) return showAlert('', NOT_PAYABLE);
    if (isPaying) return;

    // The page doesn't know of such a payment yet, and offers to take it a second time.
    // Once it names another order, one that the user denies may have been paid all the same.
    const findUnsettled = () =>
      kivoPayments
        .unsettledOrDenied()
        .find(
          ({ target, orderId, isDenied }) =>
            target.assetCode === callback.assetCode && !(isDenied && orderId === order.orderId),
        );
    const unsettled = findUnsettled();

    const hasSignedOut = watchSignOut();
    if (unsettled?.receipt) {
      await waitWithMaxBlock(kivoPayments.resend(unsettled));
      if (!hasSignedOut() && findUnsettled()) showUnconfirmedAlert();
    } else {
      const options = checkoutOptions(order);
      const checkout = { options, callback, uncertain: unsettled, hasSignedOut };
      const end = await checkOut(checkout);
      if (end) await report(end, checkout);
    }
    if (!hasSignedOut()) refresh?.();
  },
};
