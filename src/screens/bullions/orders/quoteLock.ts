import type { QuoteInput } from '@/api/BullionsService';
import type { BullionQuote, TradeSide } from '@/api/bullionRecords';
import { watchSignOut } from '@/http/signOutWatch';
import { fetchQuote } from '@/store/bullions/quotes';
import { createEmitter } from '@/utils/createEmitter';

export interface LockedPrice {
  quote?: BullionQuote;
  /** In seconds. */
  timeLeft: number;
  isFetchingQuote: boolean;
}

interface Listeners {
  /** Called with the first price, and with each that takes its place. */
  onPrice(quote: BullionQuote): void;
  /** Called when a price has run out and can't be renewed. */
  onLost(error: unknown): void;
}

interface Lock {
  input: QuoteInput;
  /** Its order is being confirmed: another one must not take its place. */
  isConfirming: boolean;
  hasSignedOut(): boolean;
}

const SECOND_MS = 1000;
const RENEWAL_DELAY_MS = 100;
/** Keeps a slightly late tick from skipping a second. */
const TICK_TOLERANCE_MS = 50;

/**
 * Locks the prices of one page's orders, one at a time. A price that runs out is renewed, for which
 * the partner opens another order.
 */
export function createQuoteLock(side: TradeSide, { onPrice, onLost }: Listeners) {
  const changes = createEmitter<void>();
  let price: LockedPrice = { timeLeft: 0, isFetchingQuote: false };
  let current: Lock | undefined;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function update(change: Partial<LockedPrice>): void {
    price = { ...price, ...change };
    changes.emit();
  }

  /**
   * Ends the lock, even if its price is still being requested: no further order is opened. What is
   * shown stays, for a sheet that is closing.
   */
  function stopTimer(): void {
    current = undefined;
    clearTimeout(timer);
  }

  async function requestPrice(lock: Lock): Promise<BullionQuote | undefined> {
    const isCurrent = () => current === lock && !lock.isConfirming && !lock.hasSignedOut();
    update({ isFetchingQuote: true });
    try {
      const quote = await fetchQuote(side, { ...lock.input, mode: 'EXECUTE' });
      if (!isCurrent()) return undefined;
      update({ quote, isFetchingQuote: false });
      onPrice(quote);
      countDown(lock, quote.buffer_quote_validity_time ?? 0);
      return quote;
    } catch (error) {
      if (!isCurrent()) return undefined;
      stopTimer();
      throw error;
    }
  }

  function countDown(lock: Lock, validityMs: number): void {
    const deadline = Date.now() + validityMs;
    update({ timeLeft: Math.floor(validityMs / SECOND_MS) });

    const renew = () => {
      if (!lock.isConfirming && !lock.hasSignedOut()) requestPrice(lock).catch(onLost);
    };
    timer = setInterval(() => {
      if (lock.hasSignedOut()) return stopTimer();
      const left = Math.floor((deadline - Date.now() + TICK_TOLERANCE_MS) / SECOND_MS);
      update({ timeLeft: Math.max(0, left) });
      if (left > 0) return;
      clearInterval(timer);
      timer = setTimeout(renew, RENEWAL_DELAY_MS);
    }, SECOND_MS);
  }

  return {
    /** Rejects if there is no price. Resolves with nothing if the lock has ended meanwhile. */
    lock(input: QuoteInput): Promise<BullionQuote | undefined> {
      stopTimer();
      current = { input, isConfirming: false, hasSignedOut: watchSignOut() };
      return requestPrice(current);
    },
    /** For an order that is being confirmed. Its price still runs out, but is not renewed. */
    stopRenewing(): void {
      if (current) current.isConfirming = true;
    },
    stopTimer,
    read: () => price,
    onChange: changes.subscribe,
  };
}

export type QuoteLock = ReturnType<typeof createQuoteLock>;
