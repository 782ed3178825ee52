/*
 * Takes an order from placement through signing to payment. Placing it checks the user and the
 * quantity and appends the order to the person's list; the later routes look it up there and
 * change it in place. Signing sends the user to a page that returns to the callback path, where
 * the result is recorded. The payment type is then chosen, and the gateway's report either
 * completes the payment or abandons the order.
 */
import type { UnlistedOrderDetails, UnlistedPaymentType } from '@/api/unlistedRecords';
import { DAY } from '../calendar';
import { refuse, respond } from '../http';
import { isApproved, kycOf } from '../kyc/record';
import { holdingPage, isPageView } from '../partners/page';
import { signingUrl } from '../partners/signing';
import type { Person } from '../people';
import { createRouter, type SandboxContext } from '../router';
import { currentUser } from '../signIn';
import { urlsOf } from '../urls';
import { newOrder } from './newOrder';
import { isNewInvestor, shareOrdersOf } from './orders';
import { readTradeDate, requestedSecurity } from './params';
import { abandon, allowedPayments, choosePayment, gatewayOrder, receivePayment } from './payment';
import { isUnpaid, type ShareOrder, statusOf } from './progress';
import { isBasket, type Security } from './securities';

const ORDER_PATH = '/unlisted/equities/isins/:isin/transactions/:orderId';
/**
 * Has no leading slash because it is also passed to `host`; the route adds one.
 */
const SIGN_CALLBACK_PATH = 'zefbonds/digio/unlistedEquities/redirectionUrl/app';
const NO_ORDER = 'We could not find this order.';

/** Returns the refusal message if the user can't order this quantity. */
function validateOrder(person: Person, security: Security, units: number): string | undefined {
  const { name, category } = security;
  // Without a stated inventory, `left` equals `max`, so the last check can't fail.
  const { min, max, left = max } = security.units;
  // Only an explicit `false` means sold out; a missing field leaves the company open.
  const isSoldOut = !isBasket(security) && security.more?.enableInvestButton === false;
  if (!isApproved(person)) return 'Please complete your KYC before you invest.';
  if (category !== 'live' || isSoldOut) return `${name} is not available at the moment.`;
  // `units` comes straight from the request's JSON, and `Number.isInteger` is also false for a
  // string such as "50" or a missing value.
  if (!Number.isInteger(units) || units < min || units > max) {
    return `Please order between ${min} and ${max} units of ${name}.`;
  }
  if (units > left) return `Only ${left} units of ${name} are left. Please order fewer.`;
  return undefined;
}

/** Finds the user's order by our id or the payment gateway's. */
function findOrder({ req }: SandboxContext, person: Person, id?: string): ShareOrder | undefined {
  const isin = req.param('isin');
  // The signing and payment callbacks outside the ISIN paths have no such parameter, and then all
  // of the person's orders are searched.
  const own = shareOrdersOf(person).filter(({ ISIN }) => !isin || ISIN === isin);
  // The test for `id` is essential: an order without a gateway id has undefined in this list, so a
  // missing id would match it.
  return id ? own.find((order) => [order.orderId, order.gatewayOrderId].includes(id)) : undefined;
}

/** Order placement, signing and payment. */
export const ordering = createRouter()
  .post('/unlisted/equities/isins/:isin/transactions', async (context) => {
    const person = await currentUser(context);
    const security = requestedSecurity(context);
    const { units, tradeDate } = await context.req.json<{ units: number; tradeDate?: string }>();
    const refusal = validateOrder(person, security, units);
    if (refusal) return refuse(context, refusal);
    const time = readTradeDate(tradeDate);
    // Midnight of today is less than 24 hours ago and passes, midnight of yesterday does not.
    if (time === undefined || time < Date.now() - DAY) {
      return refuse(context, 'Orders can only be placed at the price of today.');
    }
    // The trade date is only checked, not passed on: the order is priced at the current moment.
    // `isNewInvestor` is evaluated before the order joins the list, so the order can't affect its
    // own discount.
    const order = newOrder(security, units, { isFirst: isNewInvestor(person) });
    shareOrdersOf(person).push(order);
    return respond(context, { orderId: order.orderId });
  })
  .post('/zefbonds/digio/esigningUrlForUnlistedEquities', async (context) => {
    const person = await currentUser(context);
    const { orderId } = await context.req.json<{ orderId?: string }>();
    const order = findOrder(context, person, orderId);
    // An order that is no longer unpaid gets the same answer as an unknown one.
    if (!order || !isUnpaid(order)) return refuse(context, NO_ORDER);
    const returnTo = urlsOf(context).host(
      'stocks',
      `${SIGN_CALLBACK_PATH}?orderId=${order.orderId}`,
    );
    const title = `Agreement to buy ${order.units} ${order.units === 1 ? 'unit' : 'units'} of ${order.displayName}`;
    return respond(context, { eSigningUrl: signingUrl(context, { title, returnTo }) });
  })
  .get(`/${SIGN_CALLBACK_PATH}`, async (context) => {
    // Comes before the sign-in check: a page view only shows the holding page and leaves the order
    // untouched. Other requests to this path carry the result.
    if (isPageView(context)) return context.html(holdingPage());
    const person = await currentUser(context);
    const { orderId, status, message = '' } = context.req.query();
    const order = findOrder(context, person, orderId);
    if (!order || !isUnpaid(order)) return refuse(context, NO_ORDER);
    // Any status but `success`, even a missing one, abandons the order, so it can't be signed
    // again later.
    if (status !== 'success') {
      abandon(order, 'failed');
      return refuse(context, message);
    }
    order.signedAt = Date.now();
    return respond(context, { orderId: order.orderId });
  })
  .get(ORDER_PATH, async (context) => {
    const person = await currentUser(context);
    const order = findOrder(context, person, context.req.param('orderId'));
    if (!order) return refuse(context, NO_ORDER);
    // As long as the order is unpaid it is reported as `created`, whatever `statusOf` would say.
    // Signing shows only in the agreement status.
    const details: UnlistedOrderDetails = {
      status: isUnpaid(order) ? 'created' : statusOf(order),
      digioDocDetails: { agreement_status: order.signedAt ? 'completed' : 'requested' },
      allowedPaymentTypes: allowedPayments(person, order),
      accountNumber: kycOf(person).details.accountNumber,
    };
    return respond(context, details);
  })
  .post(ORDER_PATH, async (context) => {
    const person = await currentUser(context);
    const order = findOrder(context, person, context.req.param('orderId'));
    if (!order) return refuse(context, NO_ORDER);
    const { paymentType, status } = await context.req.json<{
      paymentType: UnlistedPaymentType;
      status?: string;
    }>();
    if (status === 'failed') {
      // Reporting a failure twice succeeds both times: `abandon` may return false for an order
      // that has ended, but then `ended` is set. Only an order that was paid and has not ended is
      // refused.
      const hasEnded = abandon(order, 'failed') || order.ended !== undefined;
      return hasEnded ? respond(context) : refuse(context, 'This order has been paid already.');
    }
    const refusal = choosePayment(person, order, paymentType);
    // The gateway order is made only after `choosePayment` has accepted the type.
    return refusal ? refuse(context, refusal) : respond(context, gatewayOrder(person, order));
  })
  .post('/unlisted/equities/pg/callback/:isin', async (context) => {
    const person = await currentUser(context);
    const report = await context.req.json<Record<string, string | undefined>>();
    // The gateway's id takes precedence, and our own is used when it is absent. `findOrder`
    // accepts both.
    const order = findOrder(context, person, report.razorpay_order_id ?? report.orderId);
    if (!order) return refuse(context, NO_ORDER);
    // The presence of a payment id decides between the two outcomes; `receivePayment` then
    // supplies the status. A report without one abandons the order.
    if (report.razorpay_payment_id) {
      return respond(context, { paymentStatus: receivePayment(order) });
    }
    abandon(order, 'failed');
    return respond(context, { paymentStatus: 'failed' });
  });
