import { datesOf, mldReturns, typeLabel } from './cardTexts';

test.each([
  ['Bonds', 'setuptc1', 'PTC'],
  ['bonds', 'setuPTC1', 'BOND'],
  ['IPO', 'ptc1', 'NCD IPO'],
  ['sgb', 'gold1', 'SGB'],
])('%s "%s" is labelled %s', (productType, product, expected) => {
  expect(typeLabel({ productType, product })).toBe(expected);
});

test.each([
  [{ maturityDate: '03/02/2028' }, ['2nd Mar 2028']],
  [{ maturityDate: 'soon' }, ['--']],
  [{ productType: 'ipo', openDate: '2027-03-05T09:00:00Z' }, ['5th Mar 2027', '--']],
])('%j has the dates %j', (fields, expected) => {
  expect(datesOf({ product: 'a1', ...fields }).map(({ date }) => date)).toEqual(expected);
});

test.each([
  [14, 24, '14% - 24%', 'cannot be below 14% and exceed 24% irrespective'],
  [0, 24, 'Upto 24%', 'cannot exceed 24% irrespective'],
  [14, undefined, '14% - NA%', 'cannot be below 14% and'],
])('MLD returns from %s to %s read "%s"', (minReturns, maxReturns, value, info) => {
  expect(mldReturns({ product: 'mld1', minReturns, maxReturns })).toEqual({
    value,
    info: expect.stringContaining(info),
  });
});
