import { type KivoCallback, reportFailedKivoPayment } from '@/api/kivoCallback';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { platformName } from '@/platform/platformName';
import type { RazorpayCheckoutOptions } from '@/platform/sdk/razorpay';
import { showProgressToast } from '@/platform/toast';
import { AnalyticsService } from '../AnalyticsService';
import { describeFailure, failureReport } from '../checkout';
import { describeReport } from '../payments/question';
import { takePayment } from '../payments/takePayment';
import { kivoPayments } from './kivoPayments';

const { kivo_payment_success, kivo_payment_failed } = ANALYTICS_EVENTS;

/** On the phone, failures of all its orders are reported one after the other. */
export const KIVO = 'kivo';

/** Sends the report of a paid checkout, and waits for the confirmation as long as a user does. */
export async function sendReport(id: string): Promise<void> {
  const hideProgress = showProgressToast('Confirming your payment …');
  await kivoPayments.ask(id);
  hideProgress();
}

/** Opens the checkout, and resolves when its result has been reported. Never rejects. */
export async function payOrder(
  id: string,
  razorpayRequest: RazorpayCheckoutOptions,
  callback: KivoCallback,
): Promise<void> {
  function log(isConfirmed: boolean, razorpayResponse: object): void {
    const { eventName } = isConfirmed ? kivo_payment_success : kivo_payment_failed;
    const eventData = { assetCode: callback.assetCode, razorpayResponse, razorpayRequest };
    AnalyticsService.logEvent({ eventName, eventData });
  }

  const result = await takePayment(kivoPayments, id, {
    asset: KIVO,
    options: razorpayRequest,
    onReport: (report, receipt) =>
      log(report.outcome === 'confirmed', describeReport(report, receipt)),
    onFailure: (failure) => log(false, describeFailure(failure)),
    async reportFailure(failure) {
      const hideProgress = showProgressToast('Cancelling your payment …');
      const data = {
        platform: 'app',
        ...failureReport(failure, razorpayRequest.order_id),
        ...(platformName === 'ios' && razorpayRequest.prefill),
      };
      await reportFailedKivoPayment(callback, data).finally(hideProgress);
    },
  });
  if (result?.status !== 'paid') return;
  await sendReport(id);
  await kivoPayments.receive(id, { type: 'awaited' });
}
