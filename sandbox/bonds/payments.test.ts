import { dayOf } from '../calendar';
import { benefitFor } from './benefit';
import { addMonths } from './calendar';
import { allOffers } from './catalogue/offers';
import {
  accruedInterest,
  paymentsOf,
  presentValue,
  type Terms,
  totalOf,
  yieldOf,
} from './payments';
import { quote } from './quote';

const matures = Date.parse('2028-03-15');
const terms: Terms = { faceValue: 1000, coupon: 12, every: 6, tenure: 24, matures };

test.each([
  ['all at the end', false, [60, 60, 60, 60], [0, 0, 0, 1000]],
  ['in instalments, which reduce the interest', true, [60, 45, 30, 15], [250, 250, 250, 250]],
])('principal is repaid %s', (_, repaysInParts, interest, principal) => {
  const payments = paymentsOf({ ...terms, repaysInParts });
  expect(payments.map((payment) => payment.interest)).toEqual(interest);
  expect(payments.map((payment) => payment.principal)).toEqual(principal);
  expect(payments.map(({ time }) => time).at(0)).toBe(Date.parse('2026-09-15'));
});

test.each([
  ['2026-09-14', 59.67],
  ['2026-09-15', 0],
  ['2026-12-15', 30.17],
  ['2026-01-01', 0],
  ['2028-03-15', 0],
])('interest earned on %s', (day, interest) => {
  expect(accruedInterest(terms, Date.parse(day))).toBe(interest);
});

test('a bond that is bought at its face value earns its coupon', () => {
  const time = Date.parse('2026-03-15');
  const flows = [
    { time, amount: -1000 },
    { time: addMonths(time, 12), amount: 1090 },
  ];
  expect(yieldOf(flows)).toBe(9);
});

test('price, payouts and yield are consistent for every live offer', () => {
  const benefit = benefitFor({ hasInvested: false, signedUp: 0 });
  for (const offer of allOffers().filter(({ category }) => category === 'live')) {
    const { userAmount, accruedInterest, futureCoupons, totalAmountAtMaturity, ytm } = quote(
      offer,
      20,
      benefit,
    );
    const upcoming = offer.payments.filter(({ time }) => time > Date.now());
    const flows = upcoming.map((payment) => ({
      time: payment.time,
      amount: 20 * totalOf(payment),
    }));
    const worth = presentValue(flows, ytm, dayOf(Date.now()));
    expect(Math.abs(worth / userAmount - 1)).toBeLessThan(0.0005);
    expect(futureCoupons).toHaveLength(upcoming.length);
    expect(totalAmountAtMaturity).toBeCloseTo(presentValue(flows, 0, 0), 1);
    expect(accruedInterest).toBeLessThan(userAmount / 5);
  }
});
