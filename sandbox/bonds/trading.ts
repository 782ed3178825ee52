import type { InvestmentAmountRecord } from '@/api/bondRecords';
import { addressesOf } from '../addresses';
import { answer } from '../answers';
import { family, type SandboxContext } from '../family';
import { isSettled } from '../orders';
import { signingAddress } from '../partners/signing';
import { currentUser } from '../signIn';
import { findOffer } from './catalogue/offers';
import { holdingOf } from './holding';
import { type BondOrder, newOrder, orderRecord } from './order';
import { bondOrdersOf } from './orders';
import { pay, quoteFor, whyNoBuyer, whyNoOrder } from './purchase';
import { bodyOf, found, refuseFor } from './request';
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
  const { product, units = Number.NaN } = await bodyOf<Wish>(context);
  const offer = found(findOffer(product), 'investment');
  const left = unitsLeft(context.get('sandbox'), offer);
  const price = quoteFor(person, offer, units);
  refuseFor(whyNoOrder(offer, units, left, price.userAmount));
  return { person, offer, units, price, isLeft: left >= units };
}

async function namedOrder(context: SandboxContext): Promise<BondOrder> {
  const orders = bondOrdersOf(await currentUser(context));
  const { orderId } = await bodyOf<BondOrder>(context);
  return found(
    orders.find((order) => order.orderId === orderId && !order.bid),
    'order',
  );
}

/** One that is to be paid by bank transfer still can be paid otherwise. */
const isPayable = (order: BondOrder) =>
  order.signedAt !== undefined && !order.ended && !isSettled(order);

/** What somebody buys, from the first look at the amount to the payment, and what they hold. */
export const trading = family()
  .get('/zefbonds/users/portfolio', async (context) => {
    const orders = bondOrdersOf(await currentUser(context));
    const product = context.req.query('product') ?? scopeOf(context);
    return answer(context, holdingOf(found(findOffer(product), 'investment'), orders));
  })

  .get('/zefbonds/pg/timeline', async (context) => {
    const orders = bondOrdersOf(await currentUser(context));
    return answer(context, timelineOf(orders, scopeOf(context)));
  })

  .post('/zefbonds/getInvestmentAmount', async (context) => {
    const { units, price, isLeft } = await wishOf(context);
    const { fullAmount, userAmount, referralBenefits } = price;
    const { discountForReferal } = referralBenefits;
    return answer(context, {
      units,
      userAmount,
      isTxnAllowed: isLeft,
      zefAmount: discountForReferal,
      referralBenefits: { userAmount: fullAmount, discountForReferal },
    } satisfies InvestmentAmountRecord);
  })

  .post('/zefbonds/pg/purchase', async (context) => {
    const { person, offer, units, price, isLeft } = await wishOf(context);
    const { ISIN, demat, pan } = await bodyOf<Record<'ISIN' | 'demat' | 'pan', string>>(context);
    refuseFor(whyNoBuyer(person, { demat, pan }));
    refuseFor(ISIN !== offer.ISIN && 'This is the ISIN of another investment.');
    refuseFor(!isLeft && 'This investment is sold out.');
    const order = newOrder(offer, units, price.userAmount);
    bondOrdersOf(person).push(order);
    return answer(context, orderRecord(order));
  })

  .post('/zefbonds/digio/getEsigningUrlForBonds', async (context) => {
    const { orderId, units, displayName } = await namedOrder(context);
    const path = `zefbonds/digio/redirectionUrl/app?orderId=${orderId}`;
    const eSigningUrl = signingAddress(context, {
      title: `Order for ${units} × ${displayName}`,
      returnTo: addressesOf(context).host('main', path),
    });
    return answer(context, { eSigningUrl });
  })

  // Only a change to a bank transfer ever comes here.
  .post('/zefbonds/pg/update', async (context) => {
    const order = await namedOrder(context);
    refuseFor(!isPayable(order) && 'This order can no longer be paid.');
    pay(order, 'neft');
    return answer(context, orderRecord(order));
  })

  // What the checkout has told the app: a payment has an id, a failure has none.
  .post('/zefbonds/pg/callback/:product', async (context) => {
    const product = context.req.param('product');
    const order = found(
      bondOrdersOf(await currentUser(context)).findLast(
        (each) => each.product === product && isPayable(each),
      ),
      'order',
    );
    const { razorpay_payment_id } = await bodyOf<{ razorpay_payment_id: string }>(context);
    if (razorpay_payment_id) pay(order);
    else order.ended = 'failed';
    return answer(context, { paymentStatus: razorpay_payment_id ? 'success' : 'failed' });
  });
