import type { NavigationProp } from '@react-navigation/native';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import type {
  UnlistedOrderDetails,
  UnlistedPaymentOrder,
  UnlistedPaymentType,
} from '@/api/unlistedRecords';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { errorMessage, isCancelled, isRefusal } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import type { RazorpayFailure } from '@/platform/sdk/razorpay';
import { AnalyticsService } from '@/services/AnalyticsService';
import {
  isSettled,
  type ReportResult,
  showPaymentStatus,
  showUnconfirmedAlert,
} from '@/services/payments/reportResult';
import type { RouteParams } from '@/services/routeParams';
import { logError } from '@/utils/logError';
import { readCheckoutFailure } from './checkoutFailure';
import { returnToAssetPage } from './returnToAssetPage';
import { findUnsettledPayment, sharePayments } from './sharePayments';

export type PaymentParams = Partial<RouteParams['PaymentModeScreen']>;

interface Attempt {
  params: PaymentParams;
  paymentType: UnlistedPaymentType;
  navigation: Pick<NavigationProp<RouteParams>, 'navigate'>;
  /** Resolves with nothing if they can't be loaded. */
  getOrderDetails(): Promise<UnlistedOrderDetails | undefined>;
  /** The user can go back at any point of the attempt. */
  isScreenOpen(): boolean;
}

const UPDATE_FAILED = 'Something went wrong, unable to create the order.';

const isinOf = ({ assetDetails }: PaymentParams) => assetDetails?.ISIN ?? '';

const isPayable = ({ status, digioDocDetails }: UnlistedOrderDetails) =>
  status === 'created' && digioDocDetails?.agreement_status === 'completed';

const logPaymentFailed = () =>
  AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.US_Payment_Failed.eventName });

/** One press of "Pay Now", up to the end of the checkout and its report. Never rejects. */
export async function payOrder(attempt: Attempt): Promise<void> {
  // Updating the order would replace the gateway id that this payment was made under.
  const unreported = findUnsettledPayment(attempt.params.orderId ?? '');
  if (unreported) return sharePayments.resend(unreported);

  try {
    await startPayment(attempt);
  } catch (error) {
    if (isCancelled(error) || !attempt.isScreenOpen()) return;
    if (isRefusal(error)) return showAlert('', error.message);
    logError('Update Order (Error):', error);
    showAlert('Error', UPDATE_FAILED);
  }
}

async function startPayment(attempt: Attempt): Promise<void> {
  const { params, paymentType, navigation, isScreenOpen } = attempt;
  const { orderId = '', isin, assetDetails = {}, units = 0, amount = 0 } = params;
  const orderDetails = await attempt.getOrderDetails();
  if (!orderDetails) return;

  const { data: order = {} } = await requireSuccess(
    UnlistedEquityService.updateOrder({ paymentType, orderId, isin: isinOf(params) }),
    { fallback: UPDATE_FAILED },
  );
  if (!isScreenOpen() || !order.orderId || !isPayable(orderDetails)) return;
  if (paymentType !== 'neft') return openRazorPay(order, attempt);

  navigation.navigate('NEFTStepsScreen', {
    units,
    paymentMode: paymentType,
    assetDetails,
    amount,
    orderId,
    fetchOrderDetails: orderDetails,
    isin,
    setShowPaymentSuccess: (show) => params.setShowPaymentSuccess?.(show),
    virtualAccountDetails: order.receivers ?? [],
  });
}

async function openRazorPay(order: UnlistedPaymentOrder, attempt: Attempt): Promise<void> {
  const { orderId = '', assetDetails, userKycData } = attempt.params;
  const hasSignedOut = watchSignOut();
  const checkout = await sharePayments.checkOut(
    { orderId, target: { isin: isinOf(attempt.params) } },
    UnlistedEquityService.createRazorPayOrder({
      product: assetDetails?.company?.displayName,
      order: { ...order, phone: userKycData?.phone },
    }),
  );
  if (checkout.status === 'failed') {
    if (!hasSignedOut()) handleFailure(checkout.failure, order, attempt);
    return;
  }

  await sharePayments.report(checkout.payment, {
    hasSignedOut,
    onResult: (result, isRetry) =>
      attempt.isScreenOpen()
        ? showResult(result, attempt)
        : showResultAfterLeaving(result, isRetry, attempt.params),
  });
}

function handleFailure(
  rejection: RazorpayFailure,
  { orderId = '' }: UnlistedPaymentOrder,
  { params, isScreenOpen }: Attempt,
): void {
  logPaymentFailed();
  const isin = isinOf(params);
  const failure = readCheckoutFailure(rejection, orderId);
  // No money has moved, so the user needn't hear if one of these requests fails.
  UnlistedEquityService.razorpayPaymentCallback({ isin, data: failure.report }).catch(() => {});
  if (failure.isCancelled) {
    UnlistedEquityService.updateOrderStatus({ status: 'failed', isin, orderId }).catch(() => {});
  } else if (isScreenOpen()) {
    showAlert('Error', failure.message);
  }
}

function showResult(result: ReportResult, { navigation, params }: Attempt): void {
  if (result.outcome === 'confirmed') {
    void returnToAssetPage(navigation, params);
    return;
  }
  logPaymentFailed();
  if (result.outcome === 'lost') {
    showAlert(errorMessage(result.error, 'Something went wrong'));
    params.refresh?.();
  } else {
    showPaymentStatus(result.paymentStatus);
  }
}

/** The user may be anywhere by now, so nothing navigates and no sheet opens. */
function showResultAfterLeaving(result: ReportResult, isRetry: boolean, params: PaymentParams) {
  // They know already that the confirmation is outstanding.
  if (isRetry && !isSettled(result)) return;

  if (result.outcome !== 'confirmed') logPaymentFailed();
  if (isSettled(result)) return sharePayments.showVerdict(result); // which makes an open share page reload
  showUnconfirmedAlert();
  params.refresh?.();
}
