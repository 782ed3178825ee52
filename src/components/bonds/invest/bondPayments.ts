import { BondsService } from '@/api/BondsService';
import { requireSuccess } from '@/http/requireSuccess';
import { createPayments } from '@/services/payments/createPayments';
import { paymentOutcome } from '../transactions/transactionRules';
import { forgetSignedOrder } from './signedOrders';

export const bondPayments = createPayments<{ product: string }>({
  kind: 'bondPayment',
  logText: 'POST Razoar Pay Data (Error):',
  post: ({ product }, data) => BondsService.sendRazorpayPayload({ product, data }),
  async fetchOutcome({ product }, orderId) {
    const { data: orders } = await requireSuccess(BondsService.getTimeline({ product }));
    const outcome = paymentOutcome(orders?.find((order) => order.orderId === orderId)?.status);
    // Before the payment is settled, or the page would offer to pay the order again.
    if (outcome) await forgetSignedOrder(orderId);
    return outcome;
  },
});

/** While there is one, the server may call the asset's last order unpaid. */
export const findUnsettledPayment = (product: string) =>
  bondPayments.unsettled().find(({ target }) => target.product === product);
