import type { CheckoutOutcome } from '@/components/bullions/orders/purchaseResults';
import { CashfreeService } from '@/services/CashfreeService';
import { coverApp } from '@/services/checkout';
import type { PaymentSession } from '@/store/bullions/confirmation';

/** The codes after which nothing has been paid. */
const UNPAID_CODES = ['action_cancelled', 'payment_failed'];

/**
 * Opens the gateway's checkout and waits until it ends. The handlers stay until then, even if the
 * screen closes: a payment must not go without its result.
 */
export function payAtGateway({
  order_id: orderId,
  payment_session_id: sessionId,
}: PaymentSession): Promise<CheckoutOutcome | 'notOpened'> {
  return new Promise((resolve) => {
    const uncover = coverApp();
    const end = (outcome: CheckoutOutcome | 'notOpened', endedId = orderId) => {
      if (endedId !== orderId) return; // a late answer of the checkout before this one
      CashfreeService.unsubscribe();
      uncover();
      resolve(outcome);
    };
    CashfreeService.unsubscribe(); // from a checkout that has never answered
    CashfreeService.subscribe({
      onPaymentSuccess: (endedId) => end('paid', endedId),
      onPaymentError: ({ error, orderId: endedId }) =>
        end(UNPAID_CODES.includes(error.code ?? '') ? 'notPaid' : 'unknown', endedId),
    });
    CashfreeService.initializePayment({ orderId, sessionId }).then(
      (isOpened) => isOpened || end('notOpened'),
    );
  });
}
