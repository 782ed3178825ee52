import type { PartnerId, TradeSide } from '@/api/bullionRecords';
import type { FlowState } from '@/hooks/useFlowState';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { stopTimer } from '@/store/bullions/quoteLock';
import { getQuote, getSellQuote } from '@/store/bullions/quotes';
import { store } from '@/store/store';
import { capitalize } from '@/utils/text';
import type { Quantity } from './entry';
import { quoteInputOf } from './useConversion';
import type { Result } from './useResult';

/** The steps that a purchase and a sale have in common. */
export type OrderStep =
  | { name: 'locking' }
  /** The sheet shows the locked price, which is renewed until the user decides. */
  | { name: 'review' }
  | { name: 'confirming' }
  /** The result is shown. Its button leaves the page. */
  | { name: 'ended' };

export interface OrderPage {
  product: { productId: PartnerId; productCode: string; productName: string };
  /** Another screen covers this one. */
  isCovered: boolean;
  showResult(result: Result): void;
}

/** Lets the sheet close before anything else is shown. */
export const SHEET_CLOSING_MS = 500;

/**
 * Locks the price of what is on the form, which is the step that the user returns to. After a result
 * it is `firstStep`.
 */
export function createPriceLock<Step extends { name: string }>(
  side: TradeSide,
  form: Step,
  { currentStep, page, goTo }: FlowState<Step | OrderStep, OrderPage>,
  firstStep = form,
) {
  function log(event: string, data: object): void {
    const { productId, productCode, productName } = page().product;
    AnalyticsService.logEvent({
      eventName: `${productName}_${event}`,
      eventData: { productId, productCode, ...data },
    });
  }

  async function lockPrice(quantity: Quantity) {
    if (currentStep().name !== form.name) return;
    const input = quoteInputOf(quantity);
    log(`${capitalize(side)}_GetQuote`, input);
    const locking: OrderStep = { name: 'locking' };
    goTo(locking);
    const fetchQuote = side === 'BUY' ? getQuote : getSellQuote;
    const { productId } = page().product;
    const quote = await store.dispatch(fetchQuote({ productId, ...input, mode: 'EXECUTE' }));
    if (currentStep() === locking) goTo(quote?.order_id ? { name: 'review' } : form);
  }

  /** Goes back to the form. Without it, a new order would be opened whenever the price runs out. */
  function releasePrice() {
    const { name } = currentStep();
    if (name !== 'locking' && name !== 'review' && name !== 'ended') return;
    store.dispatch(stopTimer());
    goTo(name === 'ended' ? firstStep : form);
  }

  /** The price has run out, and could not be renewed. */
  function loseLock() {
    if (currentStep().name !== 'review') return;
    releasePrice();
    showToast('error', 'This price has run out. Please ask for a new one.');
  }

  function end(result: Result) {
    // The result of an earlier order may come while the price of the next one is locked.
    store.dispatch(stopTimer());
    page().showResult(result);
    goTo(page().isCovered ? firstStep : { name: 'ended' });
  }

  return { log, lockPrice, releasePrice, loseLock, end };
}
