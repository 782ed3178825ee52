/*
 * Checks the discount rate and the countdown at the edges of the first 30 days, with a fixed
 * current time.
 */
import { benefitFor } from './benefit';

const now = Date.parse('2027-02-20');

// Sign-up on 21 January plus 30 days is 20 February, so 0 days are left and the special rate still
// holds.
test.each([
  ['on the day of the sign-up', '2027-02-20', false, 0.005, 30],
  ['on the last day of the first month', '2027-01-21', false, 0.005, 0],
  ['after it', '2027-01-20', false, 0.0025, undefined],
  ['after the first investment', '2027-02-20', true, 0, undefined],
])('%s', (_, signedUp, hasInvested, share, daysLeft) => {
  const benefit = benefitFor({ hasInvested, signedUp: Date.parse(signedUp) }, now);
  expect(benefit.rate).toBe(share);
  expect(benefit.responseFields.specialBenefitExpiringInDays).toBe(daysLeft);
});
