import type { BullionQuote } from '@/api/bullionRecords';
import {
  createPriceLock,
  type OrderPage,
  type OrderStep,
  SHEET_CLOSING_MS,
} from '@/components/bullions/orderFlow';
import type { Result } from '@/components/bullions/useResult';
import type { FlowState } from '@/hooks/useFlowState';
import { waitSignedIn } from '@/http/signOutWatch';
import { validateSellQuote } from '@/store/bullions/confirmation';
import { store } from '@/store/store';
import { failedResult, type PayoutAccount, soldResult } from './saleResult';

export type SaleStep = { name: 'input' } | { name: 'select-payment-method' } | OrderStep;

const INPUT: SaleStep = { name: 'input' };
const PAYOUT: SaleStep = { name: 'select-payment-method' };

/** A sale at a locked price. Every action checks the current step, so a second press does nothing. */
export function createSaleFlow(state: FlowState<SaleStep, OrderPage>) {
  const { currentStep, page, goTo } = state;
  const lock = createPriceLock('SELL', PAYOUT, state, INPUT);
  const { log } = lock;

  function choosePayout() {
    if (currentStep().name === 'input') goTo(PAYOUT);
  }

  function back() {
    lock.releasePrice();
    if (currentStep().name === 'select-payment-method') goTo(INPUT);
  }

  async function end(status: 'Done' | 'Failed', quote: BullionQuote, result: Result) {
    log(`Redeem_${status}`, { quote });
    goTo({ name: 'ended' });
    if (!(await waitSignedIn(SHEET_CLOSING_MS))) return;
    lock.end(result);
  }

  async function confirm(quote: BullionQuote, account: PayoutAccount) {
    const { order_id: orderId } = quote;
    if (currentStep().name !== 'review' || !orderId) return;
    const paymentReferenceId = account.refrence_id;
    log('Sell_ConfirmQuote', { quote, paymentReferenceId });
    goTo({ name: 'confirming' });

    const sale = { productName: page().product.productName, account };
    let isSold = false;
    const validation = validateSellQuote({
      orderId,
      paymentReferenceId,
      onPayoutSuccess() {
        isSold = true;
        void end('Done', quote, soldResult(sale));
      },
      onPayoutError: (reason) => void end('Failed', quote, failedResult(reason, isSold, sale)),
    });
    const isAccepted = await store.dispatch(validation);
    // The user can ask for a new price.
    if (!isAccepted && currentStep().name === 'confirming') goTo(PAYOUT);
  }

  return { ...lock, choosePayout, back, confirm };
}
