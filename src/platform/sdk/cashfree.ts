import { sandboxRequest } from '../simulator/sandboxServer';
import { standIn } from '../simulator/standIn';
import { realSdks } from './realSdks';

export interface CheckoutSession {
  sessionId: string;
  orderId: string;
  environment: 'SANDBOX' | 'PRODUCTION';
}

export interface CheckoutError {
  /**
   * "action_cancelled" or "payment_failed" if nothing was paid. After any other code the payment may
   * have been made.
   */
  code?: string;
}

export interface CheckoutHandlers {
  /** The user completed the checkout. Only the order status confirms that the payment succeeded. */
  onVerify(orderId: string): void;
  onError(error: CheckoutError, orderId: string): void;
}

/** The payment gateway's checkout. */
export interface Cashfree {
  /** Adds handlers that are called when a checkout ends. */
  onResult(handlers: CheckoutHandlers): void;
  removeHandlers(): void;
  /** Rejects only if the checkout can't open, such as for a session with an empty field. */
  startWebCheckout(session: CheckoutSession): Promise<void>;
}

const OUTCOMES: Record<string, 'SUCCESS' | 'PENDING' | 'FAILED'> = {
  Pay: 'SUCCESS',
  'Pay through a slow bank': 'PENDING',
  'Let the payment fail': 'FAILED',
};

const registeredHandlers = new Set<CheckoutHandlers>();

/** Resolves with the code of the error, if any. */
async function pay(session: string, choice = ''): Promise<string | undefined> {
  const outcome = OUTCOMES[choice];
  if (!outcome) return 'action_cancelled';
  try {
    await sandboxRequest('POST', 'partner/gateway/pay', { session, outcome });
  } catch {
    return 'network_error';
  }
  return outcome === 'FAILED' ? 'payment_failed' : undefined;
}

async function checkOut({ sessionId, orderId }: CheckoutSession): Promise<void> {
  const { showSystemPrompt } = await import('../simulator/systemPrompt');
  const choice = await showSystemPrompt({
    title: 'Secure payments',
    message: `Order ${orderId}`,
    choices: [...Object.keys(OUTCOMES), 'Close'],
  });
  const code = await pay(sessionId, choice);
  for (const { onVerify, onError } of [...registeredHandlers]) {
    if (code) onError({ code }, orderId);
    else onVerify(orderId);
  }
}

export const cashfree: Cashfree = standIn('Paying for gold and silver', realSdks.cashfree, {
  onResult: (handlers) => void registeredHandlers.add(handlers),
  removeHandlers: () => registeredHandlers.clear(),
  async startWebCheckout(session) {
    for (const [name, value] of Object.entries(session)) {
      if (!value) throw new Error(`The payment has no ${name}.`);
    }
    await checkOut(session);
  },
});
