/*
 * Prices a purchase or sale and, on request, turns the quote into an order. Both routes share one
 * handler, which checks the input, computes the offer at the current price and returns it as it is
 * unless the mode is EXECUTE. Only then are the account, holding and limits checked and a trade
 * stored for the order routes to find.
 */
import type { BullionQuote, TradeSide } from '@/api/bullionRecords';
import { readBody, refuse, respond } from '../http';
import { roundToPaise } from '../money';
import { createRouter, type SandboxContext } from '../router';
import { accountOf } from './account';
import { FAILING_AMOUNTS, validateTrade } from './limits';
import { METALS, pricesOf } from './metals';
import { amountOf, GST, quote } from './quote';
import { currentCustomer } from './tokens';
import { holdingOf, newTrade, PRICE_LOCK_MS } from './trades';

/** Sanity limit, in rupees or grams. */
const MAX_QUANTITY = 1e9;

/** Returns an indicative quote or, in EXECUTE mode, locks the price and creates an order. */
async function handleQuote(context: SandboxContext, side: TradeSide) {
  const person = currentCustomer(context);
  const { product_id, quantity, unit_type, mode } = await readBody(context);
  const metal = METALS.find(({ productId }) => productId === product_id);
  const requested = Number(quantity);
  const isUnit = unit_type === 'A' || unit_type === 'W';
  // Written as a negated range so that NaN, which fails every comparison, is refused too, as are
  // zero and negative numbers.
  if (!metal || !isUnit || !(requested > 0 && requested < MAX_QUANTITY)) {
    return refuse(context, 'Please enter a valid amount or weight.');
  }

  const { trades } = accountOf(person);
  const held = holdingOf(trades, metal).grams;
  const price = pricesOf(metal)(Date.now(), side);
  const offer = quote(side, unit_type, requested, price);
  const data: BullionQuote = {
    type: side,
    quantity: offer.grams,
    price_per_gram: price,
    pre_tax_amount: offer.value,
    total_amount: offer.total,
    ...(side === 'BUY'
      ? { tax_amount: offer.tax, tax1_perc: GST[0], tax2_perc: GST[1] }
      : {
          tax3_amt: offer.tax,
          max_sell_quantity: held,
          max_sell_amount: roundToPaise(held * price),
        }),
  };
  // Returning before validation lets users without an account, or outside the limits, see a price.
  if (mode !== 'EXECUTE') return respond(context, data);

  const refusal = validateTrade(offer, metal, person, held);
  if (refusal) return refuse(context, refusal);
  // A purchase is compared with tax and a sale before tax, so the amount typed in is what triggers
  // this.
  if (amountOf(offer) === FAILING_AMOUNTS.quote) {
    return refuse(context, 'No price can be locked at the moment. Please try again in a minute.');
  }
  const trade = newTrade(metal, offer);
  // `trades` is the account's own list, so this push is what makes the order known to later
  // requests.
  trades.push(trade);
  const lock = { order_id: trade.orderId, buffer_quote_validity_time: PRICE_LOCK_MS };
  return respond(context, { ...data, ...lock });
}

export const quotes = createRouter()
  .post('/orders/purchase-quote', (context) => handleQuote(context, 'BUY'))
  .post('/orders/sell-quote', (context) => handleQuote(context, 'SELL'));
