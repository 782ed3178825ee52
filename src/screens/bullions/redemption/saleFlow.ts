import type { BullionQuote } from '@/api/bullionRecords';
import { nameOf } from '@/components/bullions/orders/result';
import type { Sale } from '@/components/bullions/orders/sale';
import type { PayoutAccount } from '@/components/bullions/orders/saleResults';
import { executeSale, sales } from '@/components/bullions/orders/sales';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage, isCancelled } from '@/http/HttpError';
import { showResultToast, showToast } from '@/platform/toast';
import { validateSellQuote } from '@/store/bullions/confirmation';
import { weightChange } from '@/store/bullions/orderedWeight';
import { store } from '@/store/store';
import { createOrderFlow, type OrderPage, type OrderStep } from '../orders/orderFlow';

export type SaleStep = { name: 'input' } | { name: 'select-payment-method' } | OrderStep;

const INPUT: SaleStep = { name: 'input' };
const PAYOUT: SaleStep = { name: 'select-payment-method' };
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
    const { order_id: orderId, quantity: grams = 0, total_amount: amount } = quote;
    if (currentStep().name !== 'review' || !orderId) return;
    log('Sell_ConfirmQuote', { quote, paymentReferenceId: account.refrence_id });
    const order = orders.startOrder();
    const { productCode, productName } = page().product;
    const sale: Sale = {
      stage: 'executing',
      orderId,
      productCode,
      productName,
      amount,
      weights: weightChange(store.getState().bullions, productCode, -grams),
      account,
    };
    try {
      await validateSellQuote({ orderId });
    } catch (error) {
      if (isCancelled(error)) return;
      if (!order.isShown()) {
        const text = `Your sale of ${nameOf(sale)} was interrupted. Nothing has been sold.`;
        return void showResultToast('error', text);
      }
      order.moveTo(PAYOUT); // the user can ask for a new price
      return showToast('error', errorMessage(error));
    }
    const record = await sales.begin(sale);
    if (!record) return order.moveTo(PAYOUT);
    order.tellNews(sales, record.id, ({ popup }) => {
      const event = EVENTS[popup.status];
      if (event) log(`Redeem_${event}`, { quote });
    });
    await executeSale(record);
  }

  return { ...orders, choosePayout, back, confirm };
}
