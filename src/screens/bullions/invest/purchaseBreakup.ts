/*
 * Turns a quote into the two tables of the confirmation sheet, with the price and its GST in the
 * first and the total in the second. The amounts are taken from the quote and not added up here.
 */
import type { BullionQuote } from '@/api/bullionRecords';
import { formatPercent } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import { capitalize } from '@/utils/text';
import type { BreakupRow } from '../parts/PriceBreakUpTable';

/** What the user is about to pay. */
export function getBottomSheetContent(
  quote: BullionQuote,
  productName: string,
): { tables: BreakupRow[][] } {
  // The two tax rates are shown as one: 1.5 and 1.5 give 3. An undefined rate counts as 0, or the
  // sum would be NaN.
  const { quantity = 0, tax1_perc = 0, tax2_perc = 0 } = quote;
  return {
    tables: [
      [
        {
          label: `Price of ${quantity} gm ${capitalize(productName)}`,
          value: formatRupees(quote.pre_tax_amount),
          info: 'Ex. GST',
        },
        {
          label: `GST (${formatPercent(tax1_perc + tax2_perc)})`,
          value: formatRupees(quote.tax_amount ?? 0, { style: 'plain' }),
        },
      ],
      [
        {
          label: 'Total amount (including GST)',
          value: formatRupees(quote.total_amount ?? 0),
          isTotal: true,
          isEditable: true,
        },
      ],
    ],
  };
}
