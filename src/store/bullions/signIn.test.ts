import { showToast } from '@/platform/toast';
import { openApp } from '@/testing/bullionCustomer';
import { startSandbox } from '@/testing/sandbox';
import { clearAllReducers } from '../rootReducer';
import { setSession } from '../session';
import { store } from '../store';
import { getBullionPortfolio } from './holdings';
import { loginViaSso } from './signIn';

jest.mock('@/platform/toast', () => ({ showToast: jest.fn() }));

const sandbox = startSandbox();
const section = () => store.getState().bullions;

beforeEach(() => openApp(sandbox));

test('the partner gets a token of its own, and never that of the app', async () => {
  await store.dispatch(loginViaSso());
  await store.dispatch(getBullionPortfolio());

  const { ssoToken, refreshToken, portfolio } = section();
  const { userId, token = '' } = store.getState().session.session ?? {};
  expect(Number(portfolio.ALL?.current_amount)).toBeGreaterThan(0);
  const atPartner = sandbox.requests.filter(({ url }) => url.pathname.startsWith('/uat/bullion/'));
  const [signIn, holdings] = atPartner;
  expect(signIn?.headers.has('authorization')).toBe(false);
  expect(signIn?.headers.has('x-refresh-token')).toBe(false);
  expect(holdings?.url.pathname).toMatch(`customers/${userId}/portfolio`);
  expect(holdings?.headers.get('authorization')).toBe(`Bearer ${ssoToken}`);
  expect(holdings?.headers.get('x-refresh-token')).toBe(refreshToken);
  expect(JSON.stringify(atPartner.map(({ url, body }) => [url, body]))).not.toContain(token);
});

test.each([
  ['generateJwtForSso', {}, 'Something went wrong, unable to get JWT token'],
  ['generateJwtForSso', { message: 'Not now.' }, 'Not now.'],
  ['sso/verify', { data: {} }, 'Something went wrong, unable to authenticate user to Bullion'],
  ['sso/verify', { message: 'Not now.' }, 'Not now.'],
])('a sign-in that fails at %s says why: %j', async (path, body, text) => {
  await sandbox.control('next', { path, body });
  await store.dispatch(loginViaSso());
  expect(showToast).toHaveBeenLastCalledWith('error', text);
  expect(section()).toMatchObject({ ssoToken: '', loginError: text, isLoggingIn: false });
});

test('tokens of somebody who has left meanwhile are not kept for the next user', async () => {
  const signedIn = store.dispatch(loginViaSso());
  store.dispatch(clearAllReducers());
  store.dispatch(setSession({ token: 'next', userId: 'next' }));
  await signedIn;
  expect(section()).toMatchObject({ ssoToken: '', isLoggingIn: false });
});

test('a token that the partner refuses is dropped, so that the next screen signs in again', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  await store.dispatch(loginViaSso());
  await sandbox.control('next', { path: 'portfolio', status: 401 });
  await store.dispatch(getBullionPortfolio());
  expect(section().ssoToken).toBe('');
  expect(store.getState().session.session).not.toBeNull();
});
