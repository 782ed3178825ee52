import { DAY } from '../calendar';
import { roundToPaise } from '../money';
import { type PriceDay, priceHistory } from '../prices';
import { type Basket, growthBasket, healthBasket } from './baskets';
import { bhoomera } from './companies/bhoomera';
import type { Company } from './companies/company';
import { dravika } from './companies/dravika';
import { ilavya } from './companies/ilavya';
import { kelvara } from './companies/kelvara';
import { maitrika } from './companies/maitrika';
import { ondira } from './companies/ondira';
import { orvika } from './companies/orvika';
import { ruvanta } from './companies/ruvanta';
import { tarvika } from './companies/tarvika';
import { vaidyora } from './companies/vaidyora';

export const COMPANIES: readonly Company[] = [
  ...[kelvara, ondira, bhoomera, tarvika, ruvanta, orvika],
  ...[vaidyora, ilavya, maitrika, dravika],
];

export const BASKETS: readonly Basket[] = [growthBasket, healthBasket];

export type Security = Company | Basket;

export const findSecurity = (ISIN: string): Security | undefined =>
  [...COMPANIES, ...BASKETS].find((security) => security.ISIN === ISIN);

export const isBasket = (security: Security): security is Basket => 'members' in security;

/** Three years and a day, so that there is a price from three years ago. */
const DAYS = 3 * 365 + 1;

/** The price of one unit on each day, oldest first. */
export function historyOf(security: Security): PriceDay[] {
  if (!isBasket(security)) {
    const { product, price, yearly, daily } = security;
    return priceHistory(product, { last: price, days: DAYS, yearly, daily });
  }
  const members = security.members.map(({ company, units }) => ({
    units,
    history: historyOf(company),
  }));
  return (members[0]?.history ?? []).map(({ time }, day) => ({
    time,
    price: roundToPaise(
      members.reduce((sum, { units, history }) => sum + units * (history[day]?.price ?? 0), 0),
    ),
  }));
}

/**
 * The unit price on the day of `time`, or the earliest known price if that is before the history.
 */
export function priceOf(security: Security, time = Date.now()): number {
  const history = historyOf(security);
  const daysAgo = Math.floor(Date.now() / DAY) - Math.floor(time / DAY);
  return (history.at(-1 - Math.max(0, daysAgo)) ?? history[0])?.price ?? 0;
}
