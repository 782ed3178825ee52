import { CFEnvironment, CFSession } from 'cashfree-pg-api-contract';
import { CFPaymentGatewayService } from 'react-native-cashfree-pg-sdk';
import type { Cashfree, CheckoutHandlers } from '../cashfree';

const registeredHandlers = new Set<CheckoutHandlers>();
/** Some results don't name their order. */
let latestOrderId = '';

// Only once: every registration would receive each result, and the package removes only the last one.
CFPaymentGatewayService.setCallback({
  onVerify(orderId) {
    for (const { onVerify } of [...registeredHandlers]) onVerify(orderId || latestOrderId);
  },
  onError(error, orderId) {
    const code = error.getCode();
    for (const { onError } of [...registeredHandlers]) onError({ code }, orderId || latestOrderId);
  },
});

export const cashfree: Cashfree = {
  onResult: (handlers) => void registeredHandlers.add(handlers),
  removeHandlers: () => registeredHandlers.clear(),
  async startWebCheckout({ sessionId, orderId, environment }) {
    const session = new CFSession(sessionId, orderId, CFEnvironment[environment]);
    latestOrderId = orderId;
    CFPaymentGatewayService.doWebPayment(session);
  },
};
