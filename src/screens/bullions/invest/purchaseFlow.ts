import type { BullionQuote } from '@/api/bullionRecords';
import type { Purchase } from '@/components/bullions/orders/purchase';
import { purchases } from '@/components/bullions/orders/purchases';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage, isCancelled } from '@/http/HttpError';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { type PaymentSession, validateQuote } from '@/store/bullions/confirmation';
import { takesTooLong } from '@/utils/takesTooLong';
import {
  createOrderFlow,
  type OrderPage,
  type OrderStep,
  SHEET_CLOSING_MS,
} from '../orders/orderFlow';
import { payAtGateway } from './payAtGateway';

export type PurchaseStep =
  | { name: 'entry' }
  | OrderStep
  /** At the gateway. */
  | { name: 'paying' }
  /** The checkout has closed, and the partner is asked for its result. */
  | { name: 'checking' };

const ENTRY: PurchaseStep = { name: 'entry' };

/** By the partner's status of the payment. */
const EVENTS = new Map([
  ['SUCCESS', 'Done'],
  ['PENDING', 'Pending'],
  ['FAILED', 'Failed'],
]);

/** A purchase at a locked price. Every action checks the current step, so a second press does nothing. */
export function createPurchaseFlow(state: FlowState<PurchaseStep, OrderPage>) {
  const { currentStep, page } = state;
  const orders = createOrderFlow('BUY', ENTRY, state);
  const { log } = orders;

  async function confirm(quote: BullionQuote) {
    const { order_id: orderId, quantity: grams, total_amount: amount } = quote;
    if (currentStep().name !== 'review' || !orderId) return;
    log('Buy_ConfirmQuote', { quote });
    const order = orders.startOrder();
    const { productCode, productName } = page().product;
    const purchase: Purchase = {
      ...{ stage: 'confirming', orderId, productCode, productName, grams, amount },
    };
    const record = await purchases.begin(purchase);
    if (!record) return order.moveTo(ENTRY);
    const { id } = record;
    order.tellNews(purchases, id);

    let session: PaymentSession;
    try {
      session = await validateQuote({ orderId });
    } catch (error) {
      if (isCancelled(error)) return;
      if (!order.isShown()) return void purchases.receive(id, { type: 'interrupt' });
      void purchases.receive(id, { type: 'abandon' });
      order.moveTo(ENTRY);
      if (await waitSignedIn(SHEET_CLOSING_MS)) showToast('error', errorMessage(error));
      return;
    }
    order.moveTo({ name: 'paying' });
    if (!(await waitSignedIn(SHEET_CLOSING_MS))) return;
    if (!order.isShown() || page().isCovered) {
      return void purchases.receive(id, { type: 'interrupt' });
    }
    if (!(await purchases.choose(id, { type: 'pay' }))) {
      void purchases.receive(id, { type: 'abandon' });
      return order.moveTo(ENTRY);
    }
    await pay(id, session, order);
    const { status } = purchases.find(id) ?? {};
    if (status !== undefined) log(`Payment_${EVENTS.get(status) ?? 'Error'}`, { quote });
  }

  async function pay(
    id: string,
    session: PaymentSession,
    order: ReturnType<typeof orders.startOrder>,
  ) {
    const hasSignedOut = watchSignOut();
    const checkout = payAtGateway(session);
    if (await takesTooLong(checkout)) {
      // It may have closed without telling us. If the user is still paying, it covers all this.
      await purchases.receive(id, { type: 'checkoutSlow' });
      order.moveTo(ENTRY); // where a notice stands in for the button
    }
    const outcome = await checkout;
    if (outcome === 'notOpened') {
      await purchases.receive(id, { type: 'checkoutNotOpened' });
      return order.moveTo(ENTRY);
    }
    const record = await purchases.receive(id, { type: 'checkoutClosed', outcome });
    if (hasSignedOut() || record?.stage !== 'checking') return;
    const checking: PurchaseStep = { name: 'checking' };
    order.moveTo(checking);
    await purchases.ask(id);
    await purchases.receive(id, { type: 'checked' }); // if the partner has not answered
    if (currentStep() === checking) order.moveTo(ENTRY);
  }

  return { ...orders, confirm };
}
