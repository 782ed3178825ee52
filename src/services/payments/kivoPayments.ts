import { type KivoCallback, postKivoCallback } from '@/api/kivoCallback';
import { createPaymentReports } from './createPaymentReports';

export const kivoPayments = createPaymentReports<KivoCallback>({
  storageKey: 'unreportedKivoPayments',
  logText: 'Kivo Payment Report (Error):',
  post: postKivoCallback,
});
