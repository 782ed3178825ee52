import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { updateEndPoint } from '@/http/endPoint';
import { showAlert } from '@/platform/alert';
import { NavigationService } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { showToast } from '@/platform/toast';
import { LoginService } from '@/services/session/LoginService';
import { ENVIRONMENTS } from '@/settings/environments';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';
import { ThemeProvider } from '@/theme/ThemeContext';
import { ChangeServerModal } from './ChangeServerModal';

jest.mock('@/platform/alert');

const setShow = jest.fn();
jest.mock('@/platform/toast');
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

beforeEach(async () => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  await storage.clear();
  updateEndPoint(ENVIRONMENTS.PROD.main);
});

/** Opens the sheet over the home of a signed-in user. */
async function openSheet() {
  const { sandbox } = await openRoute('HomeScreen', { as: '9000000001' });
  render(<ChangeServerModal show setShow={setShow} />, { wrapper: ThemeProvider });
  await wait(400);
  return sandbox;
}

async function chooseUat(buttonText: 'Cancel' | 'Continue') {
  fireEvent.press(screen.getByRole('button', { name: /^UAT/ }));
  const [, question, buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
  expect(question).toBe('Change BE Server from PROD to UAT?');
  await act(async () => buttons?.find(({ text }) => text === buttonText)?.onPress?.());
}

const currentState = async () => ({
  user: store.getState().session.session?.name,
  base: await storage.getItem('ZEF_ENDPOINT'),
  screen: NavigationService.getCurrentScreen(),
});

test('signs the user out of one server and switches to another', async () => {
  const sandbox = await openSheet();
  await chooseUat('Continue');
  await wait(400);
  expect(setShow).toHaveBeenCalledWith(false);
  expect(await currentState()).toEqual({
    user: undefined,
    base: ENVIRONMENTS.UAT.main,
    screen: 'HomeScreen',
  });
  await wait(200);
  expect(NavigationService.getCurrentScreen()).toBe('LoginScreen');

  await LoginService.isExistingEmailUser({ email: 'asha@mail.example' });
  const paths = sandbox.requests.map(({ url }) => url.pathname);
  expect(paths).toContain('/prod/main/auth/logout');
  expect(paths.at(-1)).toBe('/uat/main/auth/isExisitingUser');
});

test('neither "Cancel" nor a failed logout changes anything', async () => {
  const unchanged = { user: 'Ananya Iyer', base: null, screen: 'HomeScreen' };
  await openSheet();
  await chooseUat('Cancel');
  await wait(1000);
  expect(await currentState()).toEqual(unchanged);

  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(storage, 'multiRemove').mockRejectedValueOnce(new Error('locked'));
  await chooseUat('Continue');
  await wait(1000);
  expect(await currentState()).toEqual(unchanged);
  expect(setShow).not.toHaveBeenCalled();
});

test('when the new server cannot be stored, the signed-out user sees an error and can sign in', async () => {
  await openSheet();
  jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(storage, 'setItem').mockRejectedValue(new Error('full'));
  await chooseUat('Continue');
  await wait(1000);
  expect(await currentState()).toEqual({ user: undefined, base: null, screen: 'LoginScreen' });
  expect(showToast).toHaveBeenCalledWith('error', 'Something went wrong');
});
