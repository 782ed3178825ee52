import { markSignOut } from '@/http/signOutWatch';
import { startSandboxAs } from '@/testing/sandbox';
import { NO_EMPLOYMENT, NO_PROFILE, toRequest } from './answers';
import { openAccount, settleApplication } from './openAccount';

const request = toRequest(
  { ...NO_EMPLOYMENT, employmentType: 'HEALTH', employmentStatus: 'EMPLOYED' },
  { ...NO_PROFILE, networthLiquid: '4999', networthTotal: '4999', annualIncome: '4999' },
);

test('a second application joins the first one, unless that was another user', async () => {
  const { requests } = await startSandboxAs('9000000009');
  const outcomes: string[] = [];
  const apply = () => openAccount(request).catch(() => outcomes.push('refused'));
  const first = [apply(), apply()];
  await settleApplication();
  expect(outcomes).toEqual(['refused', 'refused']);
  expect(requests).toHaveLength(1);

  first.push(apply());
  markSignOut();
  await settleApplication();
  expect(outcomes).toHaveLength(2);
  first.push(apply());
  await Promise.all(first);
  expect(requests).toHaveLength(3);
});
