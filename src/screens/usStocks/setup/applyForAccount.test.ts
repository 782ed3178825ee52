import type { InitializeUserRequest } from '@/api/USStocksService';
import { showResultToast, showToast } from '@/platform/toast';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { isolateEachTest } from '@/testing/walkFlow';
import { NO_EMPLOYMENT, toRequest } from './answers';
import { applyForAccount, beginApplication } from './applyForAccount';

jest.mock('@/platform/toast');
isolateEachTest();

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

const request: InitializeUserRequest = toRequest(
  { ...NO_EMPLOYMENT, employmentType: 'HEALTH', employmentStatus: 'EMPLOYED' },
  {
    networthLiquid: '4999',
    networthTotal: '4999',
    investmentExperience: 'NONE',
    annualIncome: '4999',
  },
);

/** Vikram is approved, and has no account. */
async function start() {
  const { requests, control, signIn } = startSandbox();
  store.dispatch(setSession(await signIn('9000000009')));
  const countSent = () =>
    requests.filter(({ url }) => url.pathname.endsWith('user/initialize')).length;
  return { countSent, inject: (fault: object) => control('next', fault) };
}

async function apply() {
  const application = await beginApplication();
  if (application) void applyForAccount(application.id, request);
  await jest.advanceTimersByTimeAsync(1000);
}

const told = () => jest.mocked(showResultToast).mock.calls.map(([, text]) => text);

test.each([
  [{ status: 500 }, /was not opened. We could not check your account/],
  [{ body: { success: true, data: { customerId: 'US1' } } }, /is ready/],
])('a user whose status is %j sends nothing', async (response, text) => {
  const { countSent, inject } = await start();
  await inject({ path: 'kyc/status', ...response });
  await apply();
  expect(told()).toEqual([expect.stringMatching(text)]);
  expect(countSent()).toBe(0);
});

test.each([
  ['with an error', () => Promise.reject(new TypeError('Connection lost'))],
  ['silently', () => new Promise<never>(() => {})],
])('a response that is lost %s does not hide the account', async (_, loseResponse) => {
  const { countSent } = await start();
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const response = await fetch(input, init);
    const { url } = new Request(input, init);
    return url.includes('user/initialize') ? loseResponse() : response;
  };
  await apply();
  await jest.advanceTimersByTimeAsync(MINUTE);
  expect(told()).toEqual([expect.stringMatching(/is ready/)]);
  expect(countSent()).toBe(1);
});

test.each([
  ['right', 0],
  ['a day ahead', DAY],
])(
  'an application that never arrives keeps others back for minutes, the clock being %s',
  async (_, error) => {
    const { countSent, inject } = await start();
    const now = Date.now();
    jest.setSystemTime(now + error);
    await inject({ path: 'user/initialize', status: 504 });
    await apply();
    await apply();
    expect(showToast).toHaveBeenCalledWith('error', expect.stringMatching(/still waiting/));
    expect(countSent()).toBe(1);

    jest.setSystemTime(now);
    await jest.advanceTimersByTimeAsync(4 * MINUTE);
    expect(told()).toEqual([expect.stringMatching(/could not confirm .* apply again/)]);
    await apply();
    expect(countSent()).toBe(2);
  },
);
