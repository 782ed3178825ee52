import { Keyboard } from 'react-native';
import type { UnlistedTransaction } from '@/api/unlistedRecords';
import { ordersOf, shareOrders } from '@/components/unlistedEquity/orders/shareOrders';
import { isCancellable, knownOrders } from '@/components/unlistedEquity/orders/standing';
import { errorMessage, isCancelled } from '@/http/HttpError';
import { showResultToast } from '@/platform/toast';
import { checkArrival, confirmAnother, ordersIn } from '@/services/payments/beforeAnother';
import { takesTooLong } from '@/utils/takesTooLong';
import { logAssetEvent } from '../assetEvents';
import { investLabel } from '../invest/investRules';
import * as requests from './orderRequests';
import { createPostPaymentActions } from './postPaymentActions';
import type { Navigation, PurchaseState } from './purchaseState';
import type { Draft, PurchaseStep } from './purchaseStep';
import { createSigningActions } from './signingActions';

/** In milliseconds. They let one sheet close before the next opens. */
const DELAY = {
  afterPendingList: 300,
  afterCancellation: 500,
  afterConsent: 100,
};

const selectCancellable = (orders: UnlistedTransaction[]) =>
  orders.filter((order) => isCancellable(order, shareOrders.list()));

/**
 * A purchase, from the invest button to the sheet after the payment. Every action checks the
 * current step first, so a second press and a late response do nothing.
 */
export function createPurchaseFlow(state: PurchaseState, navigation: Navigation) {
  const { currentStep, page, isMounted, goTo, pause, refresh, stop, unblock, showFailure } = state;

  /** Resolves with nothing if they fail to load, or take too long. */
  async function loadPending(): Promise<UnlistedTransaction[] | undefined> {
    const request = page().reloadPendingTransactions();
    return (await takesTooLong(request)) ? undefined : request;
  }

  async function investNow() {
    const { isin, units, quote, userState } = page();
    if (currentStep().name !== 'ready' || !units) return;
    Keyboard.dismiss();
    const draft = { units, quote };
    if (investLabel(userState) !== 'Invest now') return investButtonAction(draft);
    goTo({ name: 'requesting' });
    // An order of the list that the page has loaded may have been paid since.
    const [loaded, hasArrived] = await Promise.all([
      loadPending(),
      checkArrival(shareOrders, ordersIn(ordersOf(isin))),
    ]);
    if (hasArrived) return stop(); // which the user is being told
    const pending = loaded ?? page().pendingTransactions;
    const { orders: known } = knownOrders(ordersOf(isin), {
      state: '',
      orders: pending.filter(({ ISIN }) => ISIN === isin),
    });
    if (!isMounted() || !(await confirmAnother(shareOrders, known)) || !isMounted()) {
      page().scrollToTop(); // to the notice of the order that stands against it
      return goTo({ name: 'ready' });
    }
    const orders = selectCancellable(pending);
    if (orders.length === 0) return investButtonAction(draft);
    const ownsShares = await requests.ownsShares();
    goTo({ name: 'pendingList', draft, orders, ownsShares, isCancelling: false });
  }

  function investButtonAction(draft: Draft) {
    const { asset, userState } = page();
    const label = investLabel(userState);
    if (label !== 'Invest now') {
      goTo({ name: 'ready' });
      if (label === 'Get started') logAssetEvent('US_GetStarted_Click', asset);
      if (label !== 'KYC under process') navigation.navigate('Profile');
    } else if (asset?.riskCategory?.consentRequired) {
      logAssetEvent('US_Asset_Page_Invest_Now_Product_Code', asset, { suffix: asset.product });
      goTo({ name: 'riskConsent', draft });
    } else {
      goTo({ name: 'signPrompt', draft });
    }
  }

  async function canceltransaction() {
    const step = currentStep();
    if (step.name !== 'pendingList' || step.isCancelling) return;
    goTo({ ...step, isCancelling: true });
    const isOpen = () => currentStep().name === 'pendingList';
    try {
      const request = requests.cancelPendingOrders(step.orders);
      if ((await takesTooLong(request)) && isOpen()) unblock();
      await request;
    } catch (error) {
      if (isCancelled(error)) return;
      goTo(isOpen() ? step : { name: 'ready' });
      void updatePendingList(step);
      return showFailure(errorMessage(error));
    }
    if (!isOpen() || !isMounted()) {
      stop();
      return showResultToast('success', 'Your pending transactions have been cancelled.');
    }
    // The earlier quote lacks the benefits that the cancellation has unlocked.
    page().reloadQuote();
    const { units, quote } = step.draft;
    goTo({ name: 'cancellationDone', draft: { units, amount: quote?.amount } });
  }

  /** After a failed cancellation, which may have ended some of the orders. */
  async function updatePendingList(step: PurchaseStep & { name: 'pendingList' }) {
    const pending = await refresh();
    if (!pending || currentStep() !== step) return;
    const orders = selectCancellable(pending);
    goTo(orders.length > 0 ? { ...step, orders } : { name: 'ready' });
  }

  /** Goes on from a sheet that comes before the signature prompt. */
  async function proceed() {
    const step = currentStep();
    if (step.name === 'pendingList' && !step.isCancelling) {
      if (await pause(DELAY.afterPendingList)) investButtonAction(step.draft);
    } else if (step.name === 'cancellationDone') {
      if (await pause(DELAY.afterCancellation)) investButtonAction(step.draft);
    } else if (step.name === 'riskConsent') {
      if (await pause(DELAY.afterConsent)) goTo({ name: 'signPrompt', draft: step.draft });
    }
  }

  function closeSheet() {
    const step = currentStep();
    switch (step.name) {
      case 'pendingList':
        // An order placed during the cancellation could be cancelled with the rest.
        return goTo({ name: step.isCancelling ? 'requesting' : 'ready' });
      case 'intent':
        return goTo({ name: 'ready' });
      case 'riskConsent':
      case 'cancellationDone':
        return stop();
      case 'signPrompt':
        if (step.draft.id) void shareOrders.receive(step.draft.id, { type: 'abandon' });
        return stop();
      case 'creating':
        goTo({ name: 'requesting' });
        return void refresh();
      case 'ready':
      case 'pause':
      case 'requesting':
      case 'signing': // closed by `closeSigning`
      case 'checkingSignature':
      case 'signed':
      case 'payment':
      case 'postPayment': // closed by the actions that log the payment
        return;
      default:
        return step satisfies never;
    }
  }

  async function requestIntent() {
    if (currentStep().name !== 'ready') return;
    const { isin, asset, quote } = page();
    logAssetEvent('US_Asset_Page_Intent_Product_Code', asset, { suffix: asset?.product });
    goTo({ name: 'requesting' });
    try {
      const message = await requests.sendIntent(isin, asset, quote);
      goTo(message ? { name: 'intent', message } : { name: 'ready' });
    } catch (error) {
      goTo({ name: 'ready' });
      if (!isCancelled(error)) showFailure(errorMessage(error));
    }
  }

  return {
    investNow,
    canceltransaction,
    proceed,
    closeSheet,
    requestIntent,
    ...createSigningActions(state, navigation),
    ...createPostPaymentActions(state, navigation),
  };
}

export type PurchaseFlow = ReturnType<typeof createPurchaseFlow>;
