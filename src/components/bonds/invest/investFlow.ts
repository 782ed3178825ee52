import { Keyboard } from 'react-native';
import type { ESignReport } from '@/components/common/eSign/ESignModal';
import type { FlowState } from '@/hooks/useFlowState';
import { waitSignedIn } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { checkArrival, confirmAnother, hasOpenPayment } from '@/services/payments/beforeAnother';
import { showUnconfirmedAlert } from '@/services/payments/messages';
import type { PaymentNotice } from '@/services/payments/payment';
import { bondOrders, ordersOf } from '../orders/bondOrders';
import { knownOrders } from '../orders/standing';
import type { FlowOptions } from './flowOptions';
import { createInvestState, type InvestPage } from './investState';
import { canStart, type Draft, type InvestStep } from './investStep';
import { askToOrderAgain } from './openOrderAlerts';
import * as requests from './orderRequests';
import { createPaymentActions } from './paymentActions';

/** In milliseconds. */
const DELAY = { beforeSignatureCheck: 1000, afterSignature: 3000 };

/**
 * The purchase of a bond or a debenture, from the invest button to the reload after the payment. What
 * becomes of the order is written into its record; the flow only leads from one sheet to the next.
 * Every action checks the current step first, so a second press does nothing.
 */
export function createInvestFlow(base: FlowState<InvestStep, InvestPage>, options: FlowOptions) {
  const state = createInvestState(base, options);
  const { currentStep, page, isMounted, goTo, currentId, takeUp } = state;
  const { stop, stopAndReload, showDuring, log } = state;

  const records = () => ordersOf(page().asset.product);
  const known = () => knownOrders(records(), page().host);

  async function start(draft: Draft) {
    if (!canStart(currentStep()) || state.isAsking()) return;
    Keyboard.dismiss();
    if (hasOpenPayment(known().orders)) {
      const { result: hasArrived, goesOn } = await showDuring(
        { name: 'processing' },
        checkArrival(bondOrders, known().orders),
      );
      if (!goesOn) return;
      stop();
      if (hasArrived) return; // which the user is being told
    }
    state.ask(askBefore(), () => openConsent(draft));
  }

  /** Asks about all that stands against another order. */
  async function askBefore(): Promise<boolean> {
    const attempt = records().find(({ stage }) => stage === 'ordering');
    if (attempt) {
      if (!(await askToOrderAgain())) return false;
      void bondOrders.receive(attempt.id, { type: 'abandon' });
    }
    return confirmAnother(bondOrders, known().orders);
  }

  function openConsent(draft: Draft) {
    if (!isMounted() || !canStart(currentStep())) return;
    state.putAside();
    log('investment_initiated');
    goTo({ name: 'consent', draft });
  }

  const findNotice = (name: PaymentNotice['name']) =>
    known().orders.findLast(({ standing }) => standing === name)?.record;

  /** Sends the report of a paid checkout again. */
  async function confirmPayment() {
    const payment = findNotice('unconfirmed');
    if (!canStart(currentStep()) || !payment) return;
    takeUp(payment);
    const processing: InvestStep = { name: 'processing' };
    goTo(processing);
    await bondOrders.ask(payment.id);
    if (currentStep() !== processing) return;
    if (!isMounted() || !findNotice('unconfirmed')) return stop();
    showUnconfirmedAlert();
    // The cause may be an expired session, which only the main API's responses end.
    stopAndReload();
  }

  /** The user says that they didn't pay in a checkout which was cut off. */
  function denyPayment() {
    const payment = findNotice('uncertain');
    if (payment) void bondOrders.receive(payment.id, { type: 'denied' });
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
      facts: [],
      explainsRefusal: options.explainsNeftRefusal,
    });
    if (!record) return stop();
    takeUp(record);
    for (const { id } of records()) {
      if (id !== record.id) void bondOrders.receive(id, { type: 'overtake' });
    }
    const { result: url, goesOn } = await showDuring(
      { name: 'processing' },
      requests.placeOrder(record.id, page(), step.draft.units),
    );
    if (goesOn) goTo(url ? { name: 'signing', url } : { name: 'ready' });
    else void bondOrders.receive(record.id, { type: 'leave' });
  }

  async function closeSigning({ digioCallbackUrl: returnUrl }: ESignReport) {
    if (currentStep().name !== 'signing') return;
    if (!returnUrl) {
      void bondOrders.receive(currentId(), { type: 'abandon' });
      // The signing page's own "close" says nothing of the order.
      return returnUrl === '' ? stop() : stopAndReload();
    }
    const signed = currentId();
    const { goesOn } = await showDuring(
      { name: 'checkingSignature' },
      waitSignedIn(DELAY.beforeSignatureCheck).then(async (isSignedIn) => {
        if (isSignedIn) await requests.checkSignature(signed, returnUrl);
      }),
    );
    if (!goesOn) return;
    const record = bondOrders.find(signed);
    if (record?.stage !== 'payable') return stop();
    showToast('success', 'Document signed successfully!');
    goTo({ name: 'checkingSignature' });
    if (await waitSignedIn(DELAY.afterSignature))
      goTo({ name: 'paymentMode', order: record.order });
  }

  /** What the page has loaded of the orders is outdated. Its user may be reading or typing. */
  function onOrderSettled() {
    const { name } = currentStep();
    if (name === 'paying') return;
    if (name === 'longCheckout' && !findNotice('uncertain')) stop();
    state.reloadOrders();
  }

  return {
    start,
    confirmPayment,
    denyPayment,
    closeSheet,
    fetchInvestmentAmount,
    createOrder,
    closeSigning,
    onOrderSettled,
    ...createPaymentActions(state),
  };
}

export type InvestFlow = ReturnType<typeof createInvestFlow>;
