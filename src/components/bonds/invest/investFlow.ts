import { Keyboard } from 'react-native';
import type { ESignReport } from '@/components/common/eSign/ESignModal';
import type { FlowState } from '@/hooks/useFlowState';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { showToast } from '@/platform/toast';
import { showUnconfirmedAlert } from '@/services/payments/reportResult';
import { type EventKey, logBondEvent } from '../logBondEvent';
import { bondPayments, findUnsettledPayment } from './bondPayments';
import type { FlowOptions } from './flowOptions';
import type { Draft, InvestStep, Order } from './investStep';
import { openRazorPay } from './openRazorPay';
import * as requests from './orderRequests';
import type { PaymentMode } from './paymentModes';
import type { Purchase } from './purchase';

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

/**
 * The purchase of a bond or a debenture, from the invest button to the reload after the payment.
 * Every action checks the current step first, so a second press does nothing.
 */
export function createInvestFlow(state: FlowState<InvestStep, InvestPage>, options: FlowOptions) {
  const { currentStep, page, isMounted, goTo } = state;

  const log = (event: EventKey, data?: object) =>
    options.logsEvents && logBondEvent(event, page().asset, data);
  const unreportedPayment = () => findUnsettledPayment(page().asset.product);
  const stop = () => goTo({ name: 'ready' });

  function stopAndReload() {
    stop();
    if (isMounted()) page().refreshAllData();
  }

  function start(draft: Draft) {
    if (currentStep().name !== 'ready') return;
    Keyboard.dismiss();
    if (unreportedPayment()) return confirmPayment();
    log('investment_initiated');
    goTo({ name: 'consent', draft });
  }

  /** Sends the report of a paid checkout again. */
  async function confirmPayment() {
    const payment = unreportedPayment();
    if (currentStep().name !== 'ready' || !payment) return;
    const hasSignedOut = watchSignOut();
    goTo({ name: 'processing' });
    await bondPayments.resend(payment);
    if (hasSignedOut() || !isMounted() || !unreportedPayment()) return stop();
    showUnconfirmedAlert();
    // The cause may be an expired session, which only the main API's responses end.
    stopAndReload();
  }

  function closeSheet() {
    if (['consent', 'overview'].includes(currentStep().name)) stop();
  }

  async function fetchInvestmentAmount() {
    const step = currentStep();
    if (step.name !== 'consent') return;
    const { draft } = step;
    goTo({ name: 'processing' });
    const amount = await requests.getAssetInvestmentAmount(page(), draft.units);
    goTo(amount ? { name: 'overview', draft, amount } : { name: 'ready' });
  }

  async function createOrder() {
    const step = currentStep();
    if (step.name !== 'overview') return;
    goTo({ name: 'processing' });
    const order = await requests.createOrder(page(), step.draft.units);
    if (!order || !isMounted()) return stop();
    const url = await requests.generateESignUrl(page(), order);
    goTo(url ? { name: 'signing', order, url } : { name: 'ready' });
  }

  async function closeSigning({ digioCallbackUrl: url }: ESignReport) {
    const step = currentStep();
    if (step.name !== 'signing') return;
    if (url === undefined) return stopAndReload();
    if (url === '') return stop();

    goTo({ name: 'processing' });
    if (!(await waitSignedIn(DELAY.beforeSignatureCheck))) return;
    const order = await requests.processDigioCallback(step.order, url);
    if (!order) return stop();
    showToast('success', 'Document signed successfully!');
    goTo({ name: 'waiting' });
    if (await waitSignedIn(DELAY.afterSignature)) goTo({ name: 'paymentMode', order });
  }

  function onPaymentModeSelect({ paymentMode }: { paymentMode: PaymentMode | 'close' }) {
    const step = currentStep();
    if (step.name !== 'paymentMode') return;
    if (paymentMode === 'close') return stopAndReload();
    log('payment_selected', { paymentMode });
    return paymentMode === 'neft' ? payByTransfer(step.order) : payByCheckout(step.order);
  }

  async function payByTransfer(order: Order) {
    goTo({ name: 'waiting' });
    if (!(await requests.switchToNeft(page(), order, options.explainsNeftRefusal))) return stop();
    goTo({ name: 'neft', order });
    log('neft_payment_complete', { paymentMode: 'neft' });
  }

  async function payByCheckout(order: Order) {
    const hasSignedOut = watchSignOut();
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
