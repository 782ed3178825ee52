import type { CheckoutOutcome } from '@/components/bullions/orders/paymentResult';
import { navigationRef } from '@/platform/navigation';
import { holdResultToasts } from '@/platform/toast';
import { CashfreeService } from '@/services/CashfreeService';
import type { PaymentSession } from '@/store/bullions/confirmation';

/** The codes after which nothing has been paid. */
const UNPAID_CODES = ['action_cancelled', 'payment_failed'];

/**
 * Opens the gateway's checkout and waits until it ends. The handlers stay until then, even if the
 * screen closes: a payment must not go without its result.
 */
export function payAtGateway(session: PaymentSession): Promise<CheckoutOutcome | 'notOpened'> {
  return new Promise((resolve) => {
    const end = (outcome: CheckoutOutcome | 'notOpened') => {
      CashfreeService.unsubscribe();
      uncover();
      resolve(outcome);
    };
    const release = holdResultToasts(); // they would be hidden behind the checkout
    // The gateway may never answer. Once the user opens another page, no checkout covers the app.
    const stopListening = navigationRef.addListener('state', () => uncover());
    const uncover = () => {
      stopListening();
      release();
    };
    CashfreeService.unsubscribe();
    CashfreeService.subscribe({
      onPaymentSuccess: () => end('paid'),
      onPaymentError: ({ error }) =>
        end(UNPAID_CODES.includes(error.code ?? '') ? 'notPaid' : 'unknown'),
    });
    CashfreeService.initializePayment({
      orderId: session.order_id,
      sessionId: session.payment_session_id,
    }).then((isOpened) => isOpened || end('notOpened'));
  });
}
