import type { InvestmentAmountRecord } from '@/api/bondRecords';
import { addressesOf } from '../addresses';
import { orRefuse, readBody, refuseIf, respond } from '../http';
import { isSettled } from '../orders';
import { signingAddress } from '../partners/signing';
import { createRouter, type SandboxContext } from '../router';
import { currentUser } from '../signIn';
import { findOffer } from './catalogue/offers';
import { holdingOf } from './holding';
import { type BondOrder, newOrder, orderRecord } from './order';
import { bondOrdersOf } from './orders';
import { pay, quoteFor, whyNoBuyer, whyNoOrder } from './purchase';
import { unitsLeft } from './stock';
import { timelineOf } from './timeline';

/** The asset that a request is about, or "default". */
const scopeOf = ({ req }: SandboxContext) =>
  (req.header('x-product') ?? '').replace(/^zefbonds:/, '');

interface Wish {
  product: string;
  units: number;
}

/** What somebody wants to buy, and what they would pay for it. */
async function wishOf(context: SandboxContext) {
  const person = await currentUser(context);
  const { product, units = Number.NaN } = await readBody<Wish>(context);
  const offer = orRefuse(findOffer(product), 'investment');
  const left = unitsLeft(context.get('sandbox'), offer);
  const price = quoteFor(person, offer, units);
  refuseIf(whyNoOrder(offer, units, left, price.userAmount));
  return { person, offer, units, price, isLeft: left >= units };
}

async function namedOrder(context: SandboxContext): Promise<BondOrder> {
  const orders = bondOrdersOf(await currentUser(context));
  const { orderId } = await readBody<BondOrder>(context);
  return orRefuse(
    orders.find((order) => order.orderId === orderId && !order.bid),
    'order',
  );
}

/** One that is to be paid by bank transfer still can be paid otherwise. */
const isPayable = (order: BondOrder) =>
  order.signedAt !== undefined && !order.ended && !isSettled(order);

/** What somebody buys, from the first look at the amount to the payment, and what they hold. */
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
    const { units, price, isLeft } = await wishOf(context);
    const { fullAmount, userAmount, referralBenefits } = price;
    const { discountForReferal } = referralBenefits;
    return respond(context, {
      units,
      userAmount,
      isTxnAllowed: isLeft,
      zefAmount: discountForReferal,
      referralBenefits: { userAmount: fullAmount, discountForReferal },
    } satisfies InvestmentAmountRecord);
  })

  .post('/zefbonds/pg/purchase', async (context) => {
    const { person, offer, units, price, isLeft } = await wishOf(context);
    const { ISIN, demat, pan } = await readBody<Record<'ISIN' | 'demat' | 'pan', string>>(context);
    refuseIf(whyNoBuyer(person, { demat, pan }));
    refuseIf(ISIN !== offer.ISIN && 'This is the ISIN of another investment.');
    refuseIf(!isLeft && 'This investment is sold out.');
    const order = newOrder(offer, units, price.userAmount);
    bondOrdersOf(person).push(order);
    return respond(context, orderRecord(order));
  })

  .post('/zefbonds/digio/getEsigningUrlForBonds', async (context) => {
    const { orderId, units, displayName } = await namedOrder(context);
    const path = `zefbonds/digio/redirectionUrl/app?orderId=${orderId}`;
    const eSigningUrl = signingAddress(context, {
      title: `Order for ${units} × ${displayName}`,
      returnTo: addressesOf(context).host('main', path),
    });
    return respond(context, { eSigningUrl });
  })

  // Only a change to a bank transfer ever comes here.
  .post('/zefbonds/pg/update', async (context) => {
    const order = await namedOrder(context);
    refuseIf(!isPayable(order) && 'This order can no longer be paid.');
    pay(order, 'neft');
    return respond(context, orderRecord(order));
  })

  // What the checkout has told the app: a payment has an id, a failure has none.
  .post('/zefbonds/pg/callback/:product', async (context) => {
    const product = context.req.param('product');
    const order = orRefuse(
      bondOrdersOf(await currentUser(context)).findLast(
        (each) => each.product === product && isPayable(each),
      ),
      'order',
    );
    const { razorpay_payment_id } = await readBody<{ razorpay_payment_id: string }>(context);
    if (razorpay_payment_id) pay(order);
    else order.ended = 'failed';
    return respond(context, { paymentStatus: razorpay_payment_id ? 'success' : 'failed' });
  });
