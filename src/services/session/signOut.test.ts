import { File, Paths } from 'expo-file-system';
import { onSessionExpired } from '@/http/expiredSession';
import { showAlert } from '@/platform/alert';
import { NavigationService } from '@/platform/navigation';
import { upswingSdk } from '@/platform/sdk/upswingSdk';
import { storage } from '@/platform/storage';
import { setAppData } from '@/store/appData';
import { setCug, setSession } from '@/store/session';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { startSandbox } from '@/testing/sandbox';
import { endSession } from './endSession';
import { confirmSignOut } from './signOut';

jest.mock('@/platform/alert');

const showLogin = jest.spyOn(NavigationService, 'reset');
let sandbox: ReturnType<typeof startSandbox>;

beforeEach(async () => {
  jest.clearAllMocks();
  sandbox = startSandbox();
  const session = { token: 'secret', email: 'asha@mail.example' };
  await storage.setItem('session', JSON.stringify(session));
  await storage.setItem('referrer_source', 'fd');
  store.dispatch(setSession(session));
  store.dispatch(setCug({ bullion: { cugMode: true, allowed: [] } }));
  store.dispatch(setAppData({ products: [] }));
});

/** Presses "Logout" in the confirmation alert and waits for the sign-out. */
async function logOut() {
  confirmSignOut();
  const [, , buttons] = jest.mocked(showAlert).mock.calls[0] ?? [];
  buttons?.find(({ text }) => text === 'Logout')?.onPress?.();
  await new Promise((resolve) => setTimeout(resolve, 50));
}

test('clears all user data and notifies the main API', async () => {
  const copiedDocument = new File(Paths.cache, 'DocumentPicker/pan.pdf');
  copiedDocument.create({ intermediates: true });
  await logOut();
  expect(await storage.getItem('session')).toBeNull();
  expect(copiedDocument.exists).toBe(false);
  expect(store.getState()).toMatchObject({
    session: { session: null, cug: null },
    appData: { appData: { products: [] } },
  });
  expect(showLogin).toHaveBeenCalled();
  expect(sandbox.requests).toMatchObject([
    {
      url: { pathname: '/uat/main/auth/logout' },
      body: { email: 'asha@mail.example', token: 'secret', source: 'iosApp', Platform: 'ios' },
    },
  ]);
});

test('an expired session ends at the deposit partner, too', async () => {
  const leavePartner = jest.spyOn(upswingSdk, 'logout');
  onSessionExpired(endSession);
  await store.dispatch(fetchKYCState());
  expect(leavePartner).toHaveBeenCalled();
});

test('a failed sign-out shows an alert and keeps the user signed in', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(storage, 'multiRemove').mockRejectedValueOnce(new Error('locked'));
  await logOut();
  expect(showAlert).toHaveBeenLastCalledWith('', 'Unable to logout. Please try again later.');
  expect(store.getState().session.session?.token).toBe('secret');
  expect(showLogin).not.toHaveBeenCalled();
});

test.each([
  ['succeeds', {}],
  ['is a 401', { status: 401, body: { message: 'Your session has expired' } }],
])('a chain of requests ends at the sign-out, when the late response %s', async (_, response) => {
  const expire = jest.fn(async () => {});
  onSessionExpired(expire);
  await sandbox.signIn('9000000003');
  await sandbox.control('next', { path: 'thirdpartyData', delay: 100, ...response });
  const chain = store.dispatch(fetchKYCState());
  await logOut();
  await chain;
  expect(sandbox.requests.map(({ url }) => url.pathname).sort()).toEqual([
    '/uat/main/auth/logout',
    '/uat/main/users/thirdpartyData',
  ]);
  expect(expire).not.toHaveBeenCalled();
});
