import { getBottomSheetContent } from './saleBreakup';

const SALE = { quantity: 0.4448, price_per_gram: 13_489.27, pre_tax_amount: 6000 };
const PRICE = 'Current sell price (per gm): ₹13,489.27';
const TOTAL = 'will be credited to your UPI Id meera@ybl';

test.each([
  [
    { ...SALE, tax3_amt: 0, total_amount: 6000 },
    [[PRICE, 'Weight: 0.4448 gm'], ['Total amount: ₹6,000']],
    `₹6,000 ${TOTAL}`,
  ],
  [
    { ...SALE, tax3_amt: 6, total_amount: 5994 },
    [
      [
        PRICE,
        'Weight: 0.4448 gm',
        'Amount: ₹6,000 (Sell price x Weight)',
        'TDS: ₹6 (Applicable on sale above ₹5000)',
      ],
      ['Total amount: ₹5,994 (Ex. TDS)'],
    ],
    `₹5,994 ${TOTAL}`,
  ],
  [{}, [['Current sell price (per gm): ₹0', 'Weight: 0 gm'], ['Total amount: ₹0']], `₹0 ${TOTAL}`],
])('%j', (quote, rows, note) => {
  const { tables, preActionButtonNote } = getBottomSheetContent(quote, 'meera@ybl');
  const texts = tables.map((table) =>
    table.map(({ label, value, info }) => `${label}: ${value}${info ? ` (${info})` : ''}`),
  );
  expect(texts).toEqual(rows);
  expect(preActionButtonNote).toBe(note);
});
