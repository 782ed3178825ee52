import { BondsService } from '@/api/BondsService';
import { createPaymentReports } from '@/services/payments/createPaymentReports';

export const bondPayments = createPaymentReports<{ product: string }>({
  storageKey: 'unreportedBondPayments',
  logText: 'POST Razoar Pay Data (Error):',
  post: ({ product }, data) => BondsService.sendRazorpayPayload({ product, data }),
});

/** While there is one, the server may call the asset's last order unpaid. */
export const findUnreportedPayment = (product: string) =>
  bondPayments.unreported().find((payment) => payment.product === product);
