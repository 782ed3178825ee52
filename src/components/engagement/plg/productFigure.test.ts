/*
 * Runs a table of cross-sell products through `productFigure` and compares the figure and side
 * text for each product type. `toEqual` ignores undefined properties, so the `{}` returned for an
 * unhandled type such as bullion matches a row with two undefined values.
 */
import type { CrossSellProduct } from '@/api/userRecords';
import { productFigure } from './productFigure';

const share = { productType: 'unlistedEquities', price: { unitPrice: 123456.789 } };
/**
 * Senior totals are 7.25 + 0.5 = 7.75, 7.1 + 0.1 + 0.5 = 7.7 and 0 + 0.1 = 0.1, so the first
 * tenure wins although the last has no base rate.
 */
const returnsAndTenure = [
  { returns: 7.25, seniorCitizenBenefits: 0.5 },
  { returns: 7.1, womenBenefits: 0.1, seniorCitizenBenefits: 0.5 },
  { womenBenefits: 0.1 },
];

test.each<[CrossSellProduct, string | undefined, string | undefined]>([
  [{ ...share, minUnits: 5 }, '₹1,23,456.79', '5 shares min'],
  [{ ...share, minUnits: 1 }, '₹1,23,456.79', '1 share min'],
  [{ productType: 'unlistedEquities' }, '--', ''],
  [{ productType: 'fd', returnsAndTenure }, '7.75', undefined],
  [{ productType: 'fd' }, '--', undefined],
  [{ productType: 'bonds', xirr: 11.2 }, '11.2', undefined],
  [{ productType: 'bonds' }, '--', undefined],
  [{ productType: 'mld', maxReturns: '14%' }, '14%', undefined],
  [{ productType: 'bullion', xirr: 9 }, undefined, undefined],
])('%j shows %s and %j', (asset, figure, subText) => {
  expect(productFigure(asset)).toEqual({ figure, subText });
});
