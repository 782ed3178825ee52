import { type KivoCallback, postKivoCallback } from '@/api/kivoCallback';
import { createPayments } from './createPayments';

export const kivoPayments = createPayments<KivoCallback>({
  kind: 'kivoPayment',
  logText: 'Kivo Payment Report (Error):',
  post: postKivoCallback,
});

/** A page that loaded before the verdict still offers to take that payment. */
export function onKivoPaymentSettled(listener: () => void): () => void {
  let count = kivoPayments.unsettled().length;
  return kivoPayments.onChange(() => {
    const previous = count;
    count = kivoPayments.unsettled().length;
    if (count < previous) listener();
  });
}
