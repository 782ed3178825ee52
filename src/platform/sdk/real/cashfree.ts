import { CFEnvironment, CFSession } from 'cashfree-pg-api-contract';
import { AppState, Platform } from 'react-native';
import { CFPaymentGatewayService } from 'react-native-cashfree-pg-sdk';
import { whenLayersStandStill } from '../../movingLayers';
import { whenInForeground } from '../../whenInForeground';
import type { Cashfree, CheckoutError, CheckoutHandlers } from '../cashfree';

const registeredHandlers = new Set<CheckoutHandlers>();
/** Some results don't name their order. */
let latestOrderId = '';
let stopWaiting = () => {};

function fail(error: CheckoutError, orderId: string): void {
  for (const { onError } of [...registeredHandlers]) onError(error, orderId);
}

// Only once: every registration would receive each result, and the package removes only the last one.
CFPaymentGatewayService.setCallback({
  onVerify(orderId) {
    stopWaiting();
    for (const { onVerify } of [...registeredHandlers]) onVerify(orderId || latestOrderId);
  },
  onError(error, orderId) {
    stopWaiting();
    fail({ code: error.getCode() }, orderId || latestOrderId);
  },
});

/** A result comes with the closing of the page, or hardly later. */
const RESULT_MS = 1000;

/**
 * Android closes the gateway's page without a word when a push or a link opens the app, perhaps after the user
 * has approved the payment in another app. It pauses our own activity for as long as that page is open.
 */
function waitForReturn(orderId: string): void {
  stopWaiting();
  if (Platform.OS !== 'android') return;
  let timer: ReturnType<typeof setTimeout> | undefined;
  const subscription = AppState.addEventListener('change', (state) => {
    clearTimeout(timer);
    if (state !== 'active') return;
    timer = setTimeout(() => {
      stopWaiting();
      fail({ code: 'action_cancelled' }, orderId);
    }, RESULT_MS);
  });
  stopWaiting = () => {
    clearTimeout(timer);
    subscription.remove();
  };
}

export const cashfree: Cashfree = {
  onResult: (handlers) => void registeredHandlers.add(handlers),
  removeHandlers: () => registeredHandlers.clear(),
  async startWebCheckout({ sessionId, orderId, environment }) {
    await whenInForeground();
    await whenLayersStandStill();
    const session = new CFSession(sessionId, orderId, CFEnvironment[environment]);
    latestOrderId = orderId;
    waitForReturn(orderId);
    CFPaymentGatewayService.doWebPayment(session);
  },
};
