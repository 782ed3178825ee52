import type { CheckoutEnd } from '@/components/bullions/orders/purchase';
import { CashfreeService } from '@/services/CashfreeService';
import { coverApp } from '@/services/checkout';
import type { PaymentSession } from '@/store/bullions/confirmation';

/** By the codes after which nothing has been paid. */
const UNPAID: Partial<Record<string, CheckoutEnd>> = {
  action_cancelled: 'byUser',
  payment_failed: 'failed',
};

/**
 * Opens the gateway's checkout. Resolves when it has ended, and with nothing if it didn't open. The
 * handlers stay until then, even if the screen closes: a payment must not go without its result.
 */
export function payAtGateway({
  order_id: orderId,
  payment_session_id: sessionId,
}: PaymentSession): Promise<CheckoutEnd | undefined> {
  return new Promise((resolve) => {
    const uncover = coverApp();
    const end = (how?: CheckoutEnd, endedId = orderId) => {
      if (endedId !== orderId) return; // a late answer of the checkout before this one
      CashfreeService.unsubscribe();
      uncover();
      resolve(how);
    };
    CashfreeService.unsubscribe(); // from a checkout that has never answered
    CashfreeService.subscribe({
      onPaymentSuccess: (endedId) => end('unclear', endedId),
      onPaymentError: ({ error, orderId: endedId }) =>
        end(UNPAID[error.code ?? ''] ?? 'unclear', endedId),
    });
    CashfreeService.initializePayment({ orderId, sessionId }).then((isOpened) => isOpened || end());
  });
}
