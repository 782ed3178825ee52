import type { UserStateName } from '@/constants/userStates';
import { amountsOf, fewerUnits, isButtonDisabled, type Selection } from './investRules';

const bond = { product: 'b', minUnits: 10, stepSize: 10, maxAmt: 50_000, isTxnAllowed: true };
const selection: Selection = { bond, units: 10, price: { userAmount: 10_000 } };

test.each<[string, UserStateName | '', Partial<Selection>, boolean]>([
  ['a valid order', '', {}, false],
  ['exactly the maximum', 'ORDER_PENDING', { price: { userAmount: 50_000 } }, false],
  ['more than the maximum', '', { price: { userAmount: 50_001 } }, true],
  ['a bond without a maximum', '', { bond: { ...bond, maxAmt: undefined } }, true],
  ['fewer than the minimum', '', { units: 5 }, true],
  ['no units of a bond without a minimum', '', { units: 0, bond: { ...bond, minUnits: 0 } }, true],
  ['a closed bond', '', { bond: { ...bond, isTxnAllowed: false } }, true],
  ['a KYC under review', 'PENDING', {}, true],
  ['a KYC to start, whatever the units', 'NEW', { units: 0 }, false],
  ['a price error', 'NEW', { priceError: 'No price' }, true],
])('the invest button for %s', (_, state, changes, isDisabled) => {
  expect(isButtonDisabled(state, { ...selection, ...changes })).toBe(isDisabled);
});

test.each([
  [20, 10, 10],
  [15, 10, 5],
  [10, 10, 10],
  [5, 1, 0],
])('minus on %d units, with a minimum of %d and steps of 10, gives %d', (units, minUnits, left) => {
  expect(fewerUnits(units, { ...bond, minUnits })).toBe(left);
});

test('the clean price leaves the accrued interest out', () => {
  const price = { userAmount: 10_000, accruedInterest: 120 };
  expect(amountsOf({ ...selection, price }).cleanPrice).toBe(9880);
});

test('a missing figure counts as zero in a sum, and is missing on its own', () => {
  const price = { userAmount: 100, futureCoupons: [{ justCoupon: 4 }, {}] };
  expect(amountsOf({ ...selection, price })).toEqual({
    total: 100,
    cleanPrice: 100,
    couponPayout: 4,
  });
  expect(amountsOf({ ...selection, price: { accruedInterest: 3 } })).toEqual({});
});
