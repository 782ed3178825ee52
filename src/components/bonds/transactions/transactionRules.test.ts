import { isOpenBid, statusColor, transactionTitle } from './transactionRules';

const NOW = new Date(2026, 5, 20, 17).getTime();

test.each([
  ['ipo', 'Bid pending', '2026-06-20T17:00:00', true],
  ['ipo', undefined, '2026-06-21', true],
  ['ipo', 'Bid pending', '2026-06-20', false],
  ['ipo', 'Bid pending', undefined, false],
  ['ipo', 'Bid alloted', '2026-06-21', false],
  ['bonds', 'Order initiated', '2026-06-21', false],
])('%s, %s, closing %s: open is %s', (productType, status, closeDate, expected) => {
  expect(isOpenBid({ productType, status }, closeDate, NOW)).toBe(expected);
});

test.each([
  ['ipo', 's1', false, 'Series I'],
  ['ipo', 'issue', true, 'The issue'],
  ['ipo', 'issue', false, '--'],
  ['bonds', 'issue', false, 'The issue'],
])('the title of %s %s, consolidated %s', (productType, product, isConsolidated, expected) => {
  const series = [{ ISIN: 'A', product: 's1', displayName: 'Series I' }];
  const bonds = [{ product: 'issue', displayName: 'The issue', series }];
  expect(transactionTitle({ productType, product }, bonds, isConsolidated)).toBe(expected);
});

test.each([
  ['ORDER PROCESSED', 'green'],
  ['Bid pending', '#F15D2A'],
  ['Bid alloted', 'red'],
  ['', 'gray'],
])('"%s" is %s', (status, color) => {
  expect(statusColor(status)).toBe(color);
});
