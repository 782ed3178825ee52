import {
  fetchArrival,
  ordersOf,
  shareOrders,
} from '@/components/unlistedEquity/orders/shareOrders';
import { waitSignedIn } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { askUser, tellUser } from '@/services/askUser';
import type { Message } from '@/services/journal/createTeller';
import { takesTooLong } from '@/utils/takesTooLong';
import { logAssetEvent } from '../assetEvents';
import * as requests from './orderRequests';
import type { Navigation, PurchaseState } from './purchaseState';
import type { Draft, Order } from './purchaseStep';

/** In milliseconds. */
const DELAY = {
  beforeSigning: 500,
  afterAbandonedSigning: 200,
  /** By then the sheet that follows a payment is open. */
  afterPaymentScreens: 1000,
};

/**
 * The part of a purchase from the signature prompt to the payment screens, and back from them. What
 * becomes of the order is written into its record, which also tells the user.
 */
export function createSigningActions(state: PurchaseState, navigation: Navigation) {
  const { currentStep, page, isMounted, goTo, pause, refresh, stop, unblock, hasSignedOut } = state;

  const isOnScreen = () => isMounted() && !hasSignedOut() && navigation.isFocused();

  /** Tells the news of the order on the screen. */
  const present = (_: unknown, { onPage }: Message) =>
    onPage && isOnScreen() ? tellUser(...onPage) : undefined;
  let stopPresenting = () => {};

  /** Nobody is there any more to go on with it. A sign-out ends what is going on, like the end of the app. */
  async function leave(id: string) {
    const record = shareOrders.find(id);
    // It may have been paid on another phone.
    const isUnpaid = record?.stage === 'payable' && record.facts.length === 0;
    if (isUnpaid && (await fetchArrival(record))) return;
    void shareOrders.receive(id, { type: hasSignedOut() ? 'signOut' : 'leave' });
  }

  /** Takes up the order of an earlier try, or begins another. */
  async function begin({ id = '', units }: Draft & { id?: string }) {
    const earlier = shareOrders.find(id);
    if (earlier) return earlier;
    const { isin, asset, pendingTransactions } = page();
    const record = await shareOrders.begin({
      stage: 'ordering',
      isin,
      units,
      name: asset?.company?.displayName ?? 'these shares',
      earlierOrderIds: pendingTransactions.flatMap(({ orderId }) => orderId ?? []),
      facts: [],
    });
    if (!record) return undefined;
    for (const other of ordersOf(isin)) {
      if (other.id !== record.id) void shareOrders.receive(other.id, { type: 'overtake' });
    }
    stopPresenting();
    stopPresenting = shareOrders.present(record.id, present);
    return record;
  }

  async function createDigioOrder() {
    const step = currentStep();
    if (step.name !== 'signPrompt') return;
    logAssetEvent('US_Transaction_Digiopopup_Proceed', page().asset);
    goTo({ name: 'creating' });
    const record = await begin(step.draft);
    if (!record) return stop();

    const { id } = record;
    const order = { ...step.draft, id };
    const request = requests.placeOrder(record);
    if ((await takesTooLong(request)) && currentStep().name === 'creating') unblock();
    const url = await request;
    if (url) {
      if (await pause(DELAY.beforeSigning)) return goTo({ name: 'signing', order, url });
      return leaveUnsigned(id);
    }
    const isOpen = ['ordering', 'unsigned'].includes(shareOrders.find(id)?.stage ?? '');
    if (isOpen && isMounted() && currentStep().name === 'creating') {
      return goTo({ name: 'signPrompt', draft: order });
    }
    leave(id);
    stop();
  }

  function leaveUnsigned(id: string) {
    if (!hasSignedOut()) void requests.cancelOrder(id);
    leave(id);
  }

  /** A link to another share replaces the page, and with it the signing page or the payment screens. */
  function onUnmount() {
    const step = currentStep();
    if (step.name === 'signing') leaveUnsigned(step.order.id);
    if (step.name === 'signed') leave(step.order.id);
    if (step.name === 'payment') leave(step.id);
  }

  async function closeSigning({ digioCallbackUrl: url }: { digioCallbackUrl?: string }) {
    const step = currentStep();
    if (step.name !== 'signing') return;
    if (url === undefined) return abandonOrder(step.order.id);
    if (url === '') {
      // Only the host knows whether the order is signed. It uses up the benefits of the quote all the same.
      void shareOrders.receive(step.order.id, { type: 'abandon' });
      page().reloadQuote();
      return goTo({ name: 'ready' });
    }
    const { units, quote } = page();
    const isSameQuote = units === step.order.units;
    const order = { ...step.order, quote: step.order.quote ?? (isSameQuote ? quote : undefined) };
    void shareOrders.receive(order.id, { type: 'sign' });
    return checkSignature(order, url);
  }

  async function checkSignature(order: Order, url: string) {
    goTo({ name: 'checkingSignature' });
    const request = requests.processDigioCallback(order, url);
    if (await takesTooLong(request)) unblock();
    const signed = await request;
    const stage = shareOrders.find(order.id)?.stage;
    if (stage === 'payable' && isMounted()) {
      if (isOnScreen()) return openPayment(signed);
      return goTo({ name: 'signed', order: signed });
    }
    stop();
    const triesAgain = stage === 'signed' && isOnScreen() && (await askToCheckAgain());
    if (triesAgain && isMounted()) return checkSignature(order, url);
    leave(order.id);
  }

  const askToCheckAgain = () =>
    askUser('', 'We could not check your signature.', { yes: 'Try again', no: 'Cancel' });

  async function abandonOrder(id: string) {
    logAssetEvent('US_Transaction_Digiopopup_Close', page().asset);
    goTo({ name: 'requesting' });
    // A refresh that overtook a slow cancellation would show the order as pending.
    const [failure] = await Promise.all([
      requests.cancelOrder(id),
      waitSignedIn(DELAY.afterAbandonedSigning),
    ]);
    void shareOrders.receive(id, { type: 'abandon' });
    stop();
    if (failure && isOnScreen()) showAlert('', failure);
  }

  function openPayment({ id, units, quote, amount = 0 }: Order) {
    const { isin, asset = {}, userKycData } = page();
    const revenue = quote?.benefits?.total?.withBenefitAmount;
    stopPresenting(); // the payment screens do it, and then toasts
    goTo({ name: 'payment', id });
    navigation.navigate('PaymentModeScreen', {
      units,
      assetDetails: asset,
      userKycData,
      orderId: shareOrders.find(id)?.orderId,
      isin,
      amount: quote?.amount ?? amount,
      setShowPaymentSuccess: (show) =>
        goTo(show ? { name: 'postPayment', revenue } : { name: 'ready' }),
      refresh: () => void refresh(),
    });
  }

  function onFocus() {
    const step = currentStep();
    if (step.name === 'signed') openPayment(step.order);
    if (step.name === 'payment') void leavePayment(step.id);
  }

  /** The payment screens have closed, with or without a payment. */
  async function leavePayment(id: string) {
    goTo({ name: 'ready' });
    leave(id);
    page().reloadQuote();
    // The sheet that follows a payment reloads the rest when it is closed.
    if ((await waitSignedIn(DELAY.afterPaymentScreens)) && currentStep().name === 'ready') {
      void refresh();
    }
  }

  /** The payment screens lead back to the page by themselves. */
  function onOrderSettled() {
    if (currentStep().name !== 'payment') void refresh();
  }

  return { createDigioOrder, closeSigning, onFocus, onUnmount, onOrderSettled };
}
