import { formatRupees } from '@/utils/money';
import { platformName } from '../platformName';
import { sandboxRequest } from '../simulator/sandboxServer';
import { standIn } from '../simulator/standIn';
import { realSdks } from './realSdks';

export interface RazorpayCheckoutOptions {
  /** The payee. */
  name: string;
  description: string;
  theme: { color: string };
  image: string;
  key: string;
  /** In paise, as the host sent it. */
  amount: number | string;
  order_id: string;
  currency: string;
  prefill: { name: string; email: string; contact: string };
}

export interface RazorpaySuccess {
  razorpay_payment_id: string;
  razorpay_order_id: string;
  razorpay_signature: string;
}

interface GatewayError {
  code?: string;
  description?: string;
  source?: string;
  step?: string;
  /** Such as "payment_cancelled", "network_error" or "order_already_paid". */
  reason?: string;
  /** The gateway's ids of the payment and its order. */
  metadata?: object;
}

export interface RazorpayFailure {
  code?: number;
  /** On Android, `{ error }` as JSON. */
  description?: string;
  /** Android only. */
  error?: GatewayError;
  /** iOS only. */
  details?: { name?: string; email?: string; contact?: string; error?: GatewayError };
}

/** The checkout for bonds, debentures and shares. Screens use it through `runCheckout`. */
export interface Razorpay {
  /** Rejects with a `RazorpayFailure` when the payment fails or the user closes the checkout. */
  open(options: RazorpayCheckoutOptions): Promise<RazorpaySuccess>;
}

const PAY = 'Pay';
const FAIL = 'Let the payment fail';

const CANCELLED: GatewayError = {
  code: 'BAD_REQUEST_ERROR',
  description: 'Payment processing cancelled by user',
  source: 'customer',
  step: 'payment_authentication',
  reason: 'payment_cancelled',
};

const DECLINED: GatewayError = {
  code: 'GATEWAY_ERROR',
  description: 'Your bank declined the payment. Please try again or use another account.',
  source: 'bank',
  step: 'payment_authorization',
  reason: 'payment_failed',
};

const REFUSED: GatewayError = {
  code: 'BAD_REQUEST_ERROR',
  source: 'business',
  step: 'payment_initiation',
  reason: 'input_validation_failed',
};

const UNREACHABLE: GatewayError = {
  code: 'NETWORK_ERROR',
  description: 'The payment gateway could not be reached. Please check your connection.',
  source: 'gateway',
  step: 'payment_initiation',
  reason: 'network_error',
};

function rejectWith(error: GatewayError, { prefill }: RazorpayCheckoutOptions): Promise<never> {
  const code = error === CANCELLED ? 0 : 1;
  const failure: RazorpayFailure =
    platformName === 'ios'
      ? { code, description: error.description, details: { ...prefill, error } }
      : { code, description: JSON.stringify({ error }), error };
  return Promise.reject(failure);
}

interface Response {
  data?: RazorpaySuccess;
  message?: string;
  reason?: string;
}

export const razorpay: Razorpay = standIn<Razorpay>('Online payment', realSdks.razorpay, {
  async open(options) {
    const { name, description, amount, order_id } = options;
    const { showSystemPrompt } = await import('../simulator/systemPrompt');
    const choice = await showSystemPrompt({
      title: `${formatRupees(Number(amount) / 100, { style: 'groupedFixed' })} to ${name}`,
      message: description,
      choices: [PAY, FAIL, 'Close'],
    });
    if (choice !== PAY) return rejectWith(choice === FAIL ? DECLINED : CANCELLED, options);

    const response = await sandboxRequest<Response>('POST', 'partner/razorpay/payments', {
      order_id,
      amount,
    }).catch(() => undefined);
    if (response?.data?.razorpay_payment_id) return response.data;
    if (!response?.message) return rejectWith(UNREACHABLE, options);
    const { message, reason = REFUSED.reason } = response;
    return rejectWith({ ...REFUSED, description: message, reason }, options);
  },
});
