import { showAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';
import { showToast } from '@/platform/toast';
import { ENVIRONMENTS } from '@/settings/environments';
import { startSandbox } from '@/testing/sandbox';
import { apiClient } from './apiClient';
import { expectExpiry, onSessionExpired } from './expiredSession';

jest.mock('@/platform/alert');
jest.mock('@/platform/toast');

const { main, bonds } = ENVIRONMENTS.UAT;

let sandbox: ReturnType<typeof startSandbox>;
const signOut = jest.fn(() => storage.clear());
onSessionExpired(signOut);

beforeEach(async () => {
  jest.clearAllMocks();
  expectExpiry();
  sandbox = startSandbox();
  await storage.setItem('session', JSON.stringify({ token: 'old' }));
});

/** Asks for something that the next answer refuses. */
async function refused(url = `${main}a`, message = '', delay = 0) {
  await sandbox.control('next', { path: 'a', status: 401, delay, body: { message } });
  await expect(apiClient.get(url)).rejects.toMatchObject({ response: { status: 401 } });
}

test('the main API ends the session once, until something else has failed', async () => {
  await Promise.all([refused(), refused()]);
  expect(signOut).toHaveBeenCalledTimes(1);
  await refused();
  expect(signOut).toHaveBeenCalledTimes(1);
  await refused(`${bonds}a`);
  await refused();
  expect(signOut).toHaveBeenCalledTimes(2);
  expect(showAlert).not.toHaveBeenCalled();
});

test.each([
  ['Please sign in again', undefined],
  ['This version is too old', [{ text: 'Update Now', onPress: expect.any(Function) }]],
])('tells the user: %s', async (message, buttons) => {
  await refused(`${main}a`, message);
  expect(showAlert).toHaveBeenCalledWith('', message, buttons);
});

test('a late answer to the user before does not sign out the one who is here now', async () => {
  const late = refused(`${main}a`, '', 50);
  await new Promise((resolve) => setTimeout(resolve, 20));
  await storage.setItem('session', JSON.stringify({ token: 'new' }));
  await late;
  expect(signOut).not.toHaveBeenCalled();
});

test('a sign-out that fails says why', async () => {
  signOut.mockRejectedValueOnce(new Error('The storage is locked'));
  await refused();
  expect(showToast).toHaveBeenCalledWith('error', 'The storage is locked');
});

test('a 401 without a token is shown at the login, but signs nobody out who has come since', async () => {
  await storage.clear();
  const late = refused(`${main}a`, '', 50);
  await new Promise((resolve) => setTimeout(resolve, 20));
  await storage.setItem('session', JSON.stringify({ token: 'new' }));
  await late;
  expect(signOut).not.toHaveBeenCalled();

  await storage.clear();
  await refused(`${main}a`, 'This version is too old');
  expect(showAlert).toHaveBeenCalledTimes(1);
});
