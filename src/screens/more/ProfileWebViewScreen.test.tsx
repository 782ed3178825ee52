/*
 * Mounts the profile and vault screens in the app's own navigator and checks what back presses,
 * page messages and page loads do to the stack or to the page's props. The WebView, the external
 * opener and two other screens are mocked. `open` signs a test user in on HomeScreen and then
 * navigates, so HomeScreen lies below the page. Back presses go through a listener set kept here,
 * and page events are fired at the element found by its title.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Alert, BackHandler } from 'react-native';
import { updateEndPoint } from '@/http/endPoint';
import { NavigationService, navigationRef } from '@/platform/navigation';
import { openUrl } from '@/platform/openUrl';
import { API_ENDPOINT, ENVIRONMENTS } from '@/settings/environments';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';

// Only `openUrl` is replaced; the module's other exports stay real. Tests can make it reject and
// read its calls.
jest.mock('@/platform/openUrl', () => ({
  ...jest.requireActual('@/platform/openUrl'),
  openUrl: jest.fn(),
}));
jest.mock('@/screens/home/AppHomeScreen', () => ({ AppHomeScreen: () => null }));
jest.mock('@/screens/bonds/details/BondDetailsScreen', () => ({ BondDetailsScreen: () => null }));

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use an outer variable only if
 * the name starts with `mock`.
 */
const mockGoBack = jest.fn();
jest.mock('react-native-webview', () => {
  const { createElement, useImperativeHandle } = require('react');
  return {
    WebView: ({ ref, ...props }: { ref: unknown }) => {
      // Gives the page under test a ref with `goBack`. The other props land on a plain element,
      // where tests read them or fire them as events.
      useImperativeHandle(ref, () => ({ goBack: mockGoBack }));
      return createElement('WebView', props);
    },
  };
});

const { main, web } = ENVIRONMENTS.UAT;
const navigate = (name: string, params?: object) =>
  act(async () => NavigationService.navigate(name, params));
/**
 * Leaves out the generated route keys, so that a stack can be compared with plain name and params
 * pairs.
 */
const stack = () => navigationRef.getRootState()?.routes.map(({ name, params }) => [name, params]);
const page = () => screen.getByLabelText('My Profile');

const backListeners = new Set<Parameters<typeof BackHandler.addEventListener>[1]>();
/**
 * Imitates Android's order: the newest listener is asked first, and the first to return true ends
 * the search.
 */
const pressBack = () =>
  act(
    async () =>
      void [...backListeners]
        .reverse()
        .some((listener) => listener({ type: 'hardwareBackPress', timeStamp: 0 })),
  );

beforeEach(() => {
  jest.clearAllMocks();
  updateEndPoint(API_ENDPOINT);
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    backListeners.add(listener);
    // Removal has to work as on a device, because a screen that loses focus gives up the key by
    // calling `remove`.
    return { remove: () => backListeners.delete(listener) };
  });
});

async function open(params?: object, name = 'ProfileWebViewScreen') {
  await openRoute('HomeScreen', { as: '9000000003' });
  await navigate(name, params);
}

test.each([
  ['ProfileWebViewScreen', 'My Profile', 'dazodazizaz-profile'],
  ['DocVault', 'Create Account', 'duradovodur-erarovov'],
])('%s signs in to its page, whatever URL it is given', async (name, title, route) => {
  await open({ url: 'https://evil.example/' }, name);
  const token = store.getState().session.session?.token;
  expect((await screen.findByLabelText(title)).props).toMatchObject({
    incognito: true,
    source: { uri: `${main}auth/launch?token=${token}&redir=${web}platform/#/${route}` },
  });
});

test('a custom server gets no token', async () => {
  // Signing in comes first, so that a token exists and the notice can only be due to the server.
  // Without a token the screen would show nothing at all.
  await openRoute('HomeScreen', { as: '9000000003' });
  updateEndPoint('https://custom.example/');
  await navigate('ProfileWebViewScreen');
  expect(await screen.findByText('This page is not available')).toBeOnTheScreen();
  expect(screen.queryByLabelText('My Profile')).toBeNull();
});

const HOME = ['HomeScreen', undefined];

// In the last case the bond code wins over the asset code and the segment. BondDetailsScreen
// wasn't in the stack and takes the page's place instead of being pushed above it.
test.each([
  [{}, [HOME]],
  [{ segment: 'bonds' }, [['HomeScreen', { segment: 'bonds' }]]],
  [
    { bondCode: 'deccan2', assetCode: 'mld1', segment: 'bonds' },
    [HOME, ['BondDetailsScreen', { bondCode: 'deccan2', refresh: true }]],
  ],
])('back with %j leaves the screen for good', async (params, expected) => {
  await open(params);
  await pressBack();
  expect(stack()).toEqual(expected);
});

test('the back key is left to a screen that covers this one', async () => {
  // With this segment, a listener that was still active would pop to HomeScreen. Only AboutUs may
  // go.
  await open({ segment: 'bonds' });
  await navigate('AboutUs');
  await pressBack();
  expect(NavigationService.getCurrentScreen()).toBe('ProfileWebViewScreen');
});

// "DashBoard" matches in any letter case, and data that isn't text counts as a plain step back.
// Other actions and text that isn't JSON leave the stack alone. The bond code in the params has no
// effect on messages, so 7 leads to HomeScreen and not to the bond.
test.each([
  ['{"action":"GO_BACK","data":"DashBoard"}', [['HomeScreen', { segment: 'unlistedEquities' }]]],
  ['{"action":"GO_BACK","data":7}', [HOME]],
  ['{"action":"DIGIO_ESIGN"}', [HOME, ['ProfileWebViewScreen', expect.anything()]]],
  ['GO_BACK', [HOME, ['ProfileWebViewScreen', expect.anything()]]],
])('the message %s', async (data, expected) => {
  await open({ bondCode: 'deccan2' });
  await act(async () => fireEvent(page(), 'message', { nativeEvent: { data, url: web } }));
  expect(stack()).toEqual(expected);
});

test('a page that the system has ended signs in again', async () => {
  await open();
  const { uri } = page().props.source;
  fireEvent(page(), 'navigationStateChange', { url: `${web}bank`, loading: false });
  // The source follows the page's own navigation, so the return to the launch address below is a
  // real change.
  expect(page().props.source.uri).toBe(`${web}bank`);
  fireEvent(page(), 'contentProcessDidTerminate');
  expect(page().props.source.uri).toBe(uri);
});

test('a loaded PDF is opened externally once, and the page steps back even if that fails', async () => {
  jest.mocked(openUrl).mockRejectedValue(new Error('No viewer'));
  await open();
  const url = `${web}pan.pdf`;
  fireEvent(page(), 'navigationStateChange', { url, loading: true });
  expect(screen.getByText('Loading...')).toBeOnTheScreen();
  expect(openUrl).not.toHaveBeenCalled();

  fireEvent(page(), 'navigationStateChange', { url, loading: false });
  // The repeated event must not open the file or step back a second time.
  fireEvent(page(), 'navigationStateChange', { url, loading: false });
  // Lets the rejected `openUrl` settle before the step back is counted.
  await act(async () => {});
  expect(jest.mocked(openUrl).mock.calls).toEqual([[url]]);
  expect(mockGoBack).toHaveBeenCalledTimes(1);
});

// The third host merely begins with "wa.me", so it counts as an ordinary page.
test.each([
  ['whatsapp://send?phone=1', false],
  ['https://wa.me/912200000001', false],
  ['https://wa.me.evil.example/', true],
])('%s is loaded in the page: %s', async (url, isLoaded) => {
  jest.mocked(openUrl).mockRejectedValue(new Error('No app'));
  const alert = jest.spyOn(Alert, 'alert');
  await open();
  expect(page().props.onShouldStartLoadWithRequest({ url })).toBe(isLoaded);
  await act(async () => {});
  expect(alert.mock.calls.map(([title]) => title)).toEqual(
    isLoaded ? [] : ['WhatsApp not installed'],
  );
});
