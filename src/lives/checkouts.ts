import type { CheckoutError, CheckoutHandlers, CheckoutSession } from '@/platform/sdk/cashfree';
import type {
  RazorpayCheckoutOptions,
  RazorpayFailure,
  RazorpaySuccess,
} from '@/platform/sdk/razorpay';
import type { createAppModules } from './appModules';
import type { Quirks } from './quirks';

const never = new Promise<never>(() => {});

interface Options {
  /** The checkout closes, and the app never hears of it. */
  isSilent(): boolean;
  onReceipt(paymentId: string): void;
  /** Called when a checkout opens, and again when it tells the app how it has ended. */
  onCheckout(state: CheckoutState): void;
}

/** "paid" and "declined" leave nothing to ask. */
export type CheckoutState = 'open' | 'paid' | 'declined' | 'closed' | 'unclear';

/** Lets the checkouts do what those of the gateways may, and the simulated ones don't. */
export function replaceCheckouts(
  app: ReturnType<typeof createAppModules>,
  quirks: Quirks,
  { isSilent, onReceipt, onCheckout }: Options,
) {
  const { razorpay } = app('@/platform/sdk/razorpay');
  const { endingOf } = app('@/services/checkout');
  const { open } = razorpay;
  const pay = (options: RazorpayCheckoutOptions): Promise<RazorpaySuccess> =>
    open(options).catch(async (failure: RazorpayFailure) => {
      const { order_id, amount } = options;
      if (endingOf(failure) === 'closed') {
        await quirks.approve('razorpay/payments', { order_id, amount });
      }
      throw failure;
    });
  razorpay.open = async (options: RazorpayCheckoutOptions) => {
    onCheckout('open');
    try {
      const receipt = await pay(options).finally(() => isSilent() && never);
      onReceipt(receipt.razorpay_payment_id);
      onCheckout('paid');
      return receipt;
    } catch (failure) {
      onCheckout(endingOf(failure));
      throw failure;
    }
  };

  const { cashfree } = app('@/platform/sdk/cashfree');
  const { onResult, startWebCheckout } = cashfree;
  let session = '';
  let declined = 0;
  cashfree.startWebCheckout = (options: CheckoutSession) => {
    session = options.sessionId;
    onCheckout('open');
    return startWebCheckout(options);
  };
  cashfree.onResult = ({ onVerify, onError }: CheckoutHandlers) =>
    onResult({
      onVerify: (id: string) => isSilent() || onVerify(id),
      onError(error: CheckoutError, id: string) {
        if (error.code === 'action_cancelled') {
          void quirks.approve('gateway/pay', { session, outcome: 'PENDING' });
        }
        if (isSilent()) return;
        const isDeclined = error.code === 'payment_failed';
        if (isDeclined) declined += 1;
        // The gateway may also say "completed" of a declined payment.
        if (isDeclined && declined % 2 === 0) return onVerify(id);
        onCheckout(isDeclined ? 'declined' : 'closed');
        onError(error, id);
      },
    });
}
