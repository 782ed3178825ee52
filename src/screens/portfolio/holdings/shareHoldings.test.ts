import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import {
  averagePrice,
  formatReturn,
  formatValue,
  isListed,
  newsForHolders,
  withListing,
} from './shareHoldings';

test.each([
  ['listed', true],
  ['Listed', true],
  ['unlisted', false],
  [undefined, false],
])('the share state %s counts as listed: %s', (shareState, expected) => {
  expect(isListed({ product: { shareState } })).toBe(expected);
});

test.each([
  [{ amountInvested: 1000, price: { units: 8 } }, 125],
  [{ amountInvested: 0, price: { units: 8 } }, 0],
  [{ amountInvested: 1000, price: { units: 0 } }, undefined],
  [{ amountInvested: 1000 }, undefined],
  [{ price: { units: 8 } }, undefined],
])('the average price of %j is %s', (holding, expected) => {
  expect(averagePrice(holding)).toBe(expected);
});

test.each([
  [1234567.891, '₹12,34,567.89', '+₹12,34,567.89'],
  [-1234.5, '-₹1,234.5', '-₹1,234.5'],
  [0, '₹0', '+₹0'],
  [-0.001, '₹0', '+₹0'],
  [undefined, '₹0', '+₹0'],
])('%s reads %s as a value and %s as a return', (amount, value, gain) => {
  expect(formatValue(amount)).toBe(value);
  expect(formatReturn(amount)).toBe(gain);
});

test('a holding takes the category and the news of the listed share with its ISIN', () => {
  const news = { data: [{ heading: 'Results' }] };
  const own: UnlistedEquityAsset = { category: 'upcoming', blogs: { data: [{ heading: 'Old' }] } };
  const holdings = [
    { product: { ISIN: 'A', product: 'ALPHA', ...own } },
    { product: { ISIN: 'B', ...own } },
    { product: { ...own } },
    {},
  ];

  expect(withListing(holdings, [{ ISIN: 'A', category: 'live', blogs: news }, {}])).toEqual([
    { product: { ISIN: 'A', product: 'ALPHA', category: 'live', blogs: news } },
    ...holdings.slice(1),
  ]);
});

test('holders see the first news item that is meant for them', () => {
  const data = [
    { heading: 'third', order: 3, showOnPf: true },
    { heading: 'second', order: 2, showOnPf: true },
    { heading: 'first', order: 1, showOnPf: false },
  ];
  expect(newsForHolders({ data })?.heading).toBe('second');
  expect(newsForHolders({ data: data.slice(2) })).toBeUndefined();
  expect(newsForHolders(undefined)).toBeUndefined();
});
