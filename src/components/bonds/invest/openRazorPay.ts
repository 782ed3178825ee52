import { BondsService } from '@/api/BondsService';
import { describeFailure, failureReport } from '@/services/checkout';
import { describeReport } from '@/services/payments/question';
import { takePayment } from '@/services/payments/takePayment';
import { type EventKey, logBondEvent } from '../logBondEvent';
import { bondOrders, ordersOf } from '../orders/bondOrders';
import { awaitsPayment } from '../orders/standing';
import type { FlowOptions } from './flowOptions';
import type { Purchase } from './purchase';

/** Takes the payment of an order. Resolves when its checkout has closed, and a failure is reported. */
export async function openRazorPay(
  id: string,
  { asset, buyer }: Purchase,
  options: FlowOptions,
): Promise<void> {
  const { product } = asset;
  const {
    key_id: key = '',
    amount = 0,
    orderId = '',
    currency = '',
  } = bondOrders.find(id)?.order ?? {};
  // Analytics get this, but must not get the buyer's details.
  const razorpayRequest = { key, amount, orderId, currency, product: asset.productName ?? '' };
  const checkoutOptions = BondsService.generateRazorPayOrder({
    ...razorpayRequest,
    customerName: buyer.name,
    customerEmail: buyer.email,
    customerContactNumber: buyer.phone,
  });
  const log = (event: EventKey, data?: { razorpayResponse: object }) =>
    options.logsEvents && logBondEvent(event, asset, { ...data, razorpayRequest });

  await takePayment(bondOrders, id, {
    asset: product,
    options: checkoutOptions,
    onOpen: () => log('payment_initiated'),
    onReport(report, receipt) {
      const razorpayResponse = describeReport(report, receipt);
      log(report.outcome === 'confirmed' ? 'payment_success' : 'payment_failed', {
        razorpayResponse,
      });
    },
    onFailure: (failure) => log('payment_failed', { razorpayResponse: describeFailure(failure) }),
    // The host then ends the order. Unless it reads the id, that is the asset's newest one.
    canReportFailure: () =>
      ordersOf(product).every((other) => other.id === id || !awaitsPayment(other)),
    reportFailure: (failure) =>
      BondsService.reportFailedPayment({
        product,
        data: { platform: 'app', ...failureReport(failure, orderId) },
      }),
  });
}
