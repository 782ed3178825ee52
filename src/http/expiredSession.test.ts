import { showAlert } from '@/platform/alert';
import { storage } from '@/platform/storage';
import { showToast } from '@/platform/toast';
import { ENVIRONMENTS } from '@/settings/environments';
import { startSandbox } from '@/testing/sandbox';
import { apiClient } from './apiClient';
import { onSessionExpired, resetExpiryGuard } from './expiredSession';

jest.mock('@/platform/alert');
jest.mock('@/platform/toast');

const { main, bonds } = ENVIRONMENTS.UAT;

let sandbox: ReturnType<typeof startSandbox>;
const signOut = jest.fn(() => storage.clear());
onSessionExpired(signOut);

beforeEach(async () => {
  jest.clearAllMocks();
  resetExpiryGuard();
  sandbox = startSandbox();
  await storage.setItem('session', JSON.stringify({ token: 'old' }));
});

/** Sends a request that the sandbox rejects with a 401. */
async function requestWith401(url = `${main}a`, message = '', delay = 0) {
  await sandbox.control('next', { path: 'a', status: 401, delay, body: { message } });
  await expect(apiClient.get(url)).rejects.toMatchObject({ response: { status: 401 } });
}

test('401s from the main API sign out only once, until a different error occurs', async () => {
  await Promise.all([requestWith401(), requestWith401()]);
  expect(signOut).toHaveBeenCalledTimes(1);
  await requestWith401();
  expect(signOut).toHaveBeenCalledTimes(1);
  await requestWith401(`${bonds}a`);
  await requestWith401();
  expect(signOut).toHaveBeenCalledTimes(2);
  expect(showAlert).not.toHaveBeenCalled();
});

test.each([
  ['Please sign in again', undefined],
  ['This version is too old', [{ text: 'Update Now', onPress: expect.any(Function) }]],
])('shows the server message: %s', async (message, buttons) => {
  await requestWith401(`${main}a`, message);
  expect(showAlert).toHaveBeenCalledWith('', message, buttons);
});

test('a late 401 for the previous user does not sign out the current one', async () => {
  const late = requestWith401(`${main}a`, '', 50);
  await new Promise((resolve) => setTimeout(resolve, 20));
  await storage.setItem('session', JSON.stringify({ token: 'new' }));
  await late;
  expect(signOut).not.toHaveBeenCalled();
});

test('a failed sign-out shows its error', async () => {
  signOut.mockRejectedValueOnce(new Error('The storage is locked'));
  await requestWith401();
  expect(showToast).toHaveBeenCalledWith('error', 'The storage is locked');
});

test('a 401 without a token is shown at login, but does not sign out a user who has signed in since', async () => {
  await storage.clear();
  const late = requestWith401(`${main}a`, '', 50);
  await new Promise((resolve) => setTimeout(resolve, 20));
  await storage.setItem('session', JSON.stringify({ token: 'new' }));
  await late;
  expect(signOut).not.toHaveBeenCalled();

  await storage.clear();
  await requestWith401(`${main}a`, 'This version is too old');
  expect(showAlert).toHaveBeenCalledTimes(1);
});
