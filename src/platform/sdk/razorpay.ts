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
  metadata?: { order_id?: string; payment_id?: string };
}

export interface RazorpayFailure {
  code?: number;
  /** On Android, `{ error }` as JSON. */
  description?: string;
  /** Android only. Its texts may be "undefined". */
  error?: GatewayError;
  /** iOS only, with an `error` if the gateway has said something. */
  details?: { name?: string; email?: string; contact?: string; error?: GatewayError };
}

/** The checkout for bonds, debentures and shares. Screens use it through `runCheckout`. */
export interface Razorpay {
  /** Rejects with a `RazorpayFailure` when the payment fails or the user closes the checkout. */
  open(options: RazorpayCheckoutOptions): Promise<RazorpaySuccess>;
}

const PAY = 'Pay';
const DECLINE = 'Let the payment fail';
const DISCONNECT = 'Lose the connection';
const APPROVE_LATER = 'Approve later, and close';

/** How a checkout ends without a receipt, as each SDK tells it. */
const ENDINGS = {
  closed: { codes: { android: 0, ios: 2 }, description: 'Payment cancelled by user' },
  declined: { codes: { android: 5, ios: 0 }, description: 'Payment failed' },
  offline: { codes: { android: 2, ios: 0 }, description: 'Network error' },
};

/** Android always has an error, and this one if the gateway hasn't said anything. */
const NO_ERROR: GatewayError = {
  code: 'BAD_REQUEST_ERROR',
  description: 'undefined',
  source: 'customer',
  step: 'payment_authentication',
  reason: 'payment_error',
};

/** For who closes the checkout while a payment is under way. */
const CANCELLED: GatewayError = {
  ...{ code: 'BAD_REQUEST_ERROR', source: 'customer', step: 'payment_authentication' },
  description: 'You may have cancelled the payment',
  reason: 'payment_cancelled',
};

/** `error` is the last that the gateway has said, such as about a payment that failed before the user closed it. */
function endWith(
  ending: keyof typeof ENDINGS,
  { prefill }: RazorpayCheckoutOptions,
  error?: GatewayError,
): Promise<never> {
  const { codes, description } = ENDINGS[ending];
  const code = codes[platformName];
  const told = error ?? NO_ERROR;
  const failure: RazorpayFailure =
    platformName === 'ios'
      ? { code, description, details: { ...prefill, ...(error && { error }) } }
      : { code, description: JSON.stringify({ error: told }), error: told };
  return Promise.reject(failure);
}

interface Response extends Omit<GatewayError, 'description'> {
  data?: RazorpaySuccess;
  message?: string;
}

const pay = ({ order_id, amount }: RazorpayCheckoutOptions, isDeclined = false) =>
  sandboxRequest<Response>('POST', 'partner/razorpay/payments', { order_id, amount, isDeclined });

/** After a payment that failed, the checkout offers another try, and the app hears of neither. */
async function checkOut(
  options: RazorpayCheckoutOptions,
  lastError?: GatewayError,
): Promise<RazorpaySuccess> {
  const { showSystemPrompt } = await import('../simulator/systemPrompt');
  const choice = await showSystemPrompt({
    title: `${formatRupees(Number(options.amount) / 100, { style: 'groupedFixed' })} to ${options.name}`,
    message: lastError?.description ?? options.description,
    choices: [PAY, DECLINE, DISCONNECT, APPROVE_LATER, 'Close'],
  });
  if (choice === DISCONNECT) return endWith('offline', options);
  if (choice === APPROVE_LATER) {
    await pay(options).catch(() => {});
    return endWith('closed', options, CANCELLED);
  }
  if (choice !== PAY && choice !== DECLINE) return endWith('closed', options, lastError);

  const response = await pay(options, choice === DECLINE).catch(() => undefined);
  if (response?.data?.razorpay_payment_id) return response.data;
  if (!response?.message) return endWith('offline', options);
  const { message, source = 'business', step = 'payment_initiation' } = response;
  const { reason = 'input_validation_failed' } = response;
  const error = { code: 'BAD_REQUEST_ERROR', description: message, source, step, reason };
  const canRetry = reason === 'payment_failed' && !lastError;
  return canRetry ? checkOut(options, error) : endWith('declined', options, error);
}

export const razorpay: Razorpay = standIn<Razorpay>('Online payment', realSdks.razorpay, {
  open: (options) => checkOut(options),
});
