import { BullionsService } from '@/api/BullionsService';
import type { BullionQuote, PartnerId } from '@/api/bullionRecords';
import { paymentResult } from '@/components/bullions/orders/paymentResult';
import { purchases } from '@/components/bullions/orders/purchases';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage, isCancelled } from '@/http/HttpError';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showResultToast, showToast } from '@/platform/toast';
import { type PaymentSession, validateQuote } from '@/store/bullions/confirmation';
import { giveUpWhenSlow } from '@/store/bullions/giveUpWhenSlow';
import { logError } from '@/utils/logError';
import { withMaxBlock } from '@/utils/maxBlock';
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
const INTERRUPTED = 'Your purchase was interrupted. Nothing has been paid.';

/** Resolves with undefined if the status can't be read. Rejects only after a sign-out. */
async function fetchStatus(orderId: PartnerId) {
  try {
    return (await giveUpWhenSlow(BullionsService.getPaymentStatus({ orderId }))).data;
  } catch (error) {
    if (isCancelled(error)) throw error;
    logError('Payment status (Error):', error);
    return undefined;
  }
}

/** A purchase at a locked price. Every action checks the current step, so a second press does nothing. */
export function createPurchaseFlow(state: FlowState<PurchaseStep, OrderPage>) {
  const { currentStep, page } = state;
  const orders = createOrderFlow('BUY', ENTRY, state);
  const { log } = orders;

  async function confirm(quote: BullionQuote) {
    const { order_id: orderId } = quote;
    if (currentStep().name !== 'review' || !orderId) return;
    log('Buy_ConfirmQuote', { quote });
    const order = orders.startOrder();

    let session: PaymentSession;
    try {
      session = await validateQuote({ orderId });
    } catch (error) {
      if (isCancelled(error)) return;
      if (!order.isShown()) return showResultToast('error', INTERRUPTED);
      order.moveTo(ENTRY);
      if (await waitSignedIn(SHEET_CLOSING_MS)) showToast('error', errorMessage(error));
      return;
    }
    order.moveTo({ name: 'paying' });
    if (!(await waitSignedIn(SHEET_CLOSING_MS))) return;
    if (order.isShown() && !page().isCovered) {
      await pay(session, quote, orderId, order);
    } else {
      order.moveTo(ENTRY);
      showResultToast('error', INTERRUPTED);
    }
  }

  async function pay(
    session: PaymentSession,
    quote: BullionQuote,
    orderId: PartnerId,
    order: ReturnType<typeof orders.startOrder>,
  ) {
    const hasSignedOut = watchSignOut();
    const { productCode, productName } = page().product;
    const grams = quote.quantity;
    const purchase = await purchases.add({ orderId, productCode, productName, grams });
    const showUnsettled = () => {
      if (hasSignedOut()) return;
      void purchases.follow(purchase, order.showResult);
      order.moveTo(ENTRY); // where a notice stands in for the button
    };
    // The gateway may never answer. If the user is still paying, the checkout covers all this.
    const checkout = await withMaxBlock(payAtGateway(session), showUnsettled);
    if (hasSignedOut()) return;
    if (checkout === 'notOpened') {
      await purchases.remove(purchase.id);
      return order.moveTo(ENTRY);
    }
    order.moveTo({ name: 'checking' });
    const response = await fetchStatus(orderId);
    if (purchases.isConfirmed(purchase)) return order.moveTo(ENTRY);
    const { result, event } = paymentResult(response, { checkout, grams, productName });
    if (event) log(`Payment_${event}`, { quote });
    const mayBePaid = result.status === 'pending' && (checkout !== 'notPaid' || !response);
    if (!mayBePaid) await purchases.remove(purchase.id);
    void order.showResult(result);
    if (mayBePaid) void purchases.follow(purchase, order.showResult);
  }

  return {
    ...orders,
    confirm: (quote: BullionQuote) =>
      confirm(quote).catch((error) => {
        if (!isCancelled(error)) throw error;
      }),
  };
}
