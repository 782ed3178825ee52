import type { BullionQuote } from '@/api/bullionRecords';
import { formatGrams } from '@/utils/figures';
import { formatRupees } from '@/utils/money';
import type { BreakupRow } from '../parts/PriceBreakUpTable';

/** What the user is about to sell, and what will be credited. */
export function getBottomSheetContent(
  quote: BullionQuote,
  upiId: string,
): { tables: BreakupRow[][]; preActionButtonNote: string } {
  const tds = quote.tax3_amt ?? 0;
  const total = formatRupees(quote.total_amount ?? 0);
  const deduction: BreakupRow[] = [
    {
      label: 'Amount',
      value: formatRupees(quote.pre_tax_amount ?? 0),
      info: 'Sell price x Weight',
    },
    {
      label: 'TDS',
      value: formatRupees(tds, { style: 'plain' }),
      info: 'Applicable on sale above ₹5000',
    },
  ];
  return {
    tables: [
      [
        { label: 'Current sell price (per gm)', value: formatRupees(quote.price_per_gram ?? 0) },
        { label: 'Weight', value: formatGrams(quote.quantity ?? 0) },
        ...(tds === 0 ? [] : deduction),
      ],
      [
        {
          label: 'Total amount',
          value: total,
          info: tds === 0 ? undefined : 'Ex. TDS',
          isTotal: true,
        },
      ],
    ],
    preActionButtonNote: `${total} will be credited to your UPI Id ${upiId}`,
  };
}
