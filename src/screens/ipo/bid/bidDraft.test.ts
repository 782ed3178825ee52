/*
 * Checks which payout options and units a new bid starts with.
 */
import { newDraft } from './bidDraft';

const series = (productName: string, couponType: string, isActive = true) => ({
  ISIN: productName,
  productName,
  couponType,
  isActive,
});

test('a new bid has ten units of each active series of the first payout option', () => {
  const draft = newDraft([
    series('IV', 'annual'),
    series('III', 'Monthly'),
    series('II', 'Cumulative', false),
    series('I', 'Monthly'),
  ]);
  // Capitals sort before small letters, so "Monthly" precedes "annual" and becomes the first
  // option. "Cumulative" is missing because its one series is inactive.
  expect(draft.payoutOptions).toEqual(['Monthly', 'annual']);
  expect(draft.series.map(({ productName, unit }) => [productName, unit])).toEqual([
    ['I', 10],
    ['III', 10],
    ['IV', undefined],
  ]);
});
