import { DAY } from './calendar';
export interface PriceDay {
  /** Midnight of that day. */
  time: number;
  price: number;
}

interface Trend {
  /** Today's price. */
  last: number;
  days: number;
  /** Annual growth, e.g. 0.12. */
  yearly: number;
  /** Daily volatility, e.g. 0.01. */
  daily: number;
}

/** A pseudo-random number from -1 to 1, deterministic for a name and day. */
function noise(name: string, day: number): number {
  let hash = day;
  for (const letter of name) hash = Math.imul(hash ^ (letter.codePointAt(0) ?? 0), 2654435761);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822519);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 31 - 1;
}

/** Daily prices up to today, oldest first. A shorter history is the tail of a longer one. */
export function priceHistory(name: string, { last, days, yearly, daily }: Trend): PriceDay[] {
  const today = Math.floor(Date.now() / DAY);
  const history: PriceDay[] = [];
  let price = last;
  for (let daysAgo = 0; daysAgo < days; daysAgo += 1) {
    history.push({ time: (today - daysAgo) * DAY, price: Math.round(price * 100) / 100 });
    price /= 1 + yearly / 365 + daily * noise(name, today - daysAgo);
  }
  return history.reverse();
}
