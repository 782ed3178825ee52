import type { BullionPricePoint, TradeSide } from '@/api/bullionRecords';
import { DAY } from '../calendar';
import { roundToPaise } from '../money';
import { priceHistory } from '../prices';

const HOUR = 60 * 60_000;
/** Five years and the leap days in them. */
const DAYS = 5 * 365 + 2;

export interface Metal {
  productId: string;
  code: 'XAU' | 'XAG';
  name: string;
  /** Price trend per gram, before tax: see `priceHistory`. */
  trend: { last: number; yearly: number; daily: number };
}

export const GOLD: Metal = {
  productId: '6847bcfdafeeca736bf1226a',
  code: 'XAU',
  name: 'Gold',
  trend: { last: 13_940, yearly: 0.2, daily: 0.01 },
};

export const SILVER: Metal = {
  productId: '6847bd93afeeca736bf1226b',
  code: 'XAG',
  name: 'Silver',
  trend: { last: 212, yearly: 0.24, daily: 0.02 },
};

export const METALS = [GOLD, SILVER];

/** How far the price is below the buy price, as a fraction. */
const SPREAD: Record<TradeSide, number> = { BUY: 0, SELL: 0.032 };

/**
 * Returns the price per gram as a function of time, for the last five years. It changes from minute
 * to minute.
 */
export function pricesOf({ code, trend }: Metal) {
  const days = priceHistory(code, { ...trend, days: DAYS });
  const start = days[0]?.time ?? 0;
  return (time: number, side: TradeSide = 'BUY'): number => {
    const day = Math.max(0, Math.floor((time - start) / DAY));
    const from = days[day]?.price ?? trend.last;
    const to = days[day + 1]?.price ?? trend.last;
    const interpolated = from + (to - from) * (((time - start) / DAY) % 1);
    const swing = 0.002 * Math.sin(time / (3 * HOUR)) + 0.0004 * Math.sin(time / 60_000);
    return roundToPaise(interpolated * (1 + swing) * (1 - SPREAD[side]));
  };
}

/** Chart points: hourly for the last week, otherwise daily for five years. */
export function chartOf(metal: Metal, timeFrame?: string, now = Date.now()): BullionPricePoint[] {
  const [step, count] = timeFrame === '1W' ? [HOUR, 7 * 24] : [DAY, DAYS];
  const price = pricesOf(metal);
  const last = Math.floor(now / step) * step;
  return Array.from({ length: count }, (_, index) => {
    const time = last - (count - 1 - index) * step;
    return { date_time: new Date(time).toISOString(), buy_pretax: price(time) };
  });
}
