import { BondsService } from '@/api/BondsService';
import { createPayments } from '@/services/payments/createPayments';

export const bondPayments = createPayments<{ product: string }>({
  kind: 'bondPayment',
  logText: 'POST Razoar Pay Data (Error):',
  post: ({ product }, data) => BondsService.sendRazorpayPayload({ product, data }),
});

/** While there is one, the server may call the asset's last order unpaid. */
export const findUnsettledPayment = (product: string) =>
  bondPayments.unsettled().find(({ target }) => target.product === product);
