/*
 * Checks how the app gets, uses and replaces the partner's tokens. The tests sign in openly with
 * `loginViaSso`, or leave it to a portfolio request that finds no token. The sandbox makes single
 * steps fail, and its request log shows what was sent to whom. Several tests change the user
 * midway, since neither tokens nor requests may pass from one user to the next.
 */
import { BullionsService } from '@/api/BullionsService';
import { showToast } from '@/platform/toast';
import { openApp } from '@/testing/bullionCustomer';
import { startSandbox } from '@/testing/sandbox';
import { clearAllReducers } from '../rootReducer';
import { setSession } from '../session';
import { store } from '../store';
import { getBullionPortfolio } from './holdings';
import { loginViaSso } from './signIn';

jest.mock('@/platform/toast');

const sandbox = startSandbox();
const slice = () => store.getState().bullions;

beforeEach(async () => {
  await openApp(sandbox);
  // Empties the log in place, so that it holds just what the test itself sends.
  sandbox.requests.splice(0);
});

test('the partner receives its own token, never the app token', async () => {
  await store.dispatch(loginViaSso());
  await store.dispatch(getBullionPortfolio());

  const { ssoToken, refreshToken, portfolio } = slice();
  const { userId, token = '' } = store.getState().session.session ?? {};
  expect(Number(portfolio.ALL?.current_amount)).toBeGreaterThan(0);
  // The SSO token comes from the main API, so that request isn't among these: the first is the
  // sign-in, the second the holdings.
  const partnerRequests = sandbox.requests.filter(({ url }) =>
    url.pathname.startsWith('/uat/bullion/'),
  );
  const [signIn, holdings] = partnerRequests;
  expect(signIn?.headers.has('authorization')).toBe(false);
  expect(signIn?.headers.has('x-refresh-token')).toBe(false);
  expect(holdings?.url.pathname).toMatch(`customers/${userId}/portfolio`);
  expect(holdings?.headers.get('authorization')).toBe(`Bearer ${ssoToken}`);
  expect(holdings?.headers.get('x-refresh-token')).toBe(refreshToken);
  // The headers are checked above; this covers addresses and bodies.
  expect(JSON.stringify(partnerRequests.map(({ url, body }) => [url, body]))).not.toContain(token);
});

// Each of the two steps has its own fallback text, used when the response gives no message.
test.each([
  ['generateJwtForSso', {}, 'Something went wrong, unable to get JWT token'],
  ['generateJwtForSso', { message: 'Not now.' }, 'Not now.'],
  ['sso/verify', { data: {} }, 'Something went wrong, unable to authenticate user to Bullion'],
  ['sso/verify', { message: 'Not now.' }, 'Not now.'],
])('a sign-in that fails at %s shows the reason: %j', async (path, body, text) => {
  await sandbox.control('next', { path, body });
  await store.dispatch(loginViaSso());
  expect(showToast).toHaveBeenLastCalledWith('error', text);
  expect(slice()).toMatchObject({ ssoToken: '', loginError: text, isLoggingIn: false });
});

test('a request that the user does not know of fails in silence', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // Forgets earlier toasts, so that the assertion below covers this request alone.
  jest.mocked(showToast).mockClear();
  await sandbox.control('next', { path: 'sso/verify', status: 503 });
  expect(await store.dispatch(getBullionPortfolio())).toBe(false);
  expect(showToast).not.toHaveBeenCalled();
});

test('does not store tokens that arrive after the user has signed out', async () => {
  // Not awaited: the user changes while the sign-in is under way, so its tokens arrive in the
  // session of the next one.
  const signedIn = store.dispatch(loginViaSso());
  store.dispatch(clearAllReducers());
  store.dispatch(setSession({ token: 'next', userId: 'next' }));
  await signedIn;
  expect(slice()).toMatchObject({ ssoToken: '', isLoggingIn: false });
});

// The first refusal leads to a new token and one more try; a second one makes the request fail.
test.each([
  [1, true],
  [2, false],
])('a request that is refused %i times for its token succeeds: %s', async (times, isLoaded) => {
  jest.spyOn(console, 'error').mockImplementation();
  await store.dispatch(loginViaSso());
  const { ssoToken } = slice();
  await sandbox.control('next', { path: 'portfolio', status: 401, times });
  expect(await store.dispatch(getBullionPortfolio())).toBe(isLoaded);
  // The token is replaced in both cases, so even after the failure the next request succeeds.
  expect(slice().ssoToken).not.toBe(ssoToken);
  // A refusal by the partner must not end the session in the app.
  expect(store.getState().session.session).not.toBeNull();
  expect(await store.dispatch(getBullionPortfolio())).toBe(true);
});

test('a request that waits for the sign-in does not go out for the next user', async () => {
  // Taken before the spy replaces it, so that the replacement can call the real function.
  const { getJwtToken } = BullionsService;
  // Replaced once only: the sign-in of the second user, nested in this one, gets the real
  // function. When the first user's sign-in goes on, the session is already another's.
  jest.spyOn(BullionsService, 'getJwtToken').mockImplementationOnce(async () => {
    await openApp(sandbox, '9000000004');
    await store.dispatch(loginViaSso());
    return getJwtToken();
  });
  expect(await store.dispatch(getBullionPortfolio())).toBe(false);
  // The request must not go out at all, not even with the new user's token.
  expect(sandbox.requests.filter(({ url }) => url.pathname.endsWith('portfolio'))).toEqual([]);
});
