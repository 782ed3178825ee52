import type { NavigationProp } from '@react-navigation/native';
import { UnlistedEquityService } from '@/api/UnlistedEquityService';
import type {
  UnlistedOrderDetails,
  UnlistedPaymentOrder,
  UnlistedPaymentType,
} from '@/api/unlistedRecords';
import {
  findTransfer,
  shareTransfers,
} from '@/components/unlistedEquity/transactions/shareTransfers';
import { ANALYTICS_EVENTS } from '@/constants/analyticsEvents';
import { errorMessage, isCancelled, isRefusal, isTurnedDown } from '@/http/HttpError';
import { requireSuccess } from '@/http/requireSuccess';
import { watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import type { RazorpayFailure } from '@/platform/sdk/razorpay';
import { showResultToast, showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { confirmSwitchFromTransfer } from '@/services/payments/confirmSwitchFromTransfer';
import {
  isSettled,
  type ReportResult,
  showPaymentStatus,
  showUnconfirmedAlert,
} from '@/services/payments/reportResult';
import type { RouteParams } from '@/services/routeParams';
import { logError } from '@/utils/logError';
import { withMaxBlock } from '@/utils/maxBlock';
import { readCheckoutFailure } from './checkoutFailure';
import { notPlacedText } from './notPlacedText';
import { returnToAssetPage } from './returnToAssetPage';
import { findUnsettledPayment, sharePayments } from './sharePayments';

export type PaymentParams = Partial<RouteParams['PaymentModeScreen']>;

interface Attempt {
  params: PaymentParams;
  paymentType: UnlistedPaymentType;
  navigation: Pick<NavigationProp<RouteParams>, 'navigate' | 'isFocused' | 'addListener'>;
  /** Resolves with nothing if they can't be loaded. */
  getOrderDetails(): Promise<UnlistedOrderDetails | undefined>;
  /** Runs one update of the order at a time: a late one would replace the gateway id being paid. */
  queueUpdate<Result>(update: () => Promise<Result>): Promise<Result>;
  /** The user can go back at any point of the attempt. */
  isScreenOpen(): boolean;
  /** False once "Pay Now" was pressed again, because this attempt took so long. */
  isNewest(): boolean;
  /** Lets the user use the screen while the attempt goes on. */
  unblock(): void;
}

const UPDATE_FAILED = 'Something went wrong, unable to create the order.';
const NOT_PAYABLE = 'This order can no longer be paid. Please place a new one.';
const SLOW = 'This takes longer than usual. Your payment will start as soon as it is ready.';

const isinOf = ({ assetDetails }: PaymentParams) => assetDetails?.ISIN ?? '';
const nameOf = ({ assetDetails }: PaymentParams) => assetDetails?.company?.displayName;

const isPayable = ({ status, digioDocDetails }: UnlistedOrderDetails) =>
  status === 'created' && digioDocDetails?.agreement_status === 'completed';

const logPaymentFailed = () =>
  AnalyticsService.logEvent({ eventName: ANALYTICS_EVENTS.US_Payment_Failed.eventName });

/** One press of "Pay Now", up to the end of the checkout and its report. Never rejects. */
export async function payOrder(attempt: Attempt): Promise<void> {
  // Updating the order would replace the gateway id that this payment was made under.
  const unsettled = findUnsettledPayment(attempt.params.orderId);
  if (unsettled) {
    if (unsettled.receipt) await withMaxBlock(sharePayments.resend(unsettled), attempt.unblock);
    return;
  }

  try {
    await startPayment(attempt);
  } catch (error) {
    if (isCancelled(error) || !attempt.isScreenOpen() || !attempt.isNewest()) return;
    if (isRefusal(error)) return showAlert('', error.message);
    logError('Update Order (Error):', error);
    showAlert('Error', isTurnedDown(error) ? errorMessage(error) : UPDATE_FAILED);
  }
}

/** Resolves with nothing if the user has gone on meanwhile, or the order can't be loaded. */
async function updateOrder({ params, paymentType, ...attempt }: Attempt) {
  const isWanted = () => attempt.isScreenOpen() && attempt.isNewest();
  const orderDetails = await attempt.getOrderDetails();
  if (!orderDetails) return undefined;

  const { orderId = '' } = params;
  const request = { paymentType, orderId, isin: isinOf(params) };
  const response = await attempt.queueUpdate(async () =>
    isWanted()
      ? requireSuccess(UnlistedEquityService.updateOrder(request), { fallback: UPDATE_FAILED })
      : undefined,
  );
  const order = response?.data ?? {};
  const [account] = order.receivers ?? [];
  // Even if the user has left: the host awaits the transfer now.
  if (account && paymentType === 'neft') await shareTransfers.add({ orderId, account });
  return response && isWanted() ? { order, orderDetails } : undefined;
}

async function startPayment(attempt: Attempt): Promise<void> {
  const { params, paymentType, navigation } = attempt;
  const { orderId = '', isin, assetDetails = {}, units = 0, amount = 0 } = params;
  const isSwitch = paymentType !== 'neft' && findTransfer(orderId) !== undefined;
  if (isSwitch && !(await confirmSwitchFromTransfer())) return;

  const updated = await withMaxBlock(updateOrder(attempt), () => {
    attempt.unblock();
    if (attempt.isScreenOpen()) showToast('error', SLOW);
  });
  if (!updated) return;
  const { order, orderDetails } = updated;
  if (!order.orderId || !isPayable(orderDetails)) return showAlert('', NOT_PAYABLE);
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
  const { orderId = '', userKycData } = attempt.params;
  const hasSignedOut = watchSignOut();
  const checkout = await sharePayments.checkOut(
    { orderId, target: { isin: isinOf(attempt.params) }, name: nameOf(attempt.params) },
    UnlistedEquityService.createRazorPayOrder({
      product: nameOf(attempt.params),
      order: { ...order, phone: userKycData?.phone },
    }),
  );
  if (checkout.status === 'uncertain') return logPaymentFailed();
  if (checkout.status === 'failed') {
    if (!hasSignedOut()) handleFailure(checkout.failure, order, attempt);
    return;
  }

  const report = sharePayments.report(checkout.payment, {
    hasSignedOut,
    onResult: (result, isRetry) =>
      attempt.isScreenOpen()
        ? showResult(result, attempt)
        : showResultAfterLeaving(result, isRetry, attempt.params),
  });
  await withMaxBlock(report, attempt.unblock);
}

function handleFailure(
  rejection: RazorpayFailure,
  { orderId = '' }: UnlistedPaymentOrder,
  { params, isScreenOpen }: Attempt,
): void {
  logPaymentFailed();
  const isin = isinOf(params);
  const failure = readCheckoutFailure(rejection, orderId);
  if (isScreenOpen() && !failure.isCancelled) showAlert('Error', failure.message);
  // Either report would end the order, which the money may be on its way to.
  if (findTransfer(params.orderId)) return;

  // No money has moved, so the user needn't hear if one of these requests fails.
  const reports: Promise<unknown>[] = [
    UnlistedEquityService.razorpayPaymentCallback({ isin, data: failure.report }),
  ];
  if (failure.isCancelled) {
    reports.push(UnlistedEquityService.updateOrderStatus({ status: 'failed', isin, orderId }));
  }
  const ended = Promise.allSettled(reports);
  if (isScreenOpen()) return;
  void ended.then(() => params.refresh?.());
  void showResultToast('error', notPlacedText(nameOf(params), 'paid'));
}

function showResult(result: ReportResult, { navigation, params }: Attempt): void {
  if (result.outcome === 'confirmed') {
    const leave = () => void returnToAssetPage(navigation, params);
    if (navigation.isFocused()) {
      leave();
      return;
    }
    // A link has opened another screen on top, which must stay.
    sharePayments.showVerdict(result, { name: nameOf(params) });
    const stop = navigation.addListener('focus', () => {
      stop();
      leave();
    });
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
  // An open page of the share then reloads.
  if (isSettled(result)) return sharePayments.showVerdict(result, { name: nameOf(params) });
  showUnconfirmedAlert();
  params.refresh?.();
}
