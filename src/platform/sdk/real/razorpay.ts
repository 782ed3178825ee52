import RazorpayCheckout from 'react-native-razorpay';
import type { Razorpay, RazorpayFailure } from '../razorpay';

/** Android tells the gateway's error in the description, as JSON, and not always beside it. */
function withError(failure: RazorpayFailure): RazorpayFailure {
  if (failure.error || failure.details) return failure;
  try {
    return { ...failure, error: JSON.parse(failure.description ?? '').error };
  } catch {
    return failure;
  }
}

let openings = 0;

export const razorpay: Razorpay = {
  open: ({ amount, ...options }) =>
    new Promise((resolve, reject) => {
      openings += 1;
      const own = openings;
      // The package settles every checkout that never answered with the result of the next one.
      const isLatest = () => own === openings;
      RazorpayCheckout.open({ ...options, amount: Number(amount) }).then(
        (receipt) => {
          const paidId = receipt.razorpay_order_id || options.order_id;
          if (isLatest() && paidId === options.order_id) resolve(receipt);
        },
        (failure) => isLatest() && reject(withError(failure)),
      );
    }),
};
