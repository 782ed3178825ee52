import { BondsService } from '@/api/BondsService';
import { watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { platformName } from '@/platform/platformName';
import type { RazorpayFailure } from '@/platform/sdk/razorpay';
import { iosFailureReport, isClosedByUser } from '@/services/checkout';
import { announceOrder } from '@/services/payments/reportResult';
import { logError } from '@/utils/logError';
import { type EventKey, logBondEvent } from '../logBondEvent';
import { bondPayments } from './bondPayments';
import type { FlowOptions } from './flowOptions';
import type { Order } from './investStep';
import type { Purchase } from './purchase';
import { forgetSignedOrder, keepPaymentWay, paymentWayOf } from './signedOrders';

function failureReport(failure: RazorpayFailure, { orderId }: Order, options: FlowOptions) {
  if (platformName !== 'ios') return failure;
  return iosFailureReport(
    failure,
    options.namesOrderOnIos ? { metadata: { order_id: orderId } } : {},
  );
}

/** Descriptions from the Android SDK that tell the user nothing. */
const UNHELPFUL_DESCRIPTIONS = ['Payment Error', 'undefined', ''];

const CHECK_ACCOUNT = 'Please look at your bank account before you pay again.';

/** Silent if the user has closed the checkout. */
function showFailure(failure: RazorpayFailure): void {
  if (isClosedByUser(failure)) return;
  const { description = '' } = failure;
  const isHelpful = !UNHELPFUL_DESCRIPTIONS.includes(description);
  showAlert('Your payment failed', isHelpful ? description : CHECK_ACCOUNT);
}

/** Resolves when the checkout has closed, without waiting for its report. Never rejects. */
export async function openRazorPay(
  { asset, buyer }: Purchase,
  order: Order,
  options: FlowOptions,
): Promise<void> {
  const { product } = asset;
  const { key_id: key = '', amount = 0, orderId, currency = '' } = order;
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

  const hasSignedOut = watchSignOut();
  log('payment_initiated');
  const checkout = await bondPayments.checkOut(
    { orderId, target: { product }, name: asset.displayName },
    BondsService.generateRazorPayOrder(razorpayRequest),
  );
  // A failure ends the order, which must not happen while a bank transfer may be on its way.
  const isTransferAwaited = paymentWayOf(orderId) === 'transfer';
  if (checkout.status === 'paid') await keepPaymentWay(orderId, 'checkout');
  if (checkout.status === 'failed' && !isTransferAwaited) await forgetSignedOrder(orderId);

  if (checkout.status !== 'paid') {
    if (hasSignedOut()) return;
    const { failure } = checkout;
    logError('RazorPay Payment (error):', failure.description ?? failure.error?.description);
    log('payment_failed', { razorpayResponse: failure });
    if (checkout.status === 'uncertain') return;
    if (!isTransferAwaited) {
      const data = { platform: 'app', ...failureReport(failure, order, options) };
      // No money has moved, so the user needn't hear if this fails.
      BondsService.sendRazorpayPayload({ product, data }).catch(() => {});
    }
    showFailure(failure);
    return;
  }

  const { payment } = checkout;
  const onResult = announceOrder(payment.receipt, (isConfirmed, razorpayResponse) =>
    log(isConfirmed ? 'payment_success' : 'payment_failed', { razorpayResponse }),
  );
  void bondPayments.report(payment, { hasSignedOut, onResult });
}
