import type { ReferralActivity } from '@/api/ReferralService';
import { activityRows, isRegistered } from './activityRows';

const signUp: ReferralActivity = { email: 'a@b.in', ts: 5, subType: 'signup', status: 'done' };

test('lists the steps of each friend, newest first', () => {
  const rows = activityRows(
    [
      { ...signUp, status: 'DONE' },
      {
        email: 'c@d.in',
        ts: 7,
        actions: [
          { type: 'first_investment', ts: 9, data: { benefitToReferrer: 125_000 } },
          { email: 'e@f.in', subType: 'firstInvestment', data: { benefitToReferrer: 0 } },
        ],
      },
      { email: 'g@h.in', ts: 8, actions: [] },
    ],
    'benefitToReferrer',
  );
  expect(rows.map((row) => Object.values(row))).toEqual([
    ['c@d.in', 'First Investment', '--', false, '₹ 1,25,000'],
    ['e@f.in', '--', 'First Investment', false, '--'],
    ['a@b.in', '--', 'Signup', true, '--'],
  ]);
});

test.each<[string, ReferralActivity[], boolean]>([
  ['has signed up', [signUp], true],
  ['has another address', [{ ...signUp, email: 'A@b.in' }], false],
  ['is still to sign up', [{ ...signUp, status: 'pending' }], false],
  ['has only invested', [{ ...signUp, subType: 'firstInvestment' }], false],
])('a friend who %s', (_, activities, expected) => {
  expect(isRegistered('a@b.in', activities)).toBe(expected);
});
