/*
 * Takes a quoted trade through confirmation and, for a sale, execution, and reports it as history
 * or an invoice. Orders are the trade objects in the customer's account, changed in place:
 * confirming sets `confirmedAt`, and executing sets `settled`. The reported state is derived from
 * the trade by `stateOf` whenever it is needed. Purchases are settled by the payment routes
 * instead.
 */
import type { BullionOrder } from '@/api/bullionRecords';
import { fail, refuse, respond } from '../http';
import { createRouter, type SandboxContext } from '../router';
import { accountOf } from './account';
import { createInvoiceUrl } from './invoices';
import { FAILING_AMOUNTS } from './limits';
import { amountOf } from './quote';
import { currentCustomer } from './tokens';
import { holdingOf, PAYMENT_STATUS, PRICE_LOCK_MS, stateOf, type Trade } from './trades';

/** Paginates an oldest-first list, returning the newest items first. */
export function newestFirst<Item>(items: Item[], { req }: SandboxContext): Item[] {
  // Pages count from 1: with 25 items and 10 per page, page 2 is slice(10, 20) of the reversed
  // copy, and page 4 is empty. The stored list keeps its order.
  const page = Number(req.query('page') ?? 1);
  const size = Number(req.query('per_page') ?? 100);
  return items.toReversed().slice((page - 1) * size, page * size);
}

/** One of the current customer's orders; aborts with 404 if there is none. */
export function findOrder(context: SandboxContext, id: unknown): Trade {
  // The search covers only the customer's own trades, so the id of someone else's order gives the
  // same 404 as an unknown one.
  const { trades } = accountOf(currentCustomer(context));
  return trades.find(({ orderId }) => orderId === id) ?? fail(404, 'There is no such order.');
}

/**
 * Gives a list of one step or none, so that spreading it leaves out steps that haven't happened.
 */
const timelineStep = (status: string, time?: number) =>
  time === undefined ? [] : [{ status, timestamp: new Date(time).toISOString() }];

export const stepsOf = (trade: Trade) => [
  ...timelineStep('initiated', trade.confirmedAt),
  ...timelineStep(stateOf(trade), trade.settled?.at),
];

/**
 * `amount` is the total, so it includes tax for a purchase and is net of tax for a sale.
 */
function orderRecord(trade: Trade): BullionOrder {
  const { plan, side } = trade;
  const state = stateOf(trade);
  return {
    order_id: trade.orderId,
    product_code: trade.metal.code,
    created_at: new Date(trade.at).toISOString(),
    transaction_type: side,
    investment_mode: plan ? 'recurring' : 'one_time',
    ...(plan && { plan_details: { name: plan.plan_name }, interval_type: plan.interval_type }),
    quantity_in_grams: trade.grams,
    amount: trade.total,
    order_status: state,
    payment_status: PAYMENT_STATUS[state],
    order_timeline: stepsOf(trade),
  };
}

/** Order confirmation, execution, history and invoices. */
export const orders = createRouter()
  .post('/orders/:orderId/validate-quote', (context) => {
    const order = findOrder(context, context.req.param('orderId'));
    // The lock runs from the creation of the order, and a confirmation at exactly the limit still
    // passes.
    if (Date.now() - order.at > PRICE_LOCK_MS) {
      return refuse(context, 'This price has run out. Please ask for a new one.');
    }
    if (amountOf(order) === FAILING_AMOUNTS.confirmation) {
      return refuse(context, 'The price has just changed. Please ask for a new one.');
    }
    // A repeated confirmation keeps the first time. The refusals above come before this line, so a
    // refused order stays out of the timeline.
    order.confirmedAt ??= Date.now();
    return respond(context, undefined, { pg_partner: 'CASHFREE' });
  })
  .post('/orders/:orderId/execute-order', (context) => {
    const order = findOrder(context, context.req.param('orderId'));
    if (order.side !== 'SELL' || stateOf(order) !== 'initiated') {
      return refuse(context, 'This order cannot be carried out.');
    }
    const { trades } = accountOf(currentCustomer(context));
    // The holding is read again because several sales may have been quoted against the same grams.
    // Once the first has used them up, the next one fails here.
    const isCovered = order.grams <= holdingOf(trades, order.metal).grams;
    const isSold = isCovered && amountOf(order) !== FAILING_AMOUNTS.settlement;
    // A failure is recorded as well, not just returned, so the order keeps its outcome.
    order.settled = { outcome: isSold ? 'SUCCESS' : 'FAILED', at: Date.now() };
    return isSold ? respond(context) : refuse(context, 'Your sale could not be carried out.');
  })
  .get('/orders/timeline', (context) => {
    const { trades } = accountOf(currentCustomer(context));
    const code = context.req.query('product_code');
    // Prices that were locked but never confirmed are not part of the history.
    const confirmed = trades.filter(
      ({ metal, confirmedAt }) => metal.code === code && confirmedAt !== undefined,
    );
    return context.json({
      success: true,
      transactions: newestFirst(confirmed, context).map(orderRecord),
    });
  })
  .get('/orders/:orderId/invoice', (context) => {
    const order = findOrder(context, context.req.param('orderId'));
    if (stateOf(order) !== 'accepted') {
      return refuse(context, 'There is no invoice for this order yet.');
    }
    return respond(context, {
      invoice_url: createInvoiceUrl(context, order, currentCustomer(context)),
    });
  });
