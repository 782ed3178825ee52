import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { showAlert } from '@/platform/alert';
import { copyText } from '@/platform/clipboard';
import { navigationRef } from '@/platform/navigation';
import { storage } from '@/platform/storage';
import { showToast } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import { setAppData } from '@/store/appData';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { MoreScreen } from './MoreScreen';

jest.mock('@/platform/alert');
jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(async () => {}) }));

const NEW_CUSTOMER = '9000000001';
const HAS_AN_ORDER = '9000000003';
const STAFF = '9000000005';

const Stack = createNativeStackNavigator();
jest.mock('@/platform/toast');
const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockImplementation(() => {});
const requestReview = jest.fn();
const setPortfolioType = jest.fn();

beforeEach(() => jest.clearAllMocks());

async function openMenu(phone = NEW_CUSTOMER) {
  const sandbox = startSandbox();
  store.dispatch(setSession(await sandbox.signIn(phone)));
  const others = ['Profile', 'MilestoneScreen', 'ReferralScreen', 'GeneralFAQScreen'];
  render(
    <Provider store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="HomeScreen">
            {() => (
              <MoreScreen
                thirdPartyData={null}
                firebaseInstallationId="an-id"
                requestReview={requestReview}
                setPortfolioType={setPortfolioType}
              />
            )}
          </Stack.Screen>
          {[...others, 'MarketingWebViewScreen', 'LoginScreen'].map((name) => (
            <Stack.Screen key={name} name={name}>
              {() => null}
            </Stack.Screen>
          ))}
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => {});
  return sandbox;
}

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));
const route = () => navigationRef.getCurrentRoute();

/** Presses a button of the most recent alert. */
async function pressAlertButton(choice: string) {
  const [, , buttons] = jest.mocked(showAlert).mock.lastCall ?? [];
  await act(async () => buttons?.find(({ text }) => text === choice)?.onPress?.());
}

test.each([
  [/Ananya Iyer/, 'Profile', undefined, undefined],
  ['Milestones', 'MilestoneScreen', undefined, 'More_Milestones'],
  ['Refer & Rewards', 'ReferralScreen', { unlistedEquityList: [], setPortfolioType }, 'More_Refer'],
  [
    'Blogs',
    'MarketingWebViewScreen',
    { uri: 'https://blog.example/', title: 'Blogs' },
    'More_Blogs',
  ],
  ['General FAQs', 'GeneralFAQScreen', undefined, undefined],
])('%s opens %s', async (row, name, params, eventName) => {
  store.dispatch(setAppData({ appConf: { blogUrl: 'https://blog.example/' } }));
  await openMenu();
  press(row);
  expect(route()).toMatchObject({ name, params });
  expect(logEvent.mock.calls).toEqual(eventName ? [[{ eventName }]] : []);
});

test('staff can copy their device identifiers', async () => {
  await openMenu(STAFF);
  press('Rate Us');
  expect(requestReview).toHaveBeenCalled();

  press('Push Notification Token');
  expect(copyText).not.toHaveBeenCalled(); // there is none yet

  jest.useFakeTimers();
  press(/Firebase App Instance Id/);
  expect(copyText).toHaveBeenCalledWith('an-id');
  await act(() => jest.advanceTimersByTimeAsync(299));
  expect(showToast).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTimeAsync(1));
  expect(showToast).toHaveBeenCalledWith('success', 'copied to clipboard');
  jest.useRealTimers();
});

test('logging out opens the login screen', async () => {
  await openMenu();
  press('Logout');
  expect(showAlert).toHaveBeenCalledWith('', 'Are you sure you want to logout?', expect.anything());
  await pressAlertButton('Logout');
  await waitFor(() => expect(route()?.name).toBe('LoginScreen'));
});

describe('deleting the account', () => {
  const isSignedIn = async () =>
    (await storage.getItem('session')) !== null && store.getState().session.session !== null;

  test('ends the session, even if the clean-up fails', async () => {
    const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
    await openMenu();
    const keys = jest.spyOn(storage, 'getAllKeys').mockRejectedValue(new Error('locked'));
    press('Delete Account');
    await pressAlertButton('Delete Account');
    await waitFor(() =>
      expect(showAlert).toHaveBeenLastCalledWith('Account deleted successfully!'),
    );
    expect(route()?.name).toBe('LoginScreen');
    expect(store.getState().session.session).toBeNull();
    expect(logged).toHaveBeenCalledWith('Account deletion (Error):', 'locked');
    keys.mockRestore();
  });

  test.each([
    ['refused', HAS_AN_ORDER, undefined, /order of yours is being processed/],
    [
      'refused without a reason',
      NEW_CUSTOMER,
      { body: { success: false } },
      'Something went wrong',
    ],
    ['failed', NEW_CUSTOMER, { status: 500, body: '' }, /Please try again later/],
  ])('changes nothing when it is %s', async (_, phone, response, reason) => {
    const sandbox = await openMenu(phone);
    if (response) await sandbox.control('next', { path: 'users/delete', ...response });
    press('Delete Account');
    await pressAlertButton('Cancel');
    expect(sandbox.requests).toEqual([]);

    await pressAlertButton('Delete Account');
    const text = typeof reason === 'string' ? reason : expect.stringMatching(reason);
    await waitFor(() => expect(showToast).toHaveBeenCalledWith('error', text));
    expect(await isSignedIn()).toBe(true);
    expect(route()?.name).toBe('HomeScreen');
  });
});
