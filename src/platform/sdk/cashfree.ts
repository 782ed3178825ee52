import { sandboxRequest } from '../simulator/sandboxServer';
import { standIn } from '../simulator/standIn';

export interface CheckoutSession {
  sessionId: string;
  orderId: string;
  environment: 'SANDBOX' | 'PRODUCTION';
}

export interface CheckoutHandlers {
  /** The user completed the checkout. Only the order status confirms that the payment succeeded. */
  onVerify(data: unknown): void;
  onError(error: unknown, orderId: string): void;
}

/** The payment gateway's checkout. */
export interface Cashfree {
  /** Adds handlers that are called when a checkout ends. */
  onResult(handlers: CheckoutHandlers): void;
  removeHandlers(): void;
  /** Rejects if a field of the session is empty. */
  startWebCheckout(session: CheckoutSession): Promise<void>;
}

const OUTCOMES: Record<string, 'SUCCESS' | 'PENDING' | 'FAILED'> = {
  Pay: 'SUCCESS',
  'Pay through a slow bank': 'PENDING',
  'Let the payment fail': 'FAILED',
};

const registeredHandlers = new Set<CheckoutHandlers>();

async function checkOut({ sessionId, orderId }: CheckoutSession): Promise<void> {
  const { showSystemPrompt } = await import('../simulator/systemPrompt');
  const choice = await showSystemPrompt({
    title: 'Secure payments',
    message: `Order ${orderId}`,
    choices: [...Object.keys(OUTCOMES), 'Close'],
  });
  const outcome = OUTCOMES[choice ?? ''];
  if (outcome) await sandboxRequest('POST', 'partner/gateway/pay', { session: sessionId, outcome });
  const isPaid = outcome === 'SUCCESS' || outcome === 'PENDING';
  for (const { onVerify, onError } of [...registeredHandlers]) {
    if (isPaid) onVerify({ orderId });
    else onError({ code: outcome ? 'payment_failed' : 'action_cancelled' }, orderId);
  }
}

export const cashfree: Cashfree = standIn<Cashfree>('Paying for gold and silver', {
  onResult: (handlers) => void registeredHandlers.add(handlers),
  removeHandlers: () => registeredHandlers.clear(),
  async startWebCheckout(session) {
    for (const [name, value] of Object.entries(session)) {
      if (!value) throw new Error(`The payment has no ${name}.`);
    }
    await checkOut(session);
  },
});
