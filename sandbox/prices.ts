import { DAY } from './calendar';
export interface PriceDay {
  /** Midnight of that day. */
  time: number;
  price: number;
}

interface Course {
  /** Of today. */
  last: number;
  days: number;
  /** Growth of a year, such as 0.12. */
  yearly: number;
  /** How far a price strays from its course within a day, such as 0.01. */
  daily: number;
}

/** A number from -1 to 1 that belongs to this name and day for ever. */
function chance(name: string, day: number): number {
  let hash = day;
  for (const letter of name) hash = Math.imul(hash ^ (letter.codePointAt(0) ?? 0), 2654435761);
  hash = Math.imul(hash ^ (hash >>> 15), 2246822519);
  return ((hash ^ (hash >>> 13)) >>> 0) / 2 ** 31 - 1;
}

/** A price for each day up to today, oldest first: shorter histories are the end of longer ones. */
export function priceHistory(name: string, { last, days, yearly, daily }: Course): PriceDay[] {
  const today = Math.floor(Date.now() / DAY);
  const history: PriceDay[] = [];
  let price = last;
  for (let back = 0; back < days; back += 1) {
    history.push({ time: (today - back) * DAY, price: Math.round(price * 100) / 100 });
    price /= 1 + yearly / 365 + daily * chance(name, today - back);
  }
  return history.reverse();
}
