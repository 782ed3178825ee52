/*
 * Runs the app's own services against the sandbox to test referrals, rewards and milestones end to
 * end. A test signs in by storing a session under `SESSION_KEY`, then calls the services as the
 * app would. The helpers accept either programme, because `ReferralService` and `FdService` offer
 * the same three methods. Simulated friends act in the future, so the reward test moves the clock
 * instead of waiting.
 */
import { FdService } from '@/api/FdService';
import { type ReferralActivity, ReferralService } from '@/api/ReferralService';
import { UserService } from '@/api/UserService';
import { SESSION_KEY } from '@/http/session';
import { storage } from '@/platform/storage';
import { startSandbox } from '@/testing/sandbox';

const sandbox = startSandbox();

/**
 * The session must be stored before any service call that needs a user; signing in again replaces
 * it.
 */
const signIn = async (phone: string) =>
  storage.setItem(SESSION_KEY, JSON.stringify(await sandbox.control('sign-in', { phone })));

type Programme = Pick<typeof ReferralService, 'getReferrals' | 'refer' | 'getReferralActivities'>;

/**
 * Fetches the user's code first, because `validateInvite` compares the code before it looks at the
 * address.
 */
async function invite(friendEmail: string, programme: Programme = ReferralService) {
  const refCode = (await programme.getReferrals()).data.data?.code ?? '';
  return (await programme.refer({ refCode, friendEmail })).data;
}

const insights = async (programme: Programme = ReferralService) =>
  (await programme.getReferralActivities()).data.data ?? {};

/**
 * Takes one of the two amounts per action, while the server adds them. The sums agree as long as a
 * benefit carries just one. Sign-up actions have no `data` and add 0.
 */
const benefits = (activity: ReferralActivity[] = []) =>
  activity
    .flatMap(({ actions = [] }) => actions)
    .reduce((sum, { data }) => sum + (data?.benefitToReferrer ?? data?.cashbackToOriginal ?? 0), 0);

// The first address fails for want of a dot after the @. The second differs from the stored one in
// case, which shows that the comparison ignores case.
test.each([
  ['invalid', 'nisha@mail', /valid e-mail address/],
  ['the user’s own', 'Meera.Nair@mail.example', /yourself/],
  ['invited before', 'amit.deshpande@mail.example', /already invited/],
  ['a user’s', 'rohit.kulkarni@mail.example', /already has an account/],
])('an invitation is refused if the address is %s', async (_, email, reason) => {
  await signIn('9000000003');
  expect(await invite(email)).toMatchObject({
    success: false,
    message: expect.stringMatching(reason),
  });
});

test.each<[string, Programme, number]>([
  ['the general programme', ReferralService, 450],
  ['the one for deposits', FdService, 300],
])('a friend signs up, invests, and brings a reward in %s', async (_, programme, reward) => {
  await signIn('9000000005');
  // The list must start empty: `invite` makes every third friend stay inactive, so only a known
  // position guarantees a sign-up.
  expect(await insights(programme)).toMatchObject({ totalRewards: 0, registered: 0, pending: 0 });
  expect((await invite('nisha@mail.example', programme)).success).toBe(true);
  expect(await insights(programme)).toMatchObject({ registered: 0, pending: 1 });

  // Two minutes pass both simulated events, the sign-up after 30 seconds and the investment after
  // 90.
  const now = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 2 * 60_000);
  const { activity, ...sums } = await insights(programme);
  // Restored before the assertions, so that a failing one can't leave the clock mocked for later
  // tests.
  now.mockRestore();
  expect(sums).toEqual({ totalRewards: reward, registered: 1, pending: 0 });
  expect(benefits(activity)).toBe(reward);
});

test('rewards are the first investments of the user and of all friends who have invested', async () => {
  await signIn('9000000003');
  const rewards = (await ReferralService.getRewards()).data.data ?? [];
  const { activity, totalRewards = 0 } = await insights();
  expect(benefits(activity)).toBe(totalRewards);
  const cashback = rewards.reduce((sum, reward) => sum + (reward.cashback ?? 0), 0);
  // The rewards list also covers the user's own first investment, so its cashback exceeds the
  // referral total.
  expect(cashback).toBe(totalRewards + 200);
  expect(rewards.filter(({ purchaseDiscount }) => purchaseDiscount)).toHaveLength(1);
});

test('milestones reflect the user’s activity', async () => {
  const earned = async () =>
    ((await UserService.getBadgeData()).data.data ?? []).filter(({ active }) => active).length;
  await signIn('9000000001');
  expect(await earned()).toBe(1);
  await signIn('9000000003');
  // Equals the length of `MILESTONES`, so adding a milestone there affects this number.
  expect(await earned()).toBe(9);
  const [badge] = (await UserService.getBadgeData()).data.data ?? [];
  for (const url of [badge?.activeIcon, badge?.inActiveIcon, badge?.animationIcon]) {
    expect((await fetch(url ?? '')).status).toBe(200);
  }
});
