import { type KivoCallback, reportFailedKivoPayment } from '@/api/kivoCallback';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { oneAtATime } from '@/http/oneAtATime';
import { watchSignOut } from '@/http/signOutWatch';
import { platformName } from '@/platform/platformName';
import type { RazorpayCheckoutOptions, RazorpayFailure } from '@/platform/sdk/razorpay';
import { showProgressToast } from '@/platform/toast';
import { takesTooLong } from '@/utils/takesTooLong';
import { AnalyticsService } from '../AnalyticsService';
import { iosFailureReport, runCheckout } from '../checkout';
import { describeReport, onReport } from '../payments/payment';
import { kivoPayments } from './kivoPayments';

const { kivo_payment_success, kivo_payment_failed } = ANALYTICS_EVENTS;

const failureReports = oneAtATime<unknown>();

/** Resolves when the sister platform knows of all checkouts that have failed. Takes 15 seconds at most. */
export const whenFailuresReported = () => Promise.allSettled(failureReports.list());

const failureReport = (failure: RazorpayFailure, { order_id, prefill }: RazorpayCheckoutOptions) =>
  platformName === 'ios'
    ? { ...iosFailureReport(failure, { metadata: { order_id } }), ...prefill }
    : failure;

/** Sends the report of a paid checkout, and waits for the confirmation as long as a user does. */
export async function confirmPayment(id: string): Promise<void> {
  const hideProgress = showProgressToast('Confirming your payment …');
  await kivoPayments.ask(id);
  hideProgress();
  await kivoPayments.receive(id, { type: 'awaited' });
}

/** Opens the checkout, and resolves when its result has been reported. Never rejects. */
export async function takePayment(
  id: string,
  razorpayRequest: RazorpayCheckoutOptions,
  callback: KivoCallback,
): Promise<void> {
  const hasSignedOut = watchSignOut();
  function log(isConfirmed: boolean, razorpayResponse: object): void {
    const { eventName } = isConfirmed ? kivo_payment_success : kivo_payment_failed;
    const eventData = { assetCode: callback.assetCode, razorpayResponse, razorpayRequest };
    AnalyticsService.logEvent({ eventName, eventData });
  }

  const checkout = runCheckout(razorpayRequest);
  if (await takesTooLong(checkout)) await kivoPayments.receive(id, { type: 'checkoutSlow' });
  const result = await checkout;
  if (result.status === 'paid') {
    const { response } = result;
    if (!hasSignedOut()) {
      onReport(id, (report) =>
        log(report.outcome === 'confirmed', describeReport(report, response)),
      );
    }
    await kivoPayments.receive(id, { type: 'checkoutClosed', result });
    return confirmPayment(id);
  }

  const payment = await kivoPayments.receive(id, { type: 'checkoutClosed', result });
  if (hasSignedOut()) return;
  log(false, result.failure);
  if (payment?.stage !== 'failing') return;
  const data = { platform: 'app', ...failureReport(result.failure, razorpayRequest) };
  const hideProgress = showProgressToast('Cancelling your payment …');
  // No money has moved, so the user needn't hear if this request fails.
  await failureReports.run(id, () => reportFailedKivoPayment(callback, data)).catch(() => {});
  hideProgress();
}
