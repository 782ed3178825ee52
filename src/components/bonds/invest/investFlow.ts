import { Keyboard } from 'react-native';
import type { ESignReport } from '@/components/common/eSign/ESignModal';
import type { FlowState } from '@/hooks/useFlowState';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { showResultToast, showToast } from '@/platform/toast';
import { confirmSwitchFromTransfer } from '@/services/payments/confirmSwitchFromTransfer';
import { showUnconfirmedAlert } from '@/services/payments/reportResult';
import { withMaxBlock } from '@/utils/maxBlock';
import { type EventKey, logBondEvent } from '../logBondEvent';
import { bondPayments, findUnsettledPayment } from './bondPayments';
import type { FlowOptions } from './flowOptions';
import { canStart, type Draft, type InvestStep, type Order } from './investStep';
import { askToOrderAgain, showUncertainPayment } from './openOrderAlerts';
import { openRazorPay } from './openRazorPay';
import { findOrderAttempt, orderAttempts } from './orderAttempts';
import * as requests from './orderRequests';
import type { PaymentMode } from './paymentModes';
import type { Purchase } from './purchase';
import { findPayableOrder, keepSignedOrder, paymentWayOf, type SignedOrder } from './signedOrders';

/** What the flow needs of the page. */
export interface InvestPage extends Purchase {
  refreshAllData(): void;
}

/** In milliseconds. */
const DELAY = {
  beforeSignatureCheck: 1000,
  afterSignature: 3000,
  beforeCheckout: 1500,
  afterCheckout: 1200,
  beforeNeftAlert: 1200,
  afterNeftAlert: 1200,
};

const PAY_ON_ITS_PAGE = 'You can pay for it on its page.';
const SEE_ACCOUNT = 'Its page shows the account to pay to.';

function showUnsigned(asset: string): void {
  const outcome = 'was created, but is not signed. Nothing has been bought.';
  void showResultToast('error', `Your order of ${asset} ${outcome}`);
}

/**
 * The purchase of a bond or a debenture, from the invest button to the reload after the payment.
 * Every action checks the current step first, so a second press does nothing.
 */
export function createInvestFlow(state: FlowState<InvestStep, InvestPage>, options: FlowOptions) {
  const { currentStep, page, isMounted, goTo } = state;

  const log = (event: EventKey, data?: object) =>
    options.logsEvents && logBondEvent(event, page().asset, data);
  const unsettledPayment = () => findUnsettledPayment(page().asset.product);
  const nameOfAsset = () => page().asset.displayName ?? page().asset.product;
  const stop = () => goTo({ name: 'ready' });
  /** Resolves when the user has answered what the flow last asked. */
  let answer = Promise.resolve();

  function stopAndReload() {
    stop();
    if (isMounted()) page().refreshAllData();
  }

  /**
   * Shows a step while a request runs, for 15 seconds at most. `goesOn` is false if the user has left
   * the page or begun anew by the time of the result.
   */
  async function showDuring<Result>(step: InvestStep, request: Promise<Result>) {
    let shown = step;
    goTo(shown);
    const result = await withMaxBlock(request, () => {
      if (currentStep() !== shown) return;
      shown = { name: 'slow' };
      goTo(shown);
    });
    await answer; // or the next sheet would open under the question
    return { result, goesOn: isMounted() && currentStep() === shown };
  }

  function start(draft: Draft) {
    if (!canStart(currentStep())) return;
    Keyboard.dismiss();
    const payment = unsettledPayment();
    if (payment?.receipt) return confirmPayment();
    if (payment) return showUncertainPayment();

    const attempt = findOrderAttempt(page().asset.product);
    if (!attempt) return openConsent(draft);
    answer = askToOrderAgain().then((isConfirmed) => {
      if (!isConfirmed) return;
      void orderAttempts.remove(attempt.id);
      openConsent(draft);
    });
  }

  function openConsent(draft: Draft) {
    if (!isMounted() || !canStart(currentStep())) return;
    log('investment_initiated');
    goTo({ name: 'consent', draft });
  }

  /** Sends the report of a paid checkout again. */
  async function confirmPayment() {
    const payment = unsettledPayment();
    if (!canStart(currentStep()) || !payment?.receipt) return;
    const hasSignedOut = watchSignOut();
    const processing: InvestStep = { name: 'processing' };
    goTo(processing);

    function finish() {
      if (currentStep() !== processing) return;
      if (hasSignedOut() || !isMounted() || !unsettledPayment()) return stop();
      showUnconfirmedAlert();
      // The cause may be an expired session, which only the main API's responses end.
      stopAndReload();
    }
    await withMaxBlock(bondPayments.resend(payment), finish);
    finish();
  }

  /** The user says that they didn't pay in a checkout which was cut off. */
  function denyPayment() {
    const payment = unsettledPayment();
    if (payment && !payment.receipt) void bondPayments.deny(payment);
  }

  function closeSheet() {
    if (['consent', 'overview'].includes(currentStep().name)) stop();
  }

  async function fetchInvestmentAmount() {
    const step = currentStep();
    if (step.name !== 'consent') return;
    const { draft } = step;
    const { result: amount, goesOn } = await showDuring(
      { name: 'processing' },
      requests.getAssetInvestmentAmount(page(), draft.units),
    );
    if (goesOn) goTo(amount ? { name: 'overview', draft, amount } : { name: 'ready' });
  }

  async function createOrder() {
    const step = currentStep();
    if (step.name !== 'overview') return;
    const asset = nameOfAsset();
    const { result: placed, goesOn } = await showDuring(
      { name: 'processing' },
      requests.placeOrder(page(), step.draft.units),
    );
    if (goesOn) goTo(placed ? { name: 'signing', ...placed } : { name: 'ready' });
    else if (placed) showUnsigned(asset);
  }

  function closeSigning({ digioCallbackUrl: returnUrl }: ESignReport) {
    const step = currentStep();
    if (step.name !== 'signing') return;
    if (returnUrl === undefined) return stopAndReload();
    if (returnUrl === '') {
      showUnsigned(nameOfAsset());
      return stop();
    }
    const { product } = page().asset;
    return checkSignature(keepSignedOrder({ product, order: step.order, returnUrl }));
  }

  async function checkSignature(signing: Promise<SignedOrder>) {
    const asset = nameOfAsset();
    const { result: order, goesOn } = await showDuring(
      { name: 'checkingSignature' },
      signing.then(async (signed) =>
        (await waitSignedIn(DELAY.beforeSignatureCheck))
          ? requests.processDigioCallback(signed)
          : undefined,
      ),
    );
    if (!goesOn) {
      if (order) showResultToast('success', `Your order of ${asset} is signed. ${PAY_ON_ITS_PAGE}`);
      return;
    }
    if (!order) return stop();

    showToast('success', 'Document signed successfully!');
    goTo({ name: 'checkingSignature' });
    if (await waitSignedIn(DELAY.afterSignature)) goTo({ name: 'paymentMode', order });
  }

  /** Takes up an order that was signed and left. */
  function payOrder() {
    const signed = findPayableOrder(page().asset.product);
    if (!canStart(currentStep()) || !signed || unsettledPayment()) return;
    if (signed.returnUrl) return checkSignature(Promise.resolve(signed));
    goTo({ name: 'paymentMode', order: signed.order });
  }

  function onPaymentModeSelect({ paymentMode }: { paymentMode: PaymentMode | 'close' }) {
    const step = currentStep();
    if (step.name !== 'paymentMode') return;
    if (paymentMode === 'close') return stopAndReload();
    log('payment_selected', { paymentMode });
    return paymentMode === 'neft' ? payByTransfer(step.order) : payByCheckout(step.order);
  }

  async function payByTransfer(order: Order) {
    const asset = nameOfAsset();
    const { result: isSwitched, goesOn } = await showDuring(
      { name: 'waiting' },
      requests.switchToNeft(page(), order, options.explainsNeftRefusal),
    );
    if (isSwitched) log('neft_payment_complete', { paymentMode: 'neft' });
    if (goesOn) goTo(isSwitched ? { name: 'neft', order } : { name: 'ready' });
    else if (isSwitched) {
      showResultToast('success', `Your order of ${asset} awaits your transfer. ${SEE_ACCOUNT}`);
    }
  }

  async function payByCheckout(order: Order) {
    const hasSignedOut = watchSignOut();
    if (paymentWayOf(order.orderId) === 'transfer') {
      goTo({ name: 'waiting' });
      if (!(await confirmSwitchFromTransfer())) return stopAndReload();
    }
    goTo({ name: 'checkout' });
    if (!(await waitSignedIn(DELAY.beforeCheckout))) return;
    await openRazorPay(page(), order, options);
    if (!hasSignedOut() && (await waitSignedIn(DELAY.afterCheckout))) stopAndReload();
  }

  async function onNeftInstructionsModalClose(isConfirmed: boolean) {
    if (currentStep().name !== 'neft') return;
    if (!isConfirmed) return stop();
    goTo({ name: 'waiting' });
    if (!(await waitSignedIn(DELAY.beforeNeftAlert))) return;
    showAlert(
      'Your order has been placed successfully!',
      'Units will be credited to your Demat account subject to the realization of payment.',
    );
    if (await waitSignedIn(DELAY.afterNeftAlert)) stopAndReload();
  }

  function cancelNeft() {
    const step = currentStep();
    if (step.name !== 'neft') return;
    if (options.returnsFromNeft) goTo({ name: 'paymentMode', order: step.order });
    else stopAndReload(); // the server already awaits the transfer
  }

  /** A verdict that comes after the checkout's own reload needs another. */
  function onPaymentSettled() {
    if (isMounted() && currentStep().name !== 'checkout') page().refreshAllData();
  }

  return {
    start,
    confirmPayment,
    denyPayment,
    payOrder,
    closeSheet,
    fetchInvestmentAmount,
    createOrder,
    closeSigning,
    onPaymentModeSelect,
    onNeftInstructionsModalClose,
    cancelNeft,
    onPaymentSettled,
  };
}

export type InvestFlow = ReturnType<typeof createInvestFlow>;
