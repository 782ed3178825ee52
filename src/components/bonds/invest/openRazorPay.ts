import { BondsService } from '@/api/BondsService';
import { oneAtATime } from '@/http/oneAtATime';
import { watchSignOut } from '@/http/signOutWatch';
import { platformName } from '@/platform/platformName';
import type { RazorpayFailure } from '@/platform/sdk/razorpay';
import { iosFailureReport, runCheckout } from '@/services/checkout';
import { describeReport, onReport } from '@/services/payments/payment';
import { logError } from '@/utils/logError';
import { takesTooLong } from '@/utils/takesTooLong';
import { type EventKey, logBondEvent } from '../logBondEvent';
import { bondOrders, ordersOf } from '../orders/bondOrders';
import type { FlowOptions } from './flowOptions';
import type { Purchase } from './purchase';

const failureReports = oneAtATime<void>();

/** Resolves when the host knows of all checkouts that have failed. */
export const whenFailuresReported = () => Promise.allSettled(failureReports.list());

/** Without the order's id, a late report would end a newer one, which may just be being paid. */
function failureReport(failure: RazorpayFailure, orderId: string) {
  const metadata = { order_id: orderId };
  return platformName === 'ios'
    ? iosFailureReport(failure, { metadata })
    : { ...failure, error: { ...failure.error, metadata } };
}

/** The host then ends the order. Unless it reads the id, that is the asset's newest one. */
async function reportFailure(id: string, product: string, failure: object): Promise<void> {
  const isOnlyOrder = ordersOf(product).every(
    (other) => other.id === id || other.stage === 'ordering' || other.stage === 'ended',
  );
  // No money has moved, so the user needn't hear if this fails.
  const data = { platform: 'app', ...failure };
  if (isOnlyOrder) await BondsService.reportFailedPayment({ product, data }).catch(() => {});
  await bondOrders.receive(id, { type: 'failureReported', isKept: !isOnlyOrder });
}

/**
 * Takes the payment of an order. Resolves when the checkout has closed, and its failure has been
 * reported. Never rejects.
 */
export async function openRazorPay(
  id: string,
  { asset, buyer }: Purchase,
  options: FlowOptions,
): Promise<void> {
  const hasSignedOut = watchSignOut();
  await whenFailuresReported();
  if (!(await bondOrders.choose(id, { type: 'pay' }))) return;
  const {
    key_id: key = '',
    amount = 0,
    orderId = '',
    currency = '',
  } = bondOrders.find(id)?.order ?? {};
  const razorpayRequest = {
    key,
    amount,
    orderId,
    currency,
    customerName: buyer.name,
    customerEmail: buyer.email,
    customerContactNumber: buyer.phone,
    product: asset.productName ?? '',
  };
  const log = (event: EventKey, data?: { razorpayResponse: object }) =>
    options.logsEvents && logBondEvent(event, asset, { ...data, razorpayRequest });

  log('payment_initiated');
  const checkout = runCheckout(BondsService.generateRazorPayOrder(razorpayRequest));
  if (await takesTooLong(checkout)) await bondOrders.receive(id, { type: 'checkoutSlow' });
  const result = await checkout;
  if (result.status === 'paid' && !hasSignedOut()) {
    onReport(id, (report) => {
      const razorpayResponse = describeReport(report, result.response);
      log(report.outcome === 'confirmed' ? 'payment_success' : 'payment_failed', {
        razorpayResponse,
      });
    });
  }
  const record = await bondOrders.receive(id, { type: 'checkoutClosed', result });
  if (result.status === 'paid') return;

  const { failure } = result;
  if (hasSignedOut()) return void bondOrders.receive(id, { type: 'failureReported', isKept: true });
  logError('RazorPay Payment (error):', failure.description ?? failure.error?.description);
  log('payment_failed', { razorpayResponse: failure });
  if (record?.stage !== 'failing') return;
  const report = failureReport(failure, orderId);
  await failureReports.run(id, () => reportFailure(id, asset.product, report));
}
