import type { NavigationProp } from '@react-navigation/native';
import { Keyboard } from 'react-native';
import type { UnlistedPriceQuote } from '@/api/unlistedRecords';
import type { CrossSellProduct } from '@/api/userRecords';
import { waitSignedIn } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import type { RouteParams } from '@/services/routeParams';
import { logAssetEvent } from '../assetEvents';
import { investLabel } from '../invest/investRules';
import type { Units } from '../invest/units';
import type { AssetDetails } from '../useAssetDetails';
import * as requests from './orderRequests';
import type { Draft, Order, PurchaseStep } from './purchaseStep';

/** What the flow needs of the page. It is read afresh at every step. */
export interface PurchasePage extends AssetDetails {
  units: Units;
  /** Absent until the quote of `units` has arrived. */
  quote?: UnlistedPriceQuote;
  reloadQuote(): unknown;
  requestInAppReview(): void;
}

interface Host {
  page(): PurchasePage;
  navigation: Pick<NavigationProp<RouteParams>, 'navigate'>;
  isMounted(): boolean;
  onStep(step: PurchaseStep): void;
}

/** In milliseconds. Most of them let one sheet close before the next opens. */
const DELAY = {
  afterPendingList: 300,
  afterCancellation: 500,
  afterConsent: 100,
  beforeSigning: 500,
  afterAbandonedSigning: 200,
  afterPostPayment: 500,
  afterPaymentEvents: 200,
};

/**
 * A purchase, from the invest button to the sheet after the payment. Every action checks the
 * current step first, so a second press and a late response do nothing.
 */
export function createPurchaseFlow({ page, navigation, isMounted, onStep }: Host) {
  let step: PurchaseStep = { name: 'ready' };

  function goTo(next: PurchaseStep) {
    step = next;
    onStep(next);
  }

  /** Closes the open sheet. Resolves after the delay, with whether the page is still there. */
  async function pause(delayMs: number): Promise<boolean> {
    goTo({ name: 'pause' });
    return (await waitSignedIn(delayMs)) && isMounted();
  }

  /** Ends a try that may have left or cancelled pending orders: the next press must know them. */
  function stop() {
    goTo({ name: 'ready' });
    page().reloadPendingTransactions();
  }

  /** The quote too: the first order uses up its benefits, and a cancellation restores them. */
  function refresh() {
    page().refresh();
    page().reloadQuote();
  }

  function investNow() {
    const { units, quote, pendingTransactions } = page();
    if (step.name !== 'ready' || !units) return;
    Keyboard.dismiss();
    const draft = { units, quote };
    if (pendingTransactions.length > 0) goTo({ name: 'pendingList', draft, isCancelling: false });
    else investButtonAction(draft);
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
    if (step.name !== 'pendingList' || step.isCancelling) return;
    const cancelling = { ...step, isCancelling: true };
    goTo(cancelling);
    const isCancelled = await requests.cancelPendingOrders();
    if (isCancelled) page().reloadQuote();
    if (step !== cancelling) {
      if (isCancelled) page().refresh();
    } else if (isCancelled) {
      // The earlier quote lacks the benefits that the cancellation has unlocked.
      goTo({ name: 'cancellationDone', draft: { units: cancelling.draft.units } });
    } else {
      goTo({ ...cancelling, isCancelling: false });
    }
  }

  /** Goes on from the sheet that is open before the signature. */
  async function proceed() {
    const from = step;
    if (from.name === 'pendingList' && !from.isCancelling) {
      if (await pause(DELAY.afterPendingList)) investButtonAction(from.draft);
    } else if (from.name === 'cancellationDone') {
      if (await pause(DELAY.afterCancellation)) investButtonAction(from.draft);
    } else if (from.name === 'riskConsent') {
      if (await pause(DELAY.afterConsent)) goTo({ name: 'signPrompt', draft: from.draft });
    }
  }

  /** Closes the sheet that is open before the signature. */
  function close() {
    switch (step.name) {
      case 'pendingList':
      case 'intent':
        return goTo({ name: 'ready' });
      case 'riskConsent':
        return stop();
      case 'cancellationDone':
      case 'signPrompt':
        goTo({ name: 'ready' });
        return page().refresh();
      case 'creating':
        goTo({ name: 'creating', isPromptOpen: false });
        return page().refresh();
    }
  }

  const isPromptOpen = () => step.name === 'creating' && step.isPromptOpen;

  async function createDigioOrder() {
    if (step.name !== 'signPrompt') return;
    const { draft } = step;
    const { isin, asset } = page();
    logAssetEvent('US_Transaction_Digiopopup_Proceed', asset);
    goTo({ name: 'creating', isPromptOpen: true });

    const result = await requests.prepareSigning(isin, draft);
    if (!isMounted()) return;
    if (result.status === 'ready') {
      const { order, url } = result;
      if (await pause(DELAY.beforeSigning)) goTo({ name: 'signing', order, url });
    } else if (result.status === 'failed' && isPromptOpen()) {
      goTo({ name: 'signPrompt', draft: result.draft });
    } else {
      stop();
      if (result.status === 'refused') showAlert('', result.message);
    }
  }

  async function closeSigning({ digioCallbackUrl: url }: { digioCallbackUrl?: string }) {
    if (step.name !== 'signing') return;
    const { order } = step;
    const { isin, asset } = page();
    if (url === undefined) {
      logAssetEvent('US_Transaction_Digiopopup_Close', asset);
      // A slow cancellation is overtaken by the refresh, which would show the order as pending.
      requests.cancelOrder(isin, order).then(() => {
        if (step.name !== 'pause' && isMounted()) page().refresh();
      });
      if (!(await pause(DELAY.afterAbandonedSigning))) return;
      goTo({ name: 'ready' });
      return page().refresh();
    }
    if (url === '') return stop();

    goTo({ name: 'requesting' });
    const signed = await requests.processDigioCallback(isin, order, url);
    if (signed && isMounted()) openPayment(signed);
    else stop();
  }

  function openPayment({ orderId, units, quote }: Order) {
    const { isin, asset = {}, userKycData } = page();
    const revenue = quote?.benefits?.total?.withBenefitAmount;
    goTo({ name: 'payment' });
    navigation.navigate('PaymentModeScreen', {
      units,
      assetDetails: asset,
      userKycData,
      orderId,
      isin,
      amount: quote?.amount ?? 0,
      setShowPaymentSuccess: (show) =>
        goTo(show ? { name: 'postPayment', revenue } : { name: 'ready' }),
      refresh,
    });
  }

  function onFocus() {
    if (step.name === 'payment') stop();
  }

  /** Closes the sheet after a payment and logs the payment. Resolves with whether to go on. */
  async function finishPayment(productCode: string): Promise<boolean> {
    if (step.name !== 'postPayment') return false;
    const { asset, assetCode } = page();
    const data = { assetCode, productCode, revenue: step.revenue, currency: 'INR' };
    goTo({ name: 'pause' });
    // Not `pause`: the payment counts even if the page is left meanwhile.
    if (!(await waitSignedIn(DELAY.afterPostPayment))) return false;
    goTo({ name: 'ready' });
    refresh();
    logAssetEvent('unlisted_Payment_done', asset, { data });
    logAssetEvent('unlisted_Payment_done', asset, { data, suffix: `_${assetCode}` });
    return true;
  }

  async function postPaymentCross() {
    const { asset, assetCode: productCode } = page();
    if (!(await finishPayment(productCode))) return;
    logAssetEvent('Post_Payment_Cross', asset, { data: { productCode } });
  }

  async function onPaymentSuccess({ productDetails }: { productDetails: CrossSellProduct }) {
    const { asset, assetCode } = page();
    if (!(await finishPayment(assetCode)) || !(await pause(DELAY.afterPaymentEvents))) return;
    const { product: productCode = '', ISIN: isin = '' } = productDetails;
    goTo({ name: 'ready' });
    logAssetEvent('Post_Payment_View_Details_', asset, { data: { productCode, isin } });
    const params = { category: 'live', assetCode: productCode, isin };
    navigation.navigate('UnlistedEquityAssetDetailsScreen', params);
  }

  async function closeOrderPlaced(explores: boolean) {
    const productCode = page().asset?.product ?? '';
    if (!(await finishPayment(productCode)) || !(await pause(DELAY.afterPaymentEvents))) return;
    goTo({ name: 'ready' });
    if (!explores) return page().requestInAppReview();
    navigation.navigate('HomeScreen', { inAppReview: true, segment: 'unlistedEquities' });
  }

  async function requestIntent() {
    if (step.name !== 'ready') return;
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
    close,
    createDigioOrder,
    closeSigning,
    onFocus,
    postPaymentCross,
    onPaymentSuccess,
    closeOrderPlaced,
    requestIntent,
  };
}

export type PurchaseFlow = ReturnType<typeof createPurchaseFlow>;
