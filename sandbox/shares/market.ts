/*
 * Serves the list of securities, their price history, price changes, quotes and purchase counts.
 * Each route awaits `currentUser` first, even where it has no use for the person, and the routes
 * with an ISIN in the path then resolve it through `requestedSecurity`. Nothing here changes an
 * order; the counts only read the orders of all people in the sandbox.
 */
import type {
  UnlistedPriceDiff,
  UnlistedPricePoint,
  UnlistedPurchaseCount,
} from '@/api/unlistedRecords';
import { DAY, usDate } from '../calendar';
import { refuse, respond } from '../http';
import { roundToPaise } from '../money';
import { createRouter } from '../router';
import { currentUser } from '../signIn';
import type { Sandbox } from '../state';
import { urlsOf } from '../urls';
import { shareAssets } from './catalogue';
import { isNewInvestor, shareOrdersOf } from './orders';
import { readTradeDate, requestedSecurity } from './params';
import { quote } from './quote';
import { BASKETS, COMPANIES, historyOf, priceOf } from './securities';

/** Purchases per security in the last month: the seeded count plus this sandbox's orders. */
function purchaseCounts({ people }: Sandbox): (UnlistedPurchaseCount & { ISIN: string })[] {
  const monthAgo = Date.now() - 30 * DAY;
  // An unpaid order counts as paid at time 0 and so falls outside the 30 days; ended orders are
  // left out too.
  const recent = people
    .flatMap(shareOrdersOf)
    .filter(({ paidAt = 0, ended }) => paidAt > monthAgo && !ended);
  // A basket order counts for the basket's own ISIN, not for its constituents. With 412 seeded
  // purchases and two recent orders, the count is 414.
  return [...COMPANIES, ...BASKETS].map(({ ISIN, product, purchases }) => ({
    ISIN,
    product,
    lastMonthPurchaseCount: purchases + recent.filter((order) => order.ISIN === ISIN).length,
  }));
}

/** Share listings and prices. */
export const market = createRouter()
  .get('/unlisted/equities/isins/', async (context) => {
    await currentUser(context);
    return respond(context, shareAssets(urlsOf(context)));
  })
  .get('/unlisted/equities/isins/:isin', async (context) => {
    await currentUser(context);
    const { ISIN } = requestedSecurity(context);
    // Picks the record out of the full list, so that the list and the single view show the same
    // data.
    return respond(
      context,
      shareAssets(urlsOf(context)).find((asset) => asset.ISIN === ISIN),
    );
  })
  .get('/unlisted/equities/isins/:isin/prices/all', async (context) => {
    await currentUser(context);
    const points: UnlistedPricePoint[] = historyOf(requestedSecurity(context)).map(
      ({ time, price }) => ({ tradeDate: usDate(time), price }),
    );
    return respond(context, points);
  })
  .get('/unlisted/equities/isins/:isin/prices/difference', async (context) => {
    await currentUser(context);
    const security = requestedSecurity(context);
    const days = Number(context.req.query('days') ?? 1);
    // Written as a negation because `Number('abc')` is NaN, for which `days <= 0` would be false
    // and let it through. A missing parameter means 1 day.
    if (!(days > 0)) return refuse(context, 'Please choose a period.');
    const before = priceOf(security, Date.now() - days * DAY);
    // The percentage is relative to the earlier price: from 200 to 210 is a difference of 10 and
    // 5%.
    const difference = priceOf(security) - before;
    const changes: UnlistedPriceDiff = {
      priceDiff: roundToPaise(difference),
      percDiff: roundToPaise((difference / before) * 100),
    };
    return respond(context, changes);
  })
  .get('/unlisted/equities/isins/:isin/prices', async (context) => {
    const person = await currentUser(context);
    const security = requestedSecurity(context);
    const { tradeDate, units } = context.req.query();
    const time = readTradeDate(tradeDate);
    if (time === undefined) return refuse(context, 'There is no price for this day.');
    // Without `units` the caller gets just the unit price. This must come before the conversion,
    // since `Number(undefined)` is NaN and would be refused below.
    if (units === undefined) return respond(context, { unitPrice: priceOf(security, time) });
    const count = Number(units);
    // An empty parameter converts to 0 and is refused here, as is 2.5. The company's own limits
    // are checked when the order is placed.
    if (!Number.isInteger(count) || count < 1) {
      return refuse(context, 'Please enter a whole number of units.');
    }
    // Takes the user's new investor status into account, as `newOrder` does, so that the quote and
    // the order agree.
    return respond(context, quote(security, count, isNewInvestor(person), time));
  })
  .get('/plg/shares/purchaseCount', async (context) => {
    await currentUser(context);
    const isin = context.req.query('ISIN');
    const counts = purchaseCounts(context.get('sandbox'));
    // A missing or empty ISIN returns all counts, an unknown one an empty list.
    return respond(
      context,
      counts.filter(({ ISIN }) => !isin || ISIN === isin),
    );
  });
