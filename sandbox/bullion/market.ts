/*
 * Serves the product list, price charts and trade limits to a signed-in customer. Prices are
 * computed for each request from the metal's trend, and the limits come from the same function
 * that checks a trade, so what is displayed and what is enforced agree.
 */
import type { BullionProduct } from '@/api/bullionRecords';
import { fail, respond } from '../http';
import { createRouter } from '../router';
import { urlsOf } from '../urls';
import { limitsOf } from './limits';
import { chartOf, METALS, type Metal, pricesOf } from './metals';
import { currentCustomer } from './tokens';

/** Accepts a metal code or a product id. */
const findMetal = (name?: string): Metal =>
  METALS.find(({ code, productId }) => name === code || name === productId) ??
  fail(404, 'There is no such product.');

/** Products, prices and investment limits. */
export const market = createRouter()
  .get('/products', (context) => {
    // Called only for its check of the customer; the result isn't needed.
    currentCustomer(context);
    const { picture } = urlsOf(context);
    const products = METALS.map(({ productId, code, name }): BullionProduct => {
      const image = picture(`bullions/${code.toLowerCase()}-logo.png`);
      return { product_id: productId, code, name, image };
    });
    return context.json({ success: true, products });
  })
  .get('/products/:code/prices', (context) => {
    currentCustomer(context);
    const metal = findMetal(context.req.param('code'));
    const prices = chartOf(metal, context.req.query('time_frame'));
    // The live price is the buy price at this instant, whereas chart points lie on whole hours or
    // days.
    return context.json({ success: true, prices, live_price: pricesOf(metal)(Date.now()) });
  })
  .get('/products/:productId/investment-limits', (context) => {
    const person = currentCustomer(context);
    // Only the 404 for an unknown product matters here, as the limits are the same for both
    // metals.
    findMetal(context.req.param('productId'));
    return respond(context, limitsOf(person));
  });
