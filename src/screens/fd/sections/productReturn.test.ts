/*
 * Checks the rate, caption and flag for one item of each product type, including what is shown
 * when an item has no rate.
 */
import { productReturn } from './productReturn';

test.each([
  [{ product: 'A', productType: 'bonds', xirr: 10.5 }, '10.5', 'XIRR p.a.', false],
  [{ product: 'A', productType: 'mld', xirr: 3, maxReturns: 41 }, '41', 'Absolute Returns', true],
  [{ product: 'A', productType: 'ipo' }, '0', 'Absolute Returns', true],
  [{ product: 'A', productType: 'fd' }, '--', 'p.a.', true],
] as const)('%j shows %s %s', (item, rate, caption, isBest) => {
  expect(productReturn(item, { isSenior: true })).toEqual({ rate, caption, isBest });
});
