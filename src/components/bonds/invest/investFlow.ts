import { Keyboard } from 'react-native';
import type { ESignReport } from '@/components/common/eSign/ESignModal';
import type { FlowState } from '@/hooks/useFlowState';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { showToast } from '@/platform/toast';
import { tellUser } from '@/services/askUser';
import type { Message } from '@/services/journal/createTeller';
import { confirmSwitchFromTransfer } from '@/services/payments/confirmSwitchFromTransfer';
import { paymentNotice } from '@/services/payments/payment';
import { showUnconfirmedAlert } from '@/services/payments/reportResult';
import { takesTooLong } from '@/utils/takesTooLong';
import { type EventKey, logBondEvent } from '../logBondEvent';
import type { BondOrder } from '../orders/bondOrder';
import { bondOrders, ordersOf } from '../orders/bondOrders';
import { findPayable } from '../orders/standing';
import type { FlowOptions } from './flowOptions';
import { canStart, type Draft, type InvestStep } from './investStep';
import { askToOrderAgain, showUncertainPayment } from './openOrderAlerts';
import { openRazorPay } from './openRazorPay';
import * as requests from './orderRequests';
import type { PaymentMode } from './paymentModes';
import type { Purchase } from './purchase';

/** What the flow needs of the page. */
export interface InvestPage extends Purchase {
  /** Another screen is shown over the page. */
  isCovered: boolean;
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
 * The purchase of a bond or a debenture, from the invest button to the reload after the payment. What
 * becomes of the order is written into its record; the flow only leads from one sheet to the next.
 * Every action checks the current step first, so a second press does nothing.
 */
export function createInvestFlow(state: FlowState<InvestStep, InvestPage>, options: FlowOptions) {
  const { currentStep, page, isMounted, goTo } = state;

  const log = (event: EventKey, data?: object) =>
    options.logsEvents && logBondEvent(event, page().asset, data);
  const stop = () => goTo({ name: 'ready' });
  /** Pending while the user is being asked whether to order again. */
  let answer: Promise<void> | undefined;

  /** The record of the order that this page deals with. */
  let id = '';
  let stopPresenting = () => {};

  function takeUp(record: { id: string }) {
    stopPresenting();
    id = record.id;
    stopPresenting = bondOrders.present(id, present);
  }

  /** Tells the news of the order on the screen. */
  function present({ stage }: BondOrder, { onPage }: Message): Promise<unknown> | undefined {
    if (!isMounted() || page().isCovered) return undefined;
    const { name } = currentStep();
    // The next sheet says it.
    if (stage === 'transfer' && name === 'waiting') return Promise.resolve();
    if (stage === 'payable' && name === 'checkingSignature') {
      showToast('success', 'Document signed successfully!');
      return Promise.resolve();
    }
    return onPage && tellUser(...onPage);
  }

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
    if ((await takesTooLong(request)) && currentStep() === shown) {
      shown = { name: 'slow' };
      goTo(shown);
    }
    const result = await request;
    await answer; // or the next sheet would open under the question
    return { result, goesOn: isMounted() && currentStep() === shown };
  }

  function start(draft: Draft) {
    if (!canStart(currentStep()) || answer) return;
    Keyboard.dismiss();
    const records = ordersOf(page().asset.product);
    const notice = records.map(paymentNotice).find(Boolean);
    if (notice?.name === 'unconfirmed') return confirmPayment();
    if (notice) return showUncertainPayment();

    const attempt = records.find(({ stage }) => stage === 'ordering');
    if (!attempt) return openConsent(draft);
    answer = askToOrderAgain().then((isConfirmed) => {
      answer = undefined;
      if (!isConfirmed) return;
      void bondOrders.receive(attempt.id, { type: 'abandon' });
      openConsent(draft);
    });
  }

  function openConsent(draft: Draft) {
    if (!isMounted() || !canStart(currentStep())) return;
    log('investment_initiated');
    goTo({ name: 'consent', draft });
  }

  const findNotice = (name: 'unconfirmed' | 'uncertain') =>
    ordersOf(page().asset.product).find((record) => paymentNotice(record)?.name === name);

  /** Sends the report of a paid checkout again. */
  async function confirmPayment() {
    const payment = findNotice('unconfirmed');
    if (!canStart(currentStep()) || !payment) return;
    takeUp(payment);
    const processing: InvestStep = { name: 'processing' };
    goTo(processing);
    const hasSignedOut = watchSignOut();
    await bondOrders.ask(payment.id);
    if (currentStep() !== processing) return;
    if (hasSignedOut() || !isMounted() || !findNotice('unconfirmed')) return stop();
    showUnconfirmedAlert();
    // The cause may be an expired session, which only the main API's responses end.
    stopAndReload();
  }

  /** The user says that they didn't pay in a checkout which was cut off. */
  function denyPayment() {
    const payment = findNotice('uncertain');
    if (payment) void bondOrders.receive(payment.id, { type: 'deny' });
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
    const { asset } = page();
    goTo({ name: 'processing' });
    const record = await bondOrders.begin({
      stage: 'ordering',
      product: asset.product,
      name: asset.displayName ?? asset.product,
      explainsRefusal: options.explainsNeftRefusal,
    });
    if (!record) return stop();
    takeUp(record);
    const { result: url, goesOn } = await showDuring(
      { name: 'processing' },
      requests.placeOrder(record.id, page(), step.draft.units),
    );
    if (goesOn) goTo(url ? { name: 'signing', url } : { name: 'ready' });
    else void bondOrders.receive(record.id, { type: 'leave' });
  }

  async function closeSigning({ digioCallbackUrl: returnUrl }: ESignReport) {
    if (currentStep().name !== 'signing') return;
    if (returnUrl === undefined) {
      void bondOrders.receive(id, { type: 'abandon' });
      return stopAndReload();
    }
    if (returnUrl === '') {
      void bondOrders.receive(id, { type: 'leave' });
      return stop();
    }
    goTo({ name: 'checkingSignature' });
    if (await bondOrders.choose(id, { type: 'sign', returnUrl })) return checkSignature();
    stop();
  }

  async function checkSignature() {
    const signed = id;
    const { goesOn } = await showDuring(
      { name: 'checkingSignature' },
      waitSignedIn(DELAY.beforeSignatureCheck).then(async (isSignedIn) => {
        if (isSignedIn) await requests.checkSignature(signed);
      }),
    );
    if (!goesOn) return;
    const record = bondOrders.find(signed);
    if (record?.stage !== 'payable') return stop();
    goTo({ name: 'checkingSignature' });
    if (await waitSignedIn(DELAY.afterSignature)) choosePayment(record);
  }

  const choosePayment = ({ order }: BondOrder) => goTo({ name: 'paymentMode', order });

  /** Takes up an order that was signed and left. */
  function payOrder() {
    if (!canStart(currentStep())) return;
    const record = findPayable(ordersOf(page().asset.product));
    if (!record) return stopAndReload();
    takeUp(record);
    return record.stage === 'signed' ? checkSignature() : choosePayment(record);
  }

  function onPaymentModeSelect({ paymentMode }: { paymentMode: PaymentMode | 'close' }) {
    if (currentStep().name !== 'paymentMode') return;
    if (paymentMode === 'close') return stopAndReload();
    log('payment_selected', { paymentMode });
    return paymentMode === 'neft' ? payByTransfer() : payByCheckout();
  }

  async function payByTransfer() {
    const paid = id;
    const { goesOn } = await showDuring({ name: 'waiting' }, requests.switchToTransfer(paid));
    const record = bondOrders.find(paid);
    const isSwitched = record?.stage === 'transfer';
    if (isSwitched) log('neft_payment_complete', { paymentMode: 'neft' });
    if (goesOn) goTo(isSwitched ? { name: 'neft', order: record.order } : { name: 'ready' });
  }

  async function payByCheckout() {
    const paid = id;
    goTo({ name: 'waiting' });
    const isSwitch = bondOrders.find(paid)?.awaitsTransfer;
    if (isSwitch && !(await confirmSwitchFromTransfer())) return stopAndReload();
    const checkout: InvestStep = { name: 'checkout' };
    goTo(checkout);
    if (!(await waitSignedIn(DELAY.beforeCheckout))) return;

    const hasSignedOut = watchSignOut();
    const closing = openRazorPay(paid, page(), options);
    // It may have closed without telling us. If the user is still paying, it covers the page.
    if ((await takesTooLong(closing)) && currentStep() === checkout) stop();
    await closing;
    if (hasSignedOut() || !(await waitSignedIn(DELAY.afterCheckout))) return;
    if (currentStep() === checkout) stop();
    if (isMounted() && currentStep().name === 'ready') page().refreshAllData();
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

  /** What the page has loaded before an order ended is outdated. */
  function onOrderSettled() {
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
    onOrderSettled,
  };
}

export type InvestFlow = ReturnType<typeof createInvestFlow>;
