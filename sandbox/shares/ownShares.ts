/*
 * Routes that show a signed-in user's unlisted holdings and order history and cancel what is still
 * unpaid. Each handler reads the orders through `shareOrdersOf`, so due bank transfers and
 * rejections are applied before anything is filtered or summed. The portfolio total replaces paid
 * baskets with their company orders, while the other lists keep the basket beside them.
 */
import { respond } from '../http';
import { createRouter } from '../router';
import { currentUser } from '../signIn';
import { urlsOf } from '../urls';
import { shareAssets } from './catalogue';
import { memberOrders, shareOrdersOf, singleOrders } from './orders';
import { abandon } from './payment';
import { portfolioOf, positionsOf } from './portfolio';
import { isUnpaid, type ShareOrder } from './progress';
import { transactionsOf } from './transactions';

/** Lists a paid basket order together with its per-company orders. */
const allOrders = (orders: readonly ShareOrder[]) =>
  orders.flatMap((order) =>
    order.paidAt === undefined ? [order] : [order, ...memberOrders(order)],
  );

/** The user's holdings and order history. */
export const ownShares = createRouter()
  .get('/unlisted/equities/portfolio/', async (context) => {
    const person = await currentUser(context);
    // `singleOrders` rather than `allOrders`: with both the basket and its company orders in the
    // list, the same money would be counted twice.
    const positions = positionsOf(singleOrders(shareOrdersOf(person)));
    return respond(context, portfolioOf(positions, shareAssets(urlsOf(context))));
  })
  .get('/unlisted/equities/portfolio/transactions', async (context) => {
    const orders = shareOrdersOf(await currentUser(context));
    const isPending = context.req.query('pendingTxns') === 'true';
    return respond(
      context,
      transactionsOf(isPending ? orders.filter(isUnpaid) : allOrders(orders)),
    );
  })
  .post('/unlisted/equities/portfolio/transactions/cancelAll', async (context) => {
    // `abandon` skips orders that are paid or have ended, so repeating the request changes nothing
    // more.
    for (const order of shareOrdersOf(await currentUser(context))) abandon(order, 'cancelled');
    return respond(context);
  })
  .get('/unlisted/equities/portfolio/:isin', async (context) => {
    const orders = allOrders(shareOrdersOf(await currentUser(context)));
    // A basket's ISIN finds the basket order itself; a company's ISIN finds direct orders and the
    // shares bought through baskets.
    const own = orders.filter(({ ISIN }) => ISIN === context.req.param('isin'));
    return respond(context, portfolioOf(positionsOf(own), shareAssets(urlsOf(context))));
  })
  .get('/unlisted/equities/portfolio/:isin/transactions', async (context) => {
    const orders = allOrders(shareOrdersOf(await currentUser(context)));
    return respond(
      context,
      transactionsOf(orders.filter(({ ISIN }) => ISIN === context.req.param('isin'))),
    );
  });
