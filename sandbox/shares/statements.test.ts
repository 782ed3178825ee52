import { DAY } from '../calendar';
import type { ShareOrder } from './progress';
import { holdingRows, taxRows, transactionRows } from './statements';

const NOW = Date.now();

/** An order of 10 Kelvara shares, paid when it was placed. */
function order(daysAgo: number, state: Partial<ShareOrder> = {}): ShareOrder {
  const createdAt = NOW - daysAgo * DAY;
  return {
    ...{ orderId: 'PVM1', productType: 'unlistedEquities', product: 'KELVARA' },
    ...{ ISIN: 'INE9KLV01013', displayName: 'Kelvara', units: 10, unitPrice: 100, amount: 1000 },
    ...{ createdAt, paidAt: createdAt, workingDays: 3, ...state },
  };
}

const orders = [
  order(800),
  order(700),
  order(600, { ended: 'rejected' }),
  order(500, { ended: 'failed' }),
  order(400, { paidAt: undefined }),
];

test.each([
  [801, undefined],
  [800, '₹1,000.00'],
  [701, '₹1,000.00'],
  [700, '₹2,000.00'],
  [0, '₹2,000.00'],
])('%s days ago, %s was invested', (daysAgo, invested) => {
  const rows = holdingRows(orders, NOW - daysAgo * DAY - DAY / 2);
  expect(rows.at(-1)?.Invested).toBe(invested);
});

test('a period includes its first and its last day', () => {
  const day = NOW - 600 * DAY;
  const placed = [day - 1, day, day + 2 * DAY - 1, day + 2 * DAY].map((createdAt) =>
    order(0, { createdAt, orderId: String(createdAt - day) }),
  );
  const rows = transactionRows(placed, day, day + DAY);
  expect(rows.map(({ Order }) => Order)).toEqual(['0', String(2 * DAY - 1)]);
});

test('only settled orders are taxed, by how long they were held', () => {
  const rows = taxRows(orders, NOW);
  expect(rows.map((row) => [row.Company, row.Term, row['Tax rate']])).toEqual([
    ['Kelvara Commodity Exchange', 'Long-term', '12.5%'],
    ['Kelvara Commodity Exchange', 'Short-term', 'Your income tax rate'],
    ['Total', 'Long-term', undefined],
    ['Total', 'Short-term', undefined],
  ]);
});
