import { randomUUID } from 'node:crypto';
import type { BullionPortfolioEntry, BullionSubscriptionPlan } from '@/api/bullionRecords';
import { roundToPaise } from '../money';
import type { Metal } from './metals';
import type { Quote } from './quote';
import { toTenthOfMilligram } from './rounding';

const MINUTE = 60_000;
/** How long a quoted price stays valid. */
export const PRICE_LOCK_MS = MINUTE / 2;
/** An unpaid order fails after `payer`; a pending payment succeeds after `bank`. */
const TIMEOUTS_MS = { payer: 15 * MINUTE, bank: MINUTE };

/** A quote with a locked price, and the state of its order. */
export interface Trade extends Quote {
  orderId: string;
  metal: Metal;
  at: number;
  /** The plan of the SIP that placed it. */
  plan?: BullionSubscriptionPlan;
  /** When the user confirmed the quote. */
  confirmedAt?: number;
  /** Outcome of the payment or, for a sale, of the metal transfer. */
  settled?: { outcome: 'SUCCESS' | 'PENDING' | 'FAILED'; at: number };
  /** The UPI id that a sale was paid out to. */
  paidTo?: string;
}

export const newTrade = (metal: Metal, quote: Quote, at = Date.now()): Trade => ({
  ...quote,
  orderId: `BLN${randomUUID().replaceAll('-', '').slice(0, 12).toUpperCase()}`,
  metal,
  at,
});

export type TradeState = 'quoted' | 'initiated' | 'pending' | 'accepted' | 'failed';

export function stateOf(
  { confirmedAt, settled }: Pick<Trade, 'confirmedAt' | 'settled'>,
  now = Date.now(),
): TradeState {
  if (settled?.outcome === 'PENDING') {
    return now - settled.at < TIMEOUTS_MS.bank ? 'pending' : 'accepted';
  }
  if (settled) return settled.outcome === 'SUCCESS' ? 'accepted' : 'failed';
  if (confirmedAt === undefined) return 'quoted';
  return now - confirmedAt < TIMEOUTS_MS.payer ? 'initiated' : 'failed';
}

/** The gateway's payment status for each state. */
export const PAYMENT_STATUS: Record<TradeState, string> = {
  quoted: 'PENDING',
  initiated: 'PENDING',
  pending: 'PENDING',
  accepted: 'SUCCESS',
  failed: 'FAILED',
};

export interface Holding {
  grams: number;
  /** Cost basis, excluding tax. */
  invested: number;
}

/**
 * The holding after all trades, which must be oldest first. A sale reduces the cost basis
 * proportionally.
 */
export function holdingOf(trades: readonly Trade[], metal: Metal): Holding {
  let [grams, invested] = [0, 0];
  for (const trade of trades) {
    if (trade.metal !== metal || stateOf(trade) !== 'accepted') continue;
    if (trade.side === 'BUY') invested += trade.value;
    else invested -= (invested * trade.grams) / grams;
    grams = toTenthOfMilligram(grams + (trade.side === 'BUY' ? trade.grams : -trade.grams));
  }
  return { grams, invested: roundToPaise(invested) };
}

export function portfolioEntry({ grams, invested }: Holding, worth: number): BullionPortfolioEntry {
  const returns = roundToPaise(worth - invested);
  return {
    total_quantity: grams,
    current_amount: worth,
    invested_amount: invested,
    return_percentage: invested ? roundToPaise((returns / invested) * 100) : 0,
    returns,
  };
}
