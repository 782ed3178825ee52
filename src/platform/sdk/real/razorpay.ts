import RazorpayCheckout from 'react-native-razorpay';
import { whenLayersStandStill } from '../../movingLayers';
import { whenInForeground } from '../../whenInForeground';
import type { Razorpay, RazorpayCheckoutOptions, RazorpayFailure } from '../razorpay';

/** Android tells the gateway's error in the description, as JSON, and not always beside it. */
function withError(failure: RazorpayFailure): RazorpayFailure {
  if (failure.error || failure.details) return failure;
  try {
    return { ...failure, error: JSON.parse(failure.description ?? '').error };
  } catch {
    return failure;
  }
}

/** The newest checkout, and the newest of each order. */
let newest: object | undefined;
const newestOf = new Map<string, object>();

async function open({ amount, ...options }: RazorpayCheckoutOptions) {
  await whenInForeground();
  await whenLayersStandStill();
  // One that isn't a number would keep Android from reading the rest. The gateway knows the order's own.
  return RazorpayCheckout.open({ ...options, amount: Number(amount) || 0 });
}

export const razorpay: Razorpay = {
  open: (options) =>
    new Promise((resolve, reject) => {
      const own = {};
      newest = own;
      newestOf.set(options.order_id, own);
      /**
       * The package settles every checkout that never answered with the result of the next one. Android may name
       * its order "undefined".
       */
      const isOwn = (orderId = '') =>
        newestOf.has(orderId) ? newestOf.get(orderId) === own : newest === own;

      open(options).then(
        (receipt) => isOwn(receipt.razorpay_order_id) && resolve(receipt),
        (rejection: RazorpayFailure) => {
          const failure = withError(rejection);
          const { metadata } = failure.error ?? failure.details?.error ?? {};
          if (isOwn(metadata?.order_id)) reject(failure);
        },
      );
    }),
};
