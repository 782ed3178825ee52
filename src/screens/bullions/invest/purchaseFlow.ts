/*
 * Leads a purchase from the form through the locked price and the checkout to its result, on top
 * of the steps shared with sales. `lockPrice` first clears up an earlier open payment, `confirm`
 * records the purchase and has its quote validated, and `pay` opens the checkout and finds out how
 * it ended. What happens is reported to the `purchases` journal, and the result comes back from
 * there through `tellNews`, not as a return value. The user may leave or sign out during a wait,
 * so the steps after it check that again.
 */
import type { BullionQuote } from '@/api/bullionRecords';
import type { CheckoutEnd, Purchase } from '@/components/bullions/orders/purchase';
import { purchases, purchasesOf } from '@/components/bullions/orders/purchases';
import { nameOf } from '@/components/bullions/orders/result';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage, isCancelled } from '@/http/HttpError';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { platformName } from '@/platform/platformName';
import { showToast } from '@/platform/toast';
import { askBeforeAnother, hasOpenPayment, ordersIn } from '@/services/payments/beforeAnother';
import { outcomeOf } from '@/services/payments/outcome';
import { type PaymentSession, validateQuote } from '@/store/bullions/confirmation';
import { weightChange } from '@/store/bullions/orderedWeight';
import { store } from '@/store/store';
import { takesTooLong } from '@/utils/takesTooLong';
import {
  createOrderFlow,
  type OrderPage,
  type OrderStep,
  SHEET_CLOSING_MS,
} from '../orders/orderFlow';
import type { Quantity } from '../parts/entry';
import { payAtGateway } from './payAtGateway';

export type PurchaseStep =
  | { name: 'entry' }
  | OrderStep
  /** At the gateway. */
  | { name: 'paying' }
  /** The partner is asked how a checkout has ended: that of this purchase, or of the last one. */
  | { name: 'checking' };

const ENTRY: PurchaseStep = { name: 'entry' };

/** Longer than most payments take, or the notice would flash up at their end. */
const MAX_WAIT_MS = 3 * 60_000;

/** iOS would drop a popup that opens while the gateway's page slides out. */
const CHECKOUT_CLOSING_MS = platformName === 'ios' ? 1000 : 0;

/** For analytics, by the partner's status of the payment. */
function outcomeName(status: string): string {
  // The paid check comes first, so `Done` covers whatever `outcomeOf` counts as paid. A status
  // that fits none of the three becomes `Error`.
  if (outcomeOf(status) === 'paid') return 'Done';
  if (status === 'PENDING') return 'Pending';
  return status === 'FAILED' ? 'Failed' : 'Error';
}

/** A purchase at a locked price. Every action checks the current step, so a second press does nothing. */
export function createPurchaseFlow(state: FlowState<PurchaseStep, OrderPage>) {
  const { currentStep, page, isMounted, goTo } = state;
  const orders = createOrderFlow('BUY', ENTRY, state);
  const { log } = orders;

  // Functions and not values, because the records and the product on the page can change during an
  // await.
  const earlier = () => purchasesOf(page().product.productCode);
  const earlierOrders = () => ordersIn(earlier());

  async function lockPrice(quantity: Quantity) {
    if (currentStep().name !== 'entry') return;
    if (hasOpenPayment(earlierOrders())) {
      // A new object for each run. Steps are compared by identity, so a `checking` step set by
      // something else is not mistaken for this one.
      const checking: PurchaseStep = { name: 'checking' };
      goTo(checking);
      const isFree = await askBeforeAnother(purchases, earlierOrders);
      if (!isMounted() || currentStep() !== checking) return;
      // Must come before `orders.lockPrice`, which does nothing unless the current step is that of
      // the form.
      goTo(ENTRY);
      if (!isFree || page().isCovered) return;
    }
    return orders.lockPrice(quantity);
  }

  async function confirm(quote: BullionQuote) {
    const { order_id: orderId, quantity: grams = 0, total_amount: amount } = quote;
    if (currentStep().name !== 'review' || !orderId) return;
    log('Buy_ConfirmQuote', { quote });
    // Stops the renewal of the price and leaves `review`, so a second press on the sheet ends at
    // the check above.
    const order = orders.startOrder();
    const { productCode, productName } = page().product;
    const purchase: Purchase = {
      stage: 'confirming',
      orderId,
      productCode,
      productName,
      name: nameOf({ productName, amount }),
      grams,
      weights: weightChange(store.getState().bullions, productCode, grams),
      facts: [],
    };
    // The purchase is recorded before anything can be paid. Without a record the user goes back to
    // the form and no checkout opens.
    const record = await purchases.begin(purchase);
    if (!record) return order.moveTo(ENTRY);
    for (const other of earlier()) await purchases.forgetFailure(other.id);
    const { id } = record;
    // Set up before the first request, so that a result is presented whenever the journal gets
    // one, even long after `confirm` has returned.
    order.tellNews(purchases, id);

    let session: PaymentSession;
    try {
      session = await validateQuote({ orderId });
    } catch (error) {
      if (isCancelled(error)) return;
      // No checkout has been opened yet. If the user has gone on to something else, the record is
      // only interrupted and no error is shown. Otherwise the purchase is abandoned, and the toast
      // waits until the sheet has closed.
      if (!order.isShown()) return void purchases.receive(id, { type: 'interrupt' });
      void purchases.receive(id, { type: 'abandon' });
      order.moveTo(ENTRY);
      if (await waitSignedIn(SHEET_CLOSING_MS)) showToast('error', errorMessage(error));
      return;
    }
    order.moveTo({ name: 'paying' });
    if (!(await waitSignedIn(SHEET_CLOSING_MS))) return;
    // Checked again, because the user may have left while the sheet was closing, and a checkout
    // must not open over another page.
    if (!order.isShown() || page().isCovered) {
      return void purchases.receive(id, { type: 'interrupt' });
    }
    // Recorded before the gateway opens; if the journal doesn't accept it, no checkout follows.
    // `UncertainPurchase` later reads the amount from this event.
    if (!(await purchases.choose(id, { type: 'opened', amount }))) {
      void purchases.receive(id, { type: 'abandon' });
      return order.moveTo(ENTRY);
    }
    await pay(id, session, order);
    const { status } = purchases.find(id) ?? {};
    if (status !== undefined) log(`Payment_${outcomeName(status)}`, { quote });
  }

  async function pay(
    id: string,
    session: PaymentSession,
    order: ReturnType<typeof orders.startOrder>,
  ) {
    // Starts before the checkout, so that a sign-out at any time during it is still known when an
    // answer comes late.
    const hasSignedOut = watchSignOut();
    const checking: PurchaseStep = { name: 'checking' };
    const waitUncovered = () => waitSignedIn(CHECKOUT_CLOSING_MS);

    // Runs for the end that `pay` waits for, and again for whatever the gateway says afterwards,
    // so it has to cope with being called more than once.
    async function checkPayment(how: CheckoutEnd) {
      order.coverUntil(waitUncovered());
      const known = purchases.find(id);
      const record = await purchases.receive(id, { type: 'closed', how });
      // Getting the same record back means that this answer changed nothing, so the partner isn't
      // asked again.
      if (hasSignedOut() || record === known) return;
      order.moveTo(checking);
      await purchases.ask(id);
      await purchases.receive(id, { type: 'checked' }); // if the partner has not answered
      // With an `untold` result the step is left to `showNews`, which moves on to the result.
      // Going to the form here would take the page away from it.
      if (!purchases.find(id)?.untold && currentStep() === checking) order.moveTo(ENTRY);
    }

    const closing = payAtGateway(session, checkPayment);
    // News that arrives during the checkout waits for its end and for the time its page needs to
    // slide out.
    order.coverUntil(closing.then(waitUncovered));
    // The wait has two stages. The first marks the payment as slow; after another 180,000 ms the
    // user gets the form back, though the checkout is still being followed.
    if (await takesTooLong(closing)) {
      await purchases.receive(id, { type: 'slow' });
      // It may have closed without telling us. A notice says so then.
      if (await takesTooLong(closing, MAX_WAIT_MS)) order.moveTo(ENTRY);
    }
    // Still awaited after the form has been given back, so a late end is checked too. Undefined
    // means that the checkout never opened.
    const how = await closing;
    if (how) return checkPayment(how);
    await purchases.receive(id, { type: 'checkoutNotOpened' });
    order.moveTo(ENTRY);
  }

  // `lockPrice` must follow the spread, as it replaces the shared one that doesn't look at earlier
  // payments.
  return { ...orders, lockPrice, confirm };
}
