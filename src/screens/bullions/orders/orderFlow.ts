import type { BullionQuote, PartnerId, TradeSide } from '@/api/bullionRecords';
import type { Result } from '@/components/bullions/orders/result';
import type { FlowState } from '@/hooks/useFlowState';
import { errorMessage, isRefusal } from '@/http/HttpError';
import { waitSignedIn } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { setLivePrice } from '@/store/bullions/bullions';
import { store } from '@/store/store';
import { capitalize } from '@/utils/text';
import type { Quantity } from '../parts/entry';
import { quoteInputOf } from '../parts/useConversion';
import { createQuoteLock } from './quoteLock';

/** The steps that a purchase and a sale have in common. */
export type OrderStep =
  | { name: 'locking' }
  /** The sheet shows the locked price, which is renewed until the user decides. */
  | { name: 'review' }
  | { name: 'confirming' }
  /** The sheet is closing, before the result is shown. */
  | { name: 'closing' }
  /** The result is shown. Its button leaves the page. */
  | { name: 'ended' };

export interface OrderPage {
  product: { productId: PartnerId; productCode: string; productName: string };
  /** Another screen covers this one. */
  isCovered: boolean;
  /** Empties the form, and shows how its order has ended. Resolves with whether that has been read. */
  showResult(result: Result): Promise<boolean>;
}

/** The purchases or the sales. */
interface OrderJournal {
  find(id: string): Order | undefined;
  present(id: string, present: (order: Order) => Promise<unknown> | undefined): () => void;
}

interface Order {
  untold?: Result;
}

/** Lets the sheet close before anything else is shown. */
export const SHEET_CLOSING_MS = 500;

/**
 * Locks the price of what is on the form, which is the step that the user returns to. After a result
 * it is `firstStep`.
 */
export function createOrderFlow<Step extends { name: string }>(
  side: TradeSide,
  form: Step,
  { currentStep, page, isMounted, goTo }: FlowState<Step | OrderStep, OrderPage>,
  firstStep = form,
) {
  const quoteLock = createQuoteLock(side, { onPrice: showPrice, onLost: loseLock });
  let stopPresenting = () => {};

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
    const { productId } = page().product;
    try {
      const quote = await quoteLock.lock({ productId, ...input });
      if (quote && currentStep() === locking) goTo({ name: 'review' });
    } catch (error) {
      if (currentStep() === locking) goTo(form);
      showToast('error', errorMessage(error));
    }
  }

  /** Goes back to the form. Without it, a new order would be opened whenever the price runs out. */
  function releasePrice() {
    const { name } = currentStep();
    if (name !== 'locking' && name !== 'review' && name !== 'ended') return;
    quoteLock.stopTimer();
    goTo(name === 'ended' ? firstStep : form);
  }

  /** The page below the sheet must not show another price. */
  function showPrice({ price_per_gram: price }: BullionQuote) {
    const { productCode } = page().product;
    store.dispatch(setLivePrice({ type: side, productCode, price }));
  }

  /** The price has run out, and could not be renewed. */
  function loseLock(error: unknown) {
    if (currentStep().name !== 'review') return;
    releasePrice();
    const fallback = 'This price has run out. Please ask for a new one.';
    showToast('error', isRefusal(error) ? error.message : fallback);
  }

  /**
   * Confirms the order on the sheet, at its price. The order changes the page only until the user has
   * gone on to something else.
   */
  function startOrder() {
    quoteLock.stopRenewing();
    let step: Step | OrderStep = { name: 'confirming' };
    let uncovering: Promise<unknown> = Promise.resolve();
    goTo(step);
    const isShown = () => isMounted() && currentStep() === step;

    function moveTo(next: Step | OrderStep) {
      if (!isShown()) return;
      quoteLock.stopTimer();
      step = next;
      goTo(next);
    }

    function canShowNews(): boolean {
      const canShow = isShown() && !page().isCovered;
      if (!canShow) moveTo(firstStep);
      return canShow;
    }

    async function showNews(news: Result, isOvertaken: () => boolean): Promise<boolean> {
      if (step.name === 'confirming') {
        moveTo({ name: 'closing' });
        if (!(await waitSignedIn(SHEET_CLOSING_MS)) || isOvertaken()) return true;
      }
      await uncovering;
      if (isOvertaken()) return true;
      if (!canShowNews()) return false;
      moveTo({ name: 'ended' });
      return page().showResult(news);
    }

    return {
      isShown,
      moveTo,
      /** While another app's page covers this one, its news waits. */
      coverUntil(end: Promise<unknown>): void {
        uncovering = end;
      },
      /** Has the page tell the news of the order, as long as the user is there. */
      tellNews(journal: OrderJournal, id: string, onNews?: (news: Result) => void): void {
        stopPresenting();
        stopPresenting = journal.present(id, ({ untold: news }) => {
          if (!news) return undefined;
          onNews?.(news);
          if (!canShowNews()) return undefined;
          return showNews(news, () => journal.find(id)?.untold !== news);
        });
      },
    };
  }

  return { quoteLock, log, lockPrice, releasePrice, startOrder };
}
