/*
 * Drives the drawer through its buttons with a mocked alert and fake timers, and checks the
 * session, the cached KYC data and the current screen afterwards. `openDrawer` prepares the user
 * and the store, and `answerAlert` plays the user's reply to the latest alert.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { updateEndPoint } from '@/http/endPoint';
import { showAlert } from '@/platform/alert';
import { NavigationService } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { ENVIRONMENTS } from '@/settings/environments';
import { store } from '@/store/store';
import { fetchKYCState } from '@/store/userKYC/operations';
import { openRoute } from '@/testing/openRoute';
import { ThemeProvider } from '@/theme/ThemeContext';
import { SideDrawerModal } from './SideDrawerModal';

jest.useFakeTimers();
jest.mock('@/platform/alert');

const KAVYA = '9000000005';
const SANA = '9000000007';
const setDrawerOpen = jest.fn();
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

beforeEach(() => {
  jest.clearAllMocks();
  updateEndPoint(ENVIRONMENTS.UAT.main);
});

async function openDrawer(as: string) {
  const { sandbox } = await openRoute('LandingScreen', { as });
  // Fills the KYC section first, so that the tests can tell whether signing out has left it alone.
  await act(() => store.dispatch(fetchKYCState()));
  render(<SideDrawerModal drawerOpen setDrawerOpen={setDrawerOpen} />, { wrapper: ThemeProvider });
  await act(() => jest.advanceTimersByTimeAsync(500));
  return sandbox;
}

async function answerAlert(text: string) {
  // The mocked alert shows nothing, so the reply is given by calling `onPress` of the button with
  // that text, taken from the third argument.
  const [, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
  await act(async () => buttons?.find((button) => button.text === text)?.onPress?.());
  await act(() => jest.advanceTimersByTimeAsync(1000));
}

const state = () => ({
  user: store.getState().session.session?.name,
  hasKyc: store.getState().userKYC.tpdData !== null,
  screen: NavigationService.getCurrentScreen(),
});

test.each([
  ['Logout', 'Logout'],
  ['Delete Account', 'Delete Account'],
])('"%s" ends the session, but leaves the other sections of the store', async (entry, answer) => {
  await openDrawer(SANA);
  // This user isn't staff, so the server entry must be missing.
  expect(screen.queryByText(/^Server/)).toBeNull();
  press(entry);
  expect(setDrawerOpen).toHaveBeenCalledWith(false);
  await answerAlert(answer);
  expect(state()).toEqual({ user: undefined, hasKyc: true, screen: 'LoginScreen' });
  // The session must be gone from the device's storage as well as from the store.
  expect(await storage.getItem('session')).toBeNull();
});

test('staff switch to another server, which signs them out', async () => {
  await openDrawer(KAVYA);
  press('Server (UAT)');
  // This entry only unfolds the list, so the drawer has to stay open.
  expect(setDrawerOpen).not.toHaveBeenCalled();
  // UAT is the current server, and pressing it asks nothing.
  press(/^UAT/);
  expect(showAlert).not.toHaveBeenCalled();
  press(/^INDIA/);
  expect(showAlert).toHaveBeenLastCalledWith(
    '',
    'Change BE Server from UAT to INDIA?',
    expect.anything(),
    { cancelable: false },
  );
  await answerAlert('Continue');
  expect(state()).toEqual({ user: undefined, hasKyc: true, screen: 'LoginScreen' });
  // The choice is stored too, not just held in memory.
  expect(await storage.getItem('ZEF_ENDPOINT')).toBe(ENVIRONMENTS.INDIA.main);
});
