import { platformName } from '@/platform/platformName';
import type { RazorpayFailure } from '@/platform/sdk/razorpay';
import { iosFailureReport } from '@/services/checkout';

interface CheckoutFailure {
  /** The body of the gateway callback. */
  report: object;
  /** The user closed the checkout. */
  isCancelled: boolean;
}

const orderFields = (orderId: string) => ({ orderId, metadata: { order_id: orderId, orderId } });

function readAndroidFailure({ error }: RazorpayFailure, orderId: string): CheckoutFailure {
  const code = error?.code ?? 0;
  const description = error?.description ?? 'Payment processing cancelled by user';
  return {
    report: {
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
    },
    isCancelled: error?.source === 'customer' && error.step === 'payment_authentication',
  };
}

function readIosFailure(failure: RazorpayFailure, orderId: string): CheckoutFailure {
  const { code, ...fields } = iosFailureReport(failure, orderFields(orderId));
  return {
    report: { platform: 'app', code, orderId, ...fields },
    isCancelled: fields.description.toLowerCase().includes('cancelled by user'),
  };
}

/** The SDK's rejection has a different shape on each platform. The report names the gateway's order. */
export const readCheckoutFailure = (failure: RazorpayFailure, orderId = '') =>
  (platformName === 'ios' ? readIosFailure : readAndroidFailure)(failure, orderId);
