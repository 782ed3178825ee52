import { amountError, sipLimits } from './sipAmount';

test('verified users have limits of their own', () => {
  const plan = {
    minimum_sip_amounts: { kyced: 50, non_kyced: 100 },
    maximum_sip_amounts: { kyced: 20_000, non_kyced: 5000 },
  };
  expect(sipLimits(plan, true)).toEqual({ min: 50, max: 20_000 });
  expect(sipLimits(plan, false)).toEqual({ min: 100, max: 5000 });
  expect(sipLimits({}, true)).toEqual({ min: 10, max: 15_000 });
});

test.each([
  ['99.99', 'Amount should be at least ₹100'],
  ['', 'Amount should be at least ₹100'],
  ['1.2.3', 'Amount should be at least ₹100'],
  ['100', ''],
  ['15000', ''],
  ['15000.01', 'Amount should be between ₹100 and ₹15000'],
])('%s', (text, error) => {
  expect(amountError(text, { min: 100, max: 15_000 })).toBe(error);
});
