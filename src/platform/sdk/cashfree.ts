import { platformName } from '../platformName';
import type { SystemPrompt } from '../simulator/promptTypes';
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
   * Such as "action_cancelled", "payment_failed" or "no_internet_connection". It may be missing or empty. The vendor
   * doesn't list them.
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
  /**
   * Adds handlers that are called when a checkout ends: mostly once. On an iPhone they aren't if the user goes
   * back from its page.
   */
  onResult(handlers: CheckoutHandlers): void;
  removeHandlers(): void;
  /**
   * Rejects for a session with an empty field, and where the SDK is missing. If the checkout can't open for another
   * reason, nobody hears of it.
   */
  startWebCheckout(session: CheckoutSession): Promise<void>;
}

const OUTCOMES: Record<string, 'SUCCESS' | 'PENDING' | 'FAILED'> = {
  Pay: 'SUCCESS',
  'Pay through a slow bank': 'PENDING',
  'Let the payment fail': 'FAILED',
};

/** Nobody hears of it. */
const GO_BACK = 'Close by swiping';

const registeredHandlers = new Set<CheckoutHandlers>();

/** Resolves with the code of the error, if any. */
async function pay(session: string, choice = ''): Promise<string | undefined> {
  const outcome = OUTCOMES[choice];
  if (!outcome) return 'action_cancelled';
  try {
    await sandboxRequest('POST', 'partner/gateway/pay', { session, outcome });
  } catch {
    return 'no_internet_connection';
  }
  return outcome === 'FAILED' ? 'payment_failed' : undefined;
}

async function checkOut(
  { sessionId, orderId }: CheckoutSession,
  showSystemPrompt: (prompt: SystemPrompt) => Promise<string | undefined>,
): Promise<void> {
  const choice = await showSystemPrompt({
    title: 'Secure payments',
    message: `Order ${orderId}`,
    choices: [...Object.keys(OUTCOMES), 'Close', ...(platformName === 'ios' ? [GO_BACK] : [])],
  });
  if (choice === GO_BACK) return;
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
    const { showSystemPrompt } = await import('../simulator/systemPrompt');
    void checkOut(session, showSystemPrompt);
  },
});
