import { UserService } from '@/api/UserService';
import { showAlert } from '@/platform/alert';
import { NavigationService } from '@/platform/navigation';
import { startSandboxAs } from '@/testing/sandbox';
import { handOff, openKivoPage } from './handOff';

jest.mock('@/platform/alert');

const FAILED = 'Something went wrong, unable to store the consent.';

test.each([
  [{ body: { successs: false, error: 'Not for you.' } }, 'Not for you.'],
  [{ body: { success: true } }, FAILED],
  [{ status: 500 }, FAILED],
])('without a stored consent the user is not signed in there: %j', async (fault, message) => {
  const navigate = jest.spyOn(NavigationService, 'navigate');
  const sandbox = await startSandboxAs('9000000003');
  await sandbox.control('next', { path: 'setConsent', ...fault });
  await handOff({ type: 'kivoBondsItems', assetCode: 'godavari1' });

  expect(showAlert).toHaveBeenLastCalledWith('', message);
  expect(sandbox.requests).toMatchObject([{ body: { consent: true, type: 'jumpToKivo' } }]);
  expect(navigate).not.toHaveBeenCalled();
});

test.each([
  [{ status: 500 }, 'could not open Kivo'],
  [{ body: { success: false, message: '3' } }, 'could not open Kivo'],
  [{ body: { success: false, message: 'Your account is blocked.' } }, 'Your account is blocked.'],
])('a link that can not be fetched is reported: %j', async (answer, text) => {
  const sandbox = await startSandboxAs('9000000003');
  await sandbox.control('next', { path: 'users/jump', ...answer });
  await handOff({ type: 'kivoBondsItems', assetCode: 'godavari1' });
  expect(showAlert).toHaveBeenLastCalledWith('', expect.stringContaining(text));
});

test('a slow hand-off does not replace the page of a later one', async () => {
  const navigate = jest.spyOn(NavigationService, 'navigate').mockImplementation();
  await startSandboxAs('9000000003');
  let openSlow = (_: string) => {};
  const slowUrl = new Promise<string>((resolve) => {
    openSlow = resolve;
  });
  jest
    .spyOn(UserService, 'getKivoEasyUrl')
    .mockReturnValueOnce(slowUrl)
    .mockResolvedValueOnce('https://later');
  const slow = openKivoPage({ assetCode: 'slow' });
  await handOff({ assetCode: 'later' });
  openSlow('https://slow');
  await slow;

  expect(navigate.mock.calls).toMatchObject([[expect.any(String), { uri: 'https://later' }]]);
});
