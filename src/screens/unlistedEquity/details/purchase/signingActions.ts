import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { showResultToast } from '@/platform/toast';
import { withMaxBlock } from '@/utils/maxBlock';
import { notPlacedText } from '../../payment/notPlacedText';
import { logAssetEvent } from '../assetEvents';
import * as requests from './orderRequests';
import type { Navigation, PurchaseState } from './purchaseState';
import type { Order } from './purchaseStep';

/** In milliseconds. */
const DELAY = {
  beforeSigning: 500,
  afterAbandonedSigning: 200,
  /** By then the sheet that follows a payment is open. */
  afterPaymentScreens: 1000,
};

/** The part of a purchase from the signature prompt to the payment screens, and back from them. */
export function createSigningActions(state: PurchaseState, navigation: Navigation) {
  const { currentStep, page, isMounted, goTo, pause, refresh, stop, unblock, showFailure } = state;

  const hasSignedOut = watchSignOut();

  const notPlaced = (missing: 'signed' | 'paid') =>
    notPlacedText(page().asset?.company?.displayName, missing);

  async function createDigioOrder() {
    const step = currentStep();
    if (step.name !== 'signPrompt') return;
    const { isin, asset, pendingTransactions } = page();
    logAssetEvent('US_Transaction_Digiopopup_Proceed', asset);
    goTo({ name: 'creating' });

    const pendingIds = pendingTransactions.flatMap(({ orderId }) => orderId ?? []);
    const result = await withMaxBlock(
      requests.prepareSigning(isin, step.draft, pendingIds),
      () => currentStep().name === 'creating' && unblock(),
    );
    if (result.status === 'ready') {
      const { order, url } = result;
      if (await pause(DELAY.beforeSigning)) goTo({ name: 'signing', order, url });
      else leaveUnsigned(order);
      return;
    }
    if (hasSignedOut()) return;
    if (!isMounted()) return showResultToast('error', notPlaced('signed'));
    if (result.status === 'failed' && currentStep().name === 'creating') {
      goTo({ name: 'signPrompt', draft: result.draft });
    } else {
      stop();
    }
    showAlert('', result.message);
  }

  /** Nobody is there any more to sign it. */
  function leaveUnsigned(order: Order) {
    if (hasSignedOut()) return;
    void requests.cancelOrder(page().isin, order);
    showResultToast('error', notPlaced('signed'));
  }

  /** A link to another share replaces the page, and with it the signing page or the payment screens. */
  function onUnmount() {
    const step = currentStep();
    if (step.name === 'signing') leaveUnsigned(step.order);
    if (step.name === 'signed' && !hasSignedOut()) {
      showResultToast('error', notPlaced('paid'));
    }
    if (step.name === 'payment') void leavePayment(step.orderId);
  }

  async function closeSigning({ digioCallbackUrl: url }: { digioCallbackUrl?: string }) {
    const step = currentStep();
    if (step.name !== 'signing') return;
    if (url === undefined) return abandonOrder(step.order);
    if (url === '') {
      stop();
      return showAlert('', notPlaced('signed'));
    }
    const { units, quote } = page();
    const isSameQuote = units === step.order.units;
    const order = { ...step.order, quote: step.order.quote ?? (isSameQuote ? quote : undefined) };
    return checkSignature(order, url);
  }

  async function checkSignature(order: Order, url: string) {
    goTo({ name: 'checkingSignature' });
    const result = await withMaxBlock(
      requests.processDigioCallback(page().isin, order, url),
      unblock,
    );
    if (hasSignedOut()) return;
    if (result.status === 'signed' && isMounted()) {
      if (navigation.isFocused()) openPayment(result.order);
      else goTo({ name: 'signed', order: result.order });
      return;
    }
    stop();
    if (result.status === 'refused') return showFailure(result.message);
    if (!isMounted()) return showResultToast('error', notPlaced('paid'));
    showAlert('', 'We could not check your signature.', [
      { text: 'Cancel', style: 'cancel', onPress: () => showAlert('', notPlaced('paid')) },
      { text: 'Try again', onPress: () => void checkSignature(order, url) },
    ]);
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
    stop();
  }

  function openPayment({ orderId, units, quote, amount = 0 }: Order) {
    const { isin, asset = {}, userKycData } = page();
    const revenue = quote?.benefits?.total?.withBenefitAmount;
    goTo({ name: 'payment', orderId });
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

  function onFocus() {
    const step = currentStep();
    if (step.name === 'signed') openPayment(step.order);
    if (step.name === 'payment') void leavePayment(step.orderId);
  }

  /** The payment screens have closed, with or without a payment. */
  async function leavePayment(orderId: string) {
    goTo({ name: 'ready' });
    page().reloadPendingTransactions();
    page().reloadTransactions();
    await waitSignedIn(DELAY.afterPaymentScreens);
    if (hasSignedOut() || currentStep().name !== 'ready') return;
    if (!(await requests.isLeftUnpaid(page().isin, orderId))) return;
    refresh();
    showResultToast('error', notPlaced('paid'));
  }

  return { createDigioOrder, closeSigning, onFocus, onUnmount };
}
