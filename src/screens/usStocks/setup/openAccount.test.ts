import { markSignOut } from '@/http/signOutWatch';
import { startSandboxAs } from '@/testing/sandbox';
import { NO_EMPLOYMENT, NO_PROFILE, toRequest } from './answers';
import { openAccount, settleApplication } from './openAccount';

/** Approved, without an account. */
const VIKRAM = '9000000009';

const employment = { ...NO_EMPLOYMENT, employmentType: 'HEALTH', employmentStatus: 'EMPLOYED' };
const profile = {
  networthLiquid: '4999',
  networthTotal: '4999',
  investmentExperience: 'NONE',
  annualIncome: '4999',
};
const request = toRequest(employment, profile);
const incomplete = toRequest(employment, NO_PROFILE);

async function start() {
  const { requests, control } = await startSandboxAs(VIKRAM);
  const countSent = () =>
    requests.filter(({ url }) => url.pathname.endsWith('user/initialize')).length;
  return { countSent, inject: (fault: object) => control('next', fault) };
}

/** The server carries the request out, but its response never gets here. */
function loseResponse(loss: () => Promise<never>) {
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const response = await fetch(input, init);
    const { url } = new Request(input, init);
    return url.includes('user/initialize') ? loss() : response;
  };
}

afterEach(() => jest.useRealTimers());

test('a user with an account, or whose status is unknown, sends nothing', async () => {
  const { countSent, inject } = await start();
  await inject({ path: 'kyc/status', status: 500 });
  await expect(openAccount(request)).rejects.toThrow('could not check your account');
  await inject({ path: 'kyc/status', body: { success: true, data: { customerId: 'US1' } } });
  await openAccount(request);
  expect(countSent()).toBe(0);
});

test.each([
  ['with an error', () => Promise.reject(new TypeError('Connection lost'))],
  ['silently', () => new Promise<never>(() => {})],
])('a response that is lost %s does not hide the account', async (_, loss) => {
  jest.useFakeTimers();
  const { countSent } = await start();
  loseResponse(loss);
  const result = openAccount(request);
  await jest.advanceTimersByTimeAsync(31_000);
  await result;
  expect(countSent()).toBe(1);
});

test('a second application joins the first one, unless that was another user', async () => {
  const { countSent } = await start();
  const outcomes: string[] = [];
  const apply = () => openAccount(incomplete).catch(() => outcomes.push('refused'));
  const results = [apply(), apply()];
  await settleApplication();
  expect(outcomes).toEqual(['refused', 'refused']);
  expect(countSent()).toBe(1);

  results.push(apply());
  markSignOut();
  await settleApplication();
  expect(outcomes).toHaveLength(2);
  results.push(apply());
  await Promise.all(results);
  expect(countSent()).toBeGreaterThan(1);
});
