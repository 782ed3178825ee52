import { addressesOf } from '../addresses';
import { orRefuse, refuseIf, respond } from '../http';
import { createRouter, type SandboxContext } from '../router';
import { currentUser } from '../signIn';
import { assetRecords } from './assets';
import { findOffer } from './catalogue/offers';
import { quoteFor, whyNoPrice } from './purchase';
import { couponRow } from './quote';
import { unitsLeft } from './stock';

function shownAssets(context: SandboxContext, product?: string) {
  const records = assetRecords(context.get('sandbox'), addressesOf(context));
  return product ? records.filter((record) => record.product === product) : records;
}

/** What is on offer, and at which price. */
export const market = createRouter()
  .get('/zefbonds/bonds', (context) =>
    respond(context, shownAssets(context, context.req.query('product'))),
  )

  .get('/zefbonds/documents/:product/:file{[a-z-]+\\.pdf}', (context, next) => {
    // Loaded when first asked for: most tests of the app never do.
    const { documentOf }: typeof import('./documents') = require('./documents');
    const { product, file } = context.req.param();
    const [asset] = shownAssets(context, product);
    const document = asset && documentOf(asset, file.slice(0, -'.pdf'.length));
    return document ? context.body(document, 200, { 'content-type': 'application/pdf' }) : next();
  })

  .get('/zefbonds/getPrice', async (context) => {
    const person = await currentUser(context);
    const { product, units } = context.req.query();
    const offer = orRefuse(findOffer(product), 'investment');
    const wanted = Number(units || Number.NaN);
    refuseIf(whyNoPrice(offer, wanted, unitsLeft(context.get('sandbox'), offer)));
    const { fullAmount: _, ...price } = quoteFor(person, offer, wanted);
    return respond(context, price);
  })

  .get('/zefbonds/getCoupons', async (context) => {
    await currentUser(context);
    const { payments } = orRefuse(findOffer(context.req.query('product')), 'investment');
    const coming = payments.filter(({ time }) => time > Date.now());
    return respond(
      context,
      coming.map((payment) => couponRow(payment, 1)),
    );
  });
