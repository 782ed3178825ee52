import { BullionsService } from '@/api/BullionsService';
import { watchSignOut } from '@/http/signOutWatch';
import { type CheckoutError, cashfree } from '@/platform/sdk/cashfree';
import { showToast } from '@/platform/toast';
import { reloadHoldings } from '@/store/bullions/holdings';
import { store } from '@/store/store';

interface PaymentHandlers {
  onPaymentSuccess(orderId: string): void;
  onPaymentError(failure: { error: CheckoutError; orderId: string }): void;
}

/** Pays for gold and silver at the payment gateway. */
export const CashfreeService = {
  /** Handlers accumulate: unsubscribe before subscribing again. */
  subscribe({ onPaymentSuccess, onPaymentError }: PaymentHandlers): void {
    const hasSignedOut = watchSignOut();
    const reload = () => {
      if (!hasSignedOut()) void store.dispatch(reloadHoldings());
    };
    cashfree.onResult({
      onVerify(orderId) {
        onPaymentSuccess(orderId);
        reload();
      },
      onError(error, orderId) {
        onPaymentError({ error, orderId });
        reload();
      },
    });
  },

  unsubscribe(): void {
    cashfree.removeHandlers();
  },

  /** Opens the checkout. Resolves with whether that worked; if not, no handler is called. */
  async initializePayment({ orderId = '', sessionId = '' }): Promise<boolean> {
    const environment = BullionsService.getWebEndPoint().includes('uat') ? 'SANDBOX' : 'PRODUCTION';
    try {
      await cashfree.startWebCheckout({ sessionId, orderId, environment });
      return true;
    } catch (error) {
      const reason = (error as Error).message;
      showToast('error', reason || 'Something went wrong unable to initiate the payment.');
      return false;
    }
  },
};
