import { BullionsService } from '@/api/BullionsService';
import type { BullionQuote, PartnerId } from '@/api/bullionRecords';
import {
  createPriceLock,
  type OrderPage,
  type OrderStep,
  SHEET_CLOSING_MS,
} from '@/components/bullions/orderFlow';
import type { FlowState } from '@/hooks/useFlowState';
import { isCancelled } from '@/http/HttpError';
import { waitSignedIn, watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { validateQuote } from '@/store/bullions/confirmation';
import { store } from '@/store/store';
import { logError } from '@/utils/logError';
import { payAtGateway } from './payAtGateway';
import { paymentResult } from './paymentResult';

export type PurchaseStep =
  | { name: 'entry' }
  | OrderStep
  /** Until the result is known. */
  | { name: 'paying' };

/** Resolves with undefined if the status can't be read. Rejects only after a sign-out. */
async function fetchStatus(orderId: PartnerId) {
  try {
    return (await BullionsService.getPaymentStatus({ orderId })).data;
  } catch (error) {
    if (isCancelled(error)) throw error;
    logError('Payment status (Error):', error);
    return undefined;
  }
}

/** A purchase at a locked price. Every action checks the current step, so a second press does nothing. */
export function createPurchaseFlow(state: FlowState<PurchaseStep, OrderPage>) {
  const { currentStep, page, isMounted, goTo } = state;
  const lock = createPriceLock('BUY', { name: 'entry' }, state);
  const { log } = lock;

  async function confirm(quote: BullionQuote) {
    const { order_id: orderId } = quote;
    if (currentStep().name !== 'review' || !orderId) return;
    log('Buy_ConfirmQuote', { quote });
    goTo({ name: 'confirming' });
    await store.dispatch(validateQuote({ orderId }));
    if (!isMounted()) return;

    const { payment_initiation_context: session, error } =
      store.getState().bullions.paymentGatewayDetails;
    goTo({ name: session ? 'paying' : 'entry' });
    if (!(await waitSignedIn(SHEET_CLOSING_MS)) || !isMounted()) return;
    if (!session) {
      if (error) showToast('error', error);
    } else if (page().isCovered) {
      goTo({ name: 'entry' });
      showToast('error', 'Your purchase was interrupted. Nothing has been paid.');
    } else {
      await pay(session, quote, orderId);
    }
  }

  async function pay(
    session: Parameters<typeof payAtGateway>[0],
    quote: BullionQuote,
    orderId: PartnerId,
  ) {
    const hasSignedOut = watchSignOut();
    const outcome = await payAtGateway(session);
    if (hasSignedOut()) return;
    if (outcome === 'notOpened') return goTo({ name: 'entry' });
    const response = await fetchStatus(orderId);
    const { result, event } = paymentResult(response, {
      isPaid: outcome === 'paid',
      grams: quote.quantity,
      productName: page().product.productName,
    });
    if (event) log(`Payment_${event}`, { quote });
    lock.end(result);
  }

  return {
    ...lock,
    confirm: (quote: BullionQuote) =>
      confirm(quote).catch((error) => {
        if (!isCancelled(error)) throw error;
      }),
  };
}
