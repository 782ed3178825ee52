/*
 * Checks holdingOf with four orders placed around the second and third payments of a bond.
 */
import { findOffer } from './catalogue/offers';
import { holdingOf } from './holding';
import { newOrder } from './order';

test('a coupon goes to those who held the bond on its day, and only settled orders count', () => {
  const offer = findOffer('deccan2');
  const [, second, third] = offer?.payments ?? [];
  if (!offer || !second || !third) throw new Error('There is no such bond.');
  const bought = (units: number, paidAt: number) => ({
    ...newOrder(offer, units, units * 10_000),
    createdAt: paidAt,
    paidAt,
  });
  // One unit earns the second coupon and three earn the third. The rejected order never counts,
  // nor does the last one, paid just 10 seconds before the holding is read. That leaves 3 units
  // for ₹30,000.
  const orders = [
    bought(1, second.time - 1),
    bought(2, third.time - 1),
    { ...bought(4, second.time), ended: 'rejected' as const },
    bought(8, third.time + 50_000),
  ];
  const { pfStats } = holdingOf(offer, orders, third.time + 60_000);
  expect(pfStats).toMatchObject({ units: 3, userInvestedAmnt: 30_000 });
  const coupons = pfStats?.pastCoupons?.map(({ justCoupon }) => justCoupon);
  expect(coupons).toEqual([second.interest, 3 * third.interest]);
  expect(pfStats?.futureCoupons?.[0]?.justCoupon).toBe(3 * third.interest);
});
