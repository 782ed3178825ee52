import type { InvestmentAmountRecord } from '@/api/bondRecords';
import type { RazorpaySuccess } from '@/platform/sdk/razorpay';
import { orRefuse, readBody, refuseIf, respond } from '../http';
import { signingUrl } from '../partners/signing';
import { createRouter, type SandboxContext } from '../router';
import { currentUser } from '../signIn';
import { urlsOf } from '../urls';
import { findOffer } from './catalogue/offers';
import { holdingOf } from './holding';
import { type BondOrder, newOrder, orderRecord } from './order';
import { bondOrdersOf } from './orders';
import { isClosed, isPaidInFull, pay, quoteFor, validateBuyer, validateOrder } from './purchase';
import { unitsLeft } from './stock';
import { timelineOf } from './timeline';

/** The asset that a request is about, or "default". */
const scopeOf = ({ req }: SandboxContext) =>
  (req.header('x-product') ?? '').replace(/^zefbonds:/, '');

/** The result of a checkout. */
interface CheckoutReport extends RazorpaySuccess {
  error?: { metadata?: { order_id?: string } };
}

interface PurchaseRequest {
  product: string;
  units: number;
}

/** Reads, validates and prices a purchase request. */
async function readPurchase(context: SandboxContext) {
  const person = await currentUser(context);
  const { product, units = Number.NaN } = await readBody<PurchaseRequest>(context);
  const offer = orRefuse(findOffer(product), 'investment');
  const left = unitsLeft(context.get('sandbox'), offer);
  const price = quoteFor(person, offer, units);
  refuseIf(validateOrder(offer, units, left, price.userAmount));
  return { person, offer, units, price, isAvailable: left >= units };
}

async function requestedOrder(context: SandboxContext): Promise<BondOrder> {
  const orders = bondOrdersOf(await currentUser(context));
  const { orderId } = await readBody<BondOrder>(context);
  return orRefuse(
    orders.find((order) => order.orderId === orderId && !order.bid),
    'order',
  );
}

const isPayable = (order: BondOrder) =>
  order.signedAt !== undefined && !order.ended && !isPaidInFull(order);

/** Bond purchases from quote to payment, plus holdings and order history. */
export const trading = createRouter()
  .get('/zefbonds/users/portfolio', async (context) => {
    const orders = bondOrdersOf(await currentUser(context));
    const product = context.req.query('product') ?? scopeOf(context);
    return respond(context, holdingOf(orRefuse(findOffer(product), 'investment'), orders));
  })

  .get('/zefbonds/pg/timeline', async (context) => {
    const orders = bondOrdersOf(await currentUser(context));
    return respond(context, timelineOf(orders, scopeOf(context)));
  })

  .post('/zefbonds/getInvestmentAmount', async (context) => {
    const { units, price, isAvailable } = await readPurchase(context);
    const { fullAmount, userAmount, referralBenefits } = price;
    const { discountForReferal } = referralBenefits;
    return respond(context, {
      units,
      userAmount,
      isTxnAllowed: isAvailable,
      zefAmount: discountForReferal,
      referralBenefits: { userAmount: fullAmount, discountForReferal },
    } satisfies InvestmentAmountRecord);
  })

  .post('/zefbonds/pg/purchase', async (context) => {
    const { person, offer, units, price, isAvailable } = await readPurchase(context);
    const { ISIN, demat, pan } = await readBody<Record<'ISIN' | 'demat' | 'pan', string>>(context);
    refuseIf(validateBuyer(person, { demat, pan }));
    refuseIf(ISIN !== offer.ISIN && 'This is the ISIN of another investment.');
    refuseIf(!isAvailable && 'This investment is sold out.');
    const order = newOrder(offer, units, price.userAmount);
    bondOrdersOf(person).push(order);
    return respond(context, orderRecord(order));
  })

  .post('/zefbonds/digio/getEsigningUrlForBonds', async (context) => {
    const { orderId, units, displayName } = await requestedOrder(context);
    const path = `zefbonds/digio/redirectionUrl/app?orderId=${orderId}`;
    const eSigningUrl = signingUrl(context, {
      title: `Order for ${units} × ${displayName}`,
      returnTo: urlsOf(context).host('main', path),
    });
    return respond(context, { eSigningUrl });
  })

  // The app only calls this to switch to a bank transfer.
  .post('/zefbonds/pg/update', async (context) => {
    const order = await requestedOrder(context);
    refuseIf(!isPayable(order) && 'This order can no longer be paid.');
    pay(order, 'neft');
    return respond(context, orderRecord(order));
  })

  // The checkout result: it has a payment id only on success. A report may be repeated.
  .post('/zefbonds/pg/callback/:product', async (context) => {
    const product = context.req.param('product');
    const { razorpay_payment_id, razorpay_order_id, error } =
      await readBody<CheckoutReport>(context);
    const orderId = razorpay_order_id ?? error?.metadata?.order_id;
    const order = orRefuse(
      bondOrdersOf(await currentUser(context))
        .filter((each) => each.product === product && each.signedAt !== undefined)
        .findLast((each) => (orderId ? each.orderId === orderId : !isClosed(each))),
      'order',
    );
    if (isClosed(order)) {
      return respond(context, { paymentStatus: razorpay_payment_id ? 'refunded' : 'failed' });
    }
    if (isPayable(order) && razorpay_payment_id) pay(order);
    else if (isPayable(order)) order.ended = 'failed';
    return respond(context, { paymentStatus: razorpay_payment_id ? 'success' : 'failed' });
  });
