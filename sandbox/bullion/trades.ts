import { randomUUID } from 'node:crypto';
import type { BullionPortfolioEntry, BullionSubscriptionPlan } from '@/api/bullionRecords';
import { roundToPaise } from '../money';
import type { Metal } from './metals';
import type { Quote } from './quote';
import { toTenthOfMilligram } from './rounding';

const MINUTE = 60_000;
/** How long a price holds. */
export const LOCK = MINUTE / 2;
/** How long a payment can be made, and how long a bank takes over one that hangs. */
const PATIENCE = { payer: 15 * MINUTE, bank: MINUTE };

/** A quote with a locked price, and what has become of it. */
export interface Trade extends Quote {
  orderId: string;
  metal: Metal;
  at: number;
  /** The plan of the SIP that placed it. */
  plan?: BullionSubscriptionPlan;
  /** When the user took the price. */
  confirmedAt?: number;
  /** How the payment went, or for a sale the handing over of the metal. */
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
    return now - settled.at < PATIENCE.bank ? 'pending' : 'accepted';
  }
  if (settled) return settled.outcome === 'SUCCESS' ? 'accepted' : 'failed';
  if (confirmedAt === undefined) return 'quoted';
  return now - confirmedAt < PATIENCE.payer ? 'initiated' : 'failed';
}

/** What the gateway calls it. */
export const PAYMENT_STATUS: Record<TradeState, string> = {
  quoted: 'PENDING',
  initiated: 'PENDING',
  pending: 'PENDING',
  accepted: 'SUCCESS',
  failed: 'FAILED',
};

export interface Holding {
  grams: number;
  /** What the grams cost, without tax. */
  invested: number;
}

/** What is left of a metal after all trades, oldest first. A sale takes its share of the cost along. */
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
