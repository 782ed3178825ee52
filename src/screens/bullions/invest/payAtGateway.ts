import { holdResultToasts } from '@/platform/toast';
import { CashfreeService } from '@/services/CashfreeService';
import type { PaymentSession } from '@/store/bullions/confirmation';

/**
 * Opens the gateway's checkout and waits until it ends. The handlers stay until then, even if the
 * screen closes: a payment must not go without its result.
 */
export function payAtGateway(session: PaymentSession): Promise<'paid' | 'notPaid' | 'notOpened'> {
  return new Promise((resolve) => {
    const end = (outcome: 'paid' | 'notPaid' | 'notOpened') => {
      CashfreeService.unsubscribe();
      release();
      resolve(outcome);
    };
    const release = holdResultToasts(); // they would be hidden behind the checkout
    CashfreeService.unsubscribe();
    CashfreeService.subscribe({
      onPaymentSuccess: () => end('paid'),
      onPaymentError: () => end('notPaid'),
    });
    CashfreeService.initializePayment({
      orderId: session.order_id,
      sessionId: session.payment_session_id,
    }).then((isOpened) => isOpened || end('notOpened'));
  });
}
