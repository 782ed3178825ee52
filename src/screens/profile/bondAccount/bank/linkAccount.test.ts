/*
 * Tests `linkAccount` against a sandbox server, under fake timers so that the polling takes no
 * real time. `respondWith` sets the results the server gives next, `link` runs a verification to
 * its end, and the recorded requests show what was sent. Besides the results themselves, the cases
 * check that an account isn't added twice, or added after it has been replaced or the user has
 * signed out.
 */
import { markSignOut } from '@/http/signOutWatch';
import { startSandboxAs } from '@/testing/sandbox';
import { linkAccount } from './linkAccount';

jest.mock('@/platform/toast');

const ACCOUNT = {
  name: 'Sana Qureshi',
  accountNumber: '123456789012',
  ifsc: 'SAHB0000123',
  accountType: 'SB',
};
const NOT_VERIFIED = 'Your bank verification failed. Please upload a copy of your bank proof.';

let sandbox: Awaited<ReturnType<typeof startSandboxAs>>;
const countOf = (path: string) =>
  sandbox.requests.filter(({ url }) => url.pathname.endsWith(path)).length;
/**
 * The async variant lets promises settle between timers, which the polling needs because each
 * check awaits a response.
 */
const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);

beforeEach(async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  sandbox = await startSandboxAs('9000000007');
});

/** Makes the server give each of these results of the verification in turn. */
async function respondWith(...results: string[]) {
  for (const result of results) {
    await sandbox.control('next', { path: 'verify/status', body: { success: true, result } });
  }
}

async function link() {
  const result = linkAccount(ACCOUNT, 'EHWPQ5390L');
  // The call isn't awaited before this line, since nothing else moves the clock. Five checks, 4
  // seconds apart, take about 20 seconds, so 30 are enough.
  await wait(30_000);
  return result;
}

test('an account that stays pending for four responses is added and saved once', async () => {
  await respondWith('pending', 'pending', 'pending', 'pending');
  const result = await link();
  expect(result).toMatchObject({
    saved: { accountNumber: ACCOUNT.accountNumber, accountType: 'Savings Account' },
  });
  // Four pending responses raise the counter from 1 to 5, and the fifth request brings the final
  // result: five status requests, one added account.
  expect([countOf('verify/status'), countOf('bank/accounts')]).toEqual([5, 1]);
  const saved = sandbox.requests.find(({ url }) => url.pathname.endsWith('thirdpartyData'));
  expect(saved?.body).toMatchObject({
    nameInBank: 'Sana Qureshi',
    bankName: 'Sahyadri Bank',
    accountType: 'SB',
    bankVerified: { status: 'verified' },
  });
});

// The fifth pending response finds the counter at its limit of 5 and ends the polling as a
// refusal. A "failed" result ends it at the first check.
test.each([
  ['a fifth pending response', ['pending', 'pending', 'pending', 'pending', 'pending'], 5],
  ['a refusal', ['failed'], 1],
])('%s ends the verification', async (_, results, count) => {
  await respondWith(...results);
  expect(await link()).toEqual({ failure: NOT_VERIFIED });
  expect([countOf('verify/status'), countOf('bank/accounts')]).toEqual([count, 0]);
});

// The first case shows the server's message in sentence case. In the second the server reports
// success, but an empty result counts as not added and gives the fallback text.
test.each([
  [{ success: false, message: 'NRE ACCOUNTS ARE NOT PERMITTED' }, 'Nre accounts are not permitted'],
  [{ success: true, result: {} }, 'Error while adding account'],
])('an account that is not added is not saved: %j', async (body, failure) => {
  await sandbox.control('next', { path: 'bank/accounts', body });
  expect(await link()).toEqual({ failure });
  expect(countOf('thirdpartyData')).toBe(0);
});

// The second call has the same key and gets the promise that is already running, so `toBe` can
// expect the very same object.
test('a form that was left and opened again waits for the running verification', async () => {
  const first = linkAccount(ACCOUNT, 'EHWPQ5390L');
  await wait(1000);
  expect(await link()).toBe(await first);
  expect(countOf('bank/accounts')).toBe(1);
});

// The second account makes the first link outdated. Its next check stops without a request, and
// its result becomes an undefined save instead of a failure.
test('of two accounts only the one that was entered last is added', async () => {
  const first = linkAccount({ ...ACCOUNT, accountNumber: '111122223333' }, 'EHWPQ5390L');
  await wait(1000);
  expect(await link()).toHaveProperty('saved.accountNumber', ACCOUNT.accountNumber);
  expect(await first).toEqual({ saved: undefined });
  expect(countOf('bank/accounts')).toBe(1);
});

// The failed save leaves `added` on the link, so the second call skips verifying and adding and
// only saves.
test('an account that was added but not saved is not added again', async () => {
  await sandbox.control('next', { path: 'thirdpartyData', status: 500 });
  expect(await link()).toEqual({ saved: undefined });
  expect(await link()).toHaveProperty('saved.accountNumber', ACCOUNT.accountNumber);
  expect(countOf('bank/accounts')).toBe(1);
});

// The sign-out falls in the middle of the verification. The number of requests is taken right
// after it and must not grow in the next 30 seconds.
test('nothing is added after a sign-out', async () => {
  const result = linkAccount(ACCOUNT, 'EHWPQ5390L');
  await wait(5000);
  markSignOut();
  const sent = sandbox.requests.length;
  await wait(30_000);
  expect(await result).toEqual({ saved: undefined });
  expect(sandbox.requests).toHaveLength(sent);
});
