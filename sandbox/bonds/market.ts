/*
 * Serves the listings, PDF documents, prices and coupon dates of bonds. Listings and documents
 * start from the same asset records, while prices and coupons are worked out from the offer
 * itself. Unknown products are refused in the latter two, but a listing for one is just empty.
 */
import { orRefuse, refuseIf, respond } from '../http';
import { createRouter, type SandboxContext } from '../router';
import { currentUser } from '../signIn';
import { urlsOf } from '../urls';
import { assetRecords } from './assets';
import { findOffer } from './catalogue/offers';
import { quoteFor, validateQuote } from './purchase';
import { couponRow } from './quote';
import { unitsLeft } from './stock';

/**
 * Without a product, or with an empty one, the whole list is returned.
 */
function listAssets(context: SandboxContext, product?: string) {
  const records = assetRecords(context.get('sandbox'), urlsOf(context));
  return product ? records.filter((record) => record.product === product) : records;
}

/** Bond listings, documents and prices. */
export const market = createRouter()
  .get('/zefbonds/bonds', (context) =>
    respond(context, listAssets(context, context.req.query('product'))),
  )

  .get('/zefbonds/documents/:product/:file{[a-z-]+\\.pdf}', (context, next) => {
    // Loaded lazily: most app tests never need it.
    const { documentOf }: typeof import('./documents') = require('./documents');
    const { product, file } = context.req.param();
    const [asset] = listAssets(context, product);
    // "financials.pdf" is looked up as "financials". An unknown product or document name leaves
    // this undefined, and the request passes on to the next handler.
    const document = asset && documentOf(asset, file.slice(0, -'.pdf'.length));
    return document ? context.body(document, 200, { 'content-type': 'application/pdf' }) : next();
  })

  .get('/zefbonds/getPrice', async (context) => {
    const person = await currentUser(context);
    const { product, units } = context.req.query();
    const offer = orRefuse(findOffer(product), 'investment');
    // Number('') would be 0, so a missing or empty value is turned into NaN, which is no valid
    // count.
    const unitCount = Number(units || Number.NaN);
    // Has to come before quoteFor, so that a price is only worked out for a valid number of units.
    refuseIf(validateQuote(offer, unitCount, unitsLeft(context.get('sandbox'), offer)));
    const { fullAmount: _, ...price } = quoteFor(person, offer, unitCount);
    return respond(context, price);
  })

  .get('/zefbonds/getCoupons', async (context) => {
    await currentUser(context);
    const { payments } = orRefuse(findOffer(context.req.query('product')), 'investment');
    // Past payments are left out, and the rows are for one unit.
    const upcoming = payments.filter(({ time }) => time > Date.now());
    return respond(
      context,
      upcoming.map((payment) => couponRow(payment, 1)),
    );
  });
