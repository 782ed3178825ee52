import { platformName } from '@/platform/platformName';
import type { RazorpayFailure } from '@/platform/sdk/razorpay';
import { endingOf, iosFailureReport } from '@/services/checkout';

const orderFields = (orderId: string) => ({ orderId, metadata: { order_id: orderId, orderId } });

function androidReport({ error }: RazorpayFailure, orderId: string) {
  const code = error?.code ?? 0;
  const description = error?.description ?? 'Payment processing cancelled by user';
  return {
    platform: 'app',
    code,
    orderId,
    name: '',
    email: '',
    description,
    contact: '',
    error: {
      code,
      source: error?.source ?? 0,
      description,
      step: error?.step ?? 'payment_authentication',
      reason: error?.reason ?? 'payment_cancelled',
      ...orderFields(orderId),
    },
  };
}

function iosReport(failure: RazorpayFailure, orderId: string) {
  const { code, ...fields } = iosFailureReport(failure, orderFields(orderId));
  return { platform: 'app', code, orderId, ...fields };
}

const isNotConfirmed = ({ error }: RazorpayFailure) =>
  error?.source === 'customer' && error.step === 'payment_authentication';

/** The SDK's rejection has a different shape on each platform. */
export const readCheckoutFailure = (failure: RazorpayFailure, orderId = '') => ({
  /** The body of the gateway callback. It names the gateway's order. */
  report: (platformName === 'ios' ? iosReport : androidReport)(failure, orderId),
  /** The user closed the checkout, or didn't confirm the payment. */
  isCancelled: endingOf(failure) === 'closed' || isNotConfirmed(failure),
});
