import { BullionsService } from '@/api/BullionsService';
import { cashfree } from '@/platform/sdk/cashfree';
import { showToast } from '@/platform/toast';
import { getBullionPortfolio } from '@/store/bullions/holdings';
import { store } from '@/store/store';

interface PaymentHandlers {
  onPaymentSuccess(data: unknown): void;
  onPaymentError(failure: { error: unknown; orderId: string }): void;
}

const reloadHoldings = () => void store.dispatch(getBullionPortfolio());

/** Pays for gold and silver at the payment gateway. */
export const CashfreeService = {
  /** Handlers accumulate: unsubscribe before subscribing again. */
  subscribe({ onPaymentSuccess, onPaymentError }: PaymentHandlers): void {
    cashfree.onResult({
      onVerify(data) {
        onPaymentSuccess(data);
        reloadHoldings();
      },
      onError(error, orderId) {
        onPaymentError({ error, orderId });
        reloadHoldings();
      },
    });
  },

  unsubscribe(): void {
    cashfree.removeHandlers();
  },

  initializePayment({ orderId = '', sessionId = '' }): void {
    const environment = BullionsService.getWebEndPoint().includes('uat') ? 'SANDBOX' : 'PRODUCTION';
    cashfree.startWebCheckout({ sessionId, orderId, environment }).catch(({ message }) => {
      const text = message || 'Something went wrong unable to initiate the payment.';
      showToast('error', text);
    });
  },
};
