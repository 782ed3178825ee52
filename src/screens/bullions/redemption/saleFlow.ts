import type { BullionQuote } from '@/api/bullionRecords';
import type { PayoutAccount } from '@/components/bullions/orders/saleResult';
import { sales } from '@/components/bullions/orders/sales';
import type { Result } from '@/components/bullions/orders/tellResult';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage, isCancelled } from '@/http/HttpError';
import { waitSignedIn } from '@/http/signOutWatch';
import { showResultToast, showToast } from '@/platform/toast';
import { validateSellQuote } from '@/store/bullions/confirmation';
import {
  createOrderFlow,
  type OrderPage,
  type OrderStep,
  SHEET_CLOSING_MS,
} from '../orders/orderFlow';

export type SaleStep =
  | { name: 'input' }
  | { name: 'select-payment-method' }
  | OrderStep
  /** The sheet is closing, before the result is shown. */
  | { name: 'sold' };

const INPUT: SaleStep = { name: 'input' };
const PAYOUT: SaleStep = { name: 'select-payment-method' };
const INTERRUPTED = 'Your sale was interrupted. Nothing has been sold.';
const EVENTS: Record<string, string> = { success: 'Done', failed: 'Failed' };

/** A sale at a locked price. Every action checks the current step, so a second press does nothing. */
export function createSaleFlow(state: FlowState<SaleStep, OrderPage>) {
  const { currentStep, page, goTo } = state;
  const orders = createOrderFlow('SELL', PAYOUT, state, INPUT);
  const { log } = orders;

  function choosePayout() {
    if (currentStep().name === 'input') goTo(PAYOUT);
  }

  function back() {
    orders.releasePrice();
    if (currentStep().name === 'select-payment-method') goTo(INPUT);
  }

  async function confirm(quote: BullionQuote, account: PayoutAccount) {
    const { order_id: orderId } = quote;
    if (currentStep().name !== 'review' || !orderId) return;
    log('Sell_ConfirmQuote', { quote, paymentReferenceId: account.refrence_id });
    const order = orders.startOrder();
    try {
      await validateSellQuote({ orderId });
    } catch (error) {
      if (isCancelled(error)) return;
      if (!order.isShown()) return showResultToast('error', INTERRUPTED);
      order.moveTo(PAYOUT); // the user can ask for a new price
      return showToast('error', errorMessage(error));
    }

    async function showResult(result: Result) {
      const event = EVENTS[result.status];
      if (event) log(`Redeem_${event}`, { quote });
      order.moveTo({ name: 'sold' });
      if (await waitSignedIn(SHEET_CLOSING_MS)) await order.showResult(result);
    }
    const { productCode, productName } = page().product;
    await sales.execute({ orderId, productCode, productName, account }, showResult);
  }

  return { ...orders, choosePayout, back, confirm };
}
