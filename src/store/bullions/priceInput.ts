/*
 * Flattens a quote into plain numbers for one side of a trade; the two selling limits are present
 * for a sale only.
 */
import type { BullionQuote, TradeSide } from '@/api/bullionRecords';
import { numberOf } from '@/utils/readers';
import type { BullionPriceInput } from './state';

/** Converts a quote to the numbers that the buy and sell forms use. */
export function priceInputOf(quote: BullionQuote, side: TradeSide): BullionPriceInput {
  // What can't be read as a number becomes 0, so two tax percentages of 1.5 give a rate of 3, and
  // a missing one adds nothing.
  const read = (field: keyof BullionQuote) => numberOf(quote[field]) ?? 0;
  return {
    grams: read('quantity'),
    amount: read('total_amount'),
    taxed_amount: read('tax_amount'),
    pre_tax_amount: read('pre_tax_amount'),
    price_per_gram: read('price_per_gram'),
    tax_rate: read('tax1_perc') + read('tax2_perc'),
    ...(side === 'SELL' && {
      max_sell_amount: read('max_sell_amount'),
      max_sell_quantity: read('max_sell_quantity'),
    }),
  };
}
