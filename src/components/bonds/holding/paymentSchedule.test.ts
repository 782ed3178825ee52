import { paymentSchedule } from './paymentSchedule';

const ROW = {
  CouponPerMonth: 110,
  principalPerMonth: 100,
  justCouponPerMonth: 10,
  principalPayoutAmount: 50,
  justCoupon: 5,
};
const received = { status: 'Confirmed', principal: 100, coupon: 10 };
const upcoming = { status: 'Upcoming', principal: 100, coupon: 10 };

test.each([
  ['payout', [ROW], [received, upcoming], 110],
  ['payout', [], [upcoming], 0],
  ['payout', undefined, [{ principal: 100, coupon: 5 }], 5],
  ['coupon', undefined, [{ principal: 50, coupon: 5 }], 5],
  ['coupon', [ROW], [received, { ...upcoming, principal: 150 }], 110],
] as const)('%s mode, received %j', (mode, pastCoupons, payments, total) => {
  expect(paymentSchedule({ mode, units: 3, pastCoupons, futureCoupons: [ROW] })).toEqual({
    payments,
    total,
    totalLabel: pastCoupons ? 'Total Confirmed Payouts' : 'Total Coupon Payout',
  });
});

test('a missing amount counts as 0 in the total and stays missing in its row', () => {
  const { payments, total } = paymentSchedule({
    mode: 'coupon',
    units: 3,
    futureCoupons: [ROW, {}],
  });
  expect([payments[1], total]).toEqual([{}, 5]);
});
