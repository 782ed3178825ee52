import { type KivoCallback, postKivoCallback } from '@/api/kivoCallback';
import { createPaymentReports } from './createPaymentReports';

export const kivoPayments = createPaymentReports<KivoCallback>({
  storageKey: 'unreportedKivoPayments',
  logText: 'Kivo Payment Report (Error):',
  post: postKivoCallback,
});

/** A page that loaded before the verdict still offers to take that payment. */
export function onKivoPaymentSettled(listener: () => void): () => void {
  let count = kivoPayments.unreported().length;
  return kivoPayments.onChange(() => {
    const previous = count;
    count = kivoPayments.unreported().length;
    if (count < previous) listener();
  });
}
