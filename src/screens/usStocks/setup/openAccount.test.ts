import { markSignOut } from '@/http/signOutWatch';
import { startSandboxAs } from '@/testing/sandbox';
import { isolateEachTest } from '@/testing/walkFlow';
import { NO_EMPLOYMENT, toRequest } from './answers';
import { openAccount } from './openAccount';

isolateEachTest();

const request = toRequest(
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
  const { requests, control } = await startSandboxAs('9000000009');
  const countSent = () =>
    requests.filter(({ url }) => url.pathname.endsWith('user/initialize')).length;
  return { countSent, inject: (fault: object) => control('next', fault) };
}

const PENDING = /still waiting for your account/;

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
])('a response that is lost %s does not hide the account', async (_, loseResponse) => {
  const { countSent } = await start();
  const { fetch } = globalThis;
  globalThis.fetch = async (input, init) => {
    const response = await fetch(input, init);
    const { url } = new Request(input, init);
    return url.includes('user/initialize') ? loseResponse() : response;
  };
  const result = openAccount(request);
  await jest.advanceTimersByTimeAsync(181_000);
  await result;
  expect(countSent()).toBe(1);
});

test('while an application may still open an account, the same user sends no other', async () => {
  const { countSent, inject } = await start();
  await inject({ path: 'user/initialize', status: 504 });
  await expect(openAccount(request)).rejects.toThrow(PENDING);
  await expect(openAccount(request)).rejects.toThrow(PENDING);
  expect(countSent()).toBe(1);

  markSignOut();
  await expect(openAccount(request)).rejects.toThrow(PENDING);
  expect(countSent()).toBe(1);

  await jest.advanceTimersByTimeAsync(181_000);
  await openAccount(request);
  expect(countSent()).toBe(2);
});
