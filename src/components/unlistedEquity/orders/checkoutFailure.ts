import { platformName } from '@/platform/platformName';
import type { RazorpayFailure } from '@/platform/sdk/razorpay';
import { iosFailureReport } from '@/services/checkout';

interface CheckoutFailure {
  /** The body of the gateway callback. */
  report: object;
  /** The user closed the checkout. */
  isCancelled: boolean;
  message: string;
}

/** Descriptions from the Android SDK that tell the user nothing. */
const UNHELPFUL_DESCRIPTIONS = ['Payment Error', 'undefined', ''];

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
    message: UNHELPFUL_DESCRIPTIONS.includes(description)
      ? 'There was an issue processing your payment. Please try again'
      : description,
  };
}

function readIosFailure(failure: RazorpayFailure, orderId: string): CheckoutFailure {
  const { code, ...fields } = iosFailureReport(failure, orderFields(orderId));
  const message =
    fields.error.description ?? 'There was an issue processing your payment.Please try again';
  return {
    report: { platform: 'app', code, orderId, ...fields },
    isCancelled: fields.description.toLowerCase().includes('cancelled by user'),
    message: message || 'An unexpected error occurred during payment.',
  };
}

/** The SDK's rejection has a different shape on each platform. The report names the gateway's order. */
export const readCheckoutFailure = (failure: RazorpayFailure, orderId = '') =>
  (platformName === 'ios' ? readIosFailure : readAndroidFailure)(failure, orderId);
