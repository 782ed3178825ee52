import { Keyboard } from 'react-native';
import { waitSignedIn } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { showUnconfirmedAlert } from '@/services/payments/reportResult';
import { hasUnsettledPayment, sharePayments } from '../../payment/sharePayments';
import { logAssetEvent } from '../assetEvents';
import { investLabel } from '../invest/investRules';
import * as requests from './orderRequests';
import { createPostPaymentActions } from './postPaymentActions';
import type { Navigation, PurchaseState } from './purchaseState';
import type { Draft, Order } from './purchaseStep';

/** In milliseconds. They let one sheet close before the next opens. */
const DELAY = {
  afterPendingList: 300,
  afterCancellation: 500,
  afterConsent: 100,
  beforeSigning: 500,
  afterAbandonedSigning: 200,
};

const MAX_BLOCK_MS = 15_000;

/**
 * A purchase, from the invest button to the sheet after the payment. Every action checks the
 * current step first, so a second press and a late response do nothing.
 */
export function createPurchaseFlow(state: PurchaseState, navigation: Navigation) {
  const { currentStep, page, isMounted, goTo, pause, refresh } = state;

  /** Ends a try that may have changed the orders. `refresh` could also change the card after a payment. */
  function stop() {
    goTo({ name: 'ready' });
    page().reloadPendingTransactions();
    page().reloadTransactions();
  }

  async function investNow() {
    const { units, quote, isPendingListCurrent } = page();
    if (currentStep().name !== 'ready' || !units) return;
    Keyboard.dismiss();
    if (hasUnsettledPayment()) return settleEarlierPayment();

    let pending = page().pendingTransactions;
    if (!isPendingListCurrent) {
      goTo({ name: 'requesting' });
      pending = (await page().reloadPendingTransactions()) ?? page().pendingTransactions;
      if (!isMounted()) return;
    }
    const draft = { units, quote };
    if (pending.length === 0) investButtonAction(draft);
    else goTo({ name: 'pendingList', draft, isCancelling: false });
  }

  /** Its order still looks pending, and must be neither cancelled nor bought again by mistake. */
  async function settleEarlierPayment() {
    goTo({ name: 'requesting' });
    if (!(await sharePayments.resendAll()) && isMounted()) showUnconfirmedAlert();
    goTo({ name: 'ready' });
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
    const isCancelled = await requests.cancelPendingOrders();
    if (currentStep().name !== 'pendingList') {
      goTo({ name: 'ready' });
      refresh();
    } else if (isCancelled) {
      // The earlier quote lacks the benefits that the cancellation has unlocked.
      page().reloadQuote();
      const { units, quote } = step.draft;
      goTo({ name: 'cancellationDone', draft: { units, amount: quote?.amount } });
    } else {
      goTo(step);
    }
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
        return stop();
      case 'cancellationDone':
      case 'signPrompt':
        goTo({ name: 'ready' });
        return refresh();
      case 'creating':
        goTo({ name: 'requesting' });
        return refresh();
    }
  }

  async function createDigioOrder() {
    const step = currentStep();
    if (step.name !== 'signPrompt') return;
    const { isin, asset } = page();
    logAssetEvent('US_Transaction_Digiopopup_Proceed', asset);
    goTo({ name: 'creating' });

    const result = await requests.prepareSigning(isin, step.draft);
    if (!isMounted()) return;
    if (result.status === 'ready') {
      const { order, url } = result;
      if (await pause(DELAY.beforeSigning)) goTo({ name: 'signing', order, url });
      return;
    }
    if (result.status === 'failed' && currentStep().name === 'creating') {
      goTo({ name: 'signPrompt', draft: result.draft });
    } else {
      stop();
    }
    if (result.message) showAlert('', result.message);
  }

  async function closeSigning({ digioCallbackUrl: url }: { digioCallbackUrl?: string }) {
    const step = currentStep();
    if (step.name !== 'signing') return;
    if (url === undefined) return abandonOrder(step.order);
    if (url === '') return stop();

    const { isin, units, quote } = page();
    const order = {
      ...step.order,
      quote: step.order.quote ?? (units === step.order.units ? quote : undefined),
    };
    goTo({ name: 'checkingSignature' });
    // The request has no time limit, and the user must not be locked in.
    const unblock = setTimeout(() => goTo({ name: 'requesting' }), MAX_BLOCK_MS);
    const signed = await requests.processDigioCallback(isin, order, url);
    clearTimeout(unblock);
    if (signed && isMounted()) openPayment(signed);
    else stop();
  }

  async function abandonOrder(order: Order) {
    const { isin, asset } = page();
    logAssetEvent('US_Transaction_Digiopopup_Close', asset);
    goTo({ name: 'requesting' });
    // A refresh that overtook a slow cancellation would show the order as pending.
    await Promise.all([
      requests.cancelOrder(isin, order),
      waitSignedIn(DELAY.afterAbandonedSigning),
    ]);
    goTo({ name: 'ready' });
    refresh();
  }

  function openPayment({ orderId, units, quote, amount = 0 }: Order) {
    const { isin, asset = {}, userKycData } = page();
    const revenue = quote?.benefits?.total?.withBenefitAmount;
    goTo({ name: 'payment' });
    navigation.navigate('PaymentModeScreen', {
      units,
      assetDetails: asset,
      userKycData,
      orderId,
      isin,
      amount: quote?.amount ?? amount,
      setShowPaymentSuccess: (show) =>
        goTo(show ? { name: 'postPayment', revenue } : { name: 'ready' }),
      refresh,
    });
  }

  async function requestIntent() {
    if (currentStep().name !== 'ready') return;
    const { isin, asset, quote } = page();
    logAssetEvent('US_Asset_Page_Intent_Product_Code', asset, { suffix: asset?.product });
    goTo({ name: 'requesting' });
    const message = await requests.sendIntent(isin, asset, quote);
    goTo(message ? { name: 'intent', message } : { name: 'ready' });
  }

  return {
    investNow,
    canceltransaction,
    proceed,
    closeSheet,
    createDigioOrder,
    closeSigning,
    requestIntent,
    onFocus: () => currentStep().name === 'payment' && stop(),
    ...createPostPaymentActions(state, navigation),
  };
}

export type PurchaseFlow = ReturnType<typeof createPurchaseFlow>;
