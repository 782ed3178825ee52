import type { CheckoutEnd } from '@/components/bullions/orders/purchase';
import { waitSignedIn } from '@/http/signOutWatch';
import { presses } from '@/platform/lastPress';
import type { CheckoutError } from '@/platform/sdk/cashfree';
import { CashfreeService } from '@/services/CashfreeService';
import { coverApp } from '@/services/checkout';
import type { PaymentSession } from '@/store/bullions/confirmation';
import { createEmitter } from '@/utils/createEmitter';

/** The gateway has no list of its codes. After one that we don't know, money may have moved. */
function endOf({ code = '' }: CheckoutError): CheckoutEnd {
  if (/cancel/i.test(code)) return 'byUser';
  return code === 'payment_failed' ? 'failed' : 'unclear';
}

/** The gateway's page takes a moment to open, in which the app can still be pressed. */
const OPENING_MS = 3000;
/** If the gateway says how its page was closed, it does so at once. */
const ANSWER_MS = 500;

/** Emits when a page of the app is on the screen again. Only iOS tells that after a checkout. */
export const pageReturns = createEmitter<void>();

/**
 * The gateway doesn't say that its page has closed if the user goes back from it on an iPhone, or if it
 * never opened. Whoever sees the app isn't there.
 */
function whenAppIsSeen(act: () => void): () => void {
  const openedAt = performance.now();
  const ends = [
    pageReturns.subscribe(act),
    presses.subscribe(() => {
      if (performance.now() - openedAt > OPENING_MS) act();
    }),
  ];
  return () => {
    for (const end of ends) end();
  };
}

/** By the order that is paid for. They stay, for what the gateway says later. */
const checkouts = new Map<string, (how: CheckoutEnd) => void>();

function listen(): void {
  CashfreeService.unsubscribe();
  CashfreeService.subscribe({
    onPaymentSuccess: (orderId) => checkouts.get(orderId)?.('unclear'),
    onPaymentError: ({ error, orderId }) => checkouts.get(orderId)?.(endOf(error)),
  });
}

/**
 * Opens the gateway's checkout. Resolves when it has ended, and with nothing if it didn't open. What the
 * gateway says after that goes to `onLateAnswer`, even if the screen has closed.
 */
export function payAtGateway(
  { order_id: orderId, payment_session_id: sessionId }: PaymentSession,
  onLateAnswer: (how: CheckoutEnd) => void,
): Promise<CheckoutEnd | undefined> {
  return new Promise((resolve) => {
    const uncover = coverApp();
    const end = (how?: CheckoutEnd) => {
      stopWatching();
      uncover();
      checkouts.set(orderId, onLateAnswer);
      resolve(how);
    };
    const stopWatching = whenAppIsSeen(async () => {
      stopWatching();
      await waitSignedIn(ANSWER_MS);
      if (checkouts.get(orderId) === end) end('byUser');
    });
    checkouts.set(orderId, end);
    listen();
    CashfreeService.initializePayment({ orderId, sessionId }).then((isOpened) => isOpened || end());
  });
}
