/*
 * Tests the fixed deposit page as a user meets it: rendered in a real navigator with the real
 * store, and operated through the roles and names of its controls. `open` fills the store before
 * it renders, so the tests start with loaded lists. Opening the partner and logging events are
 * replaced by mocks, whose calls show what a press has led to.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { PageScrollHandle } from '@/components/common/lists/PageScroll';
import { AnalyticsService } from '@/services/AnalyticsService';
import { openFdPartner } from '@/services/openFdPartner';
import { setAppData } from '@/store/appData';
import { fetchFdFaq, fetchFdList, setLoadingState } from '@/store/fd';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { FDHome } from './FDHome';

jest.mock('@/services/openFdPartner', () => ({ openFdPartner: jest.fn(async () => true) }));

const Stack = createNativeStackNavigator();
const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockImplementation(() => {});

beforeEach(() => {
  // Clears the recorded calls but keeps the implementations, so `openFdPartner` still resolves to
  // true and `logEvent` stays silent.
  jest.clearAllMocks();
  startSandbox();
  // The store is shared by all tests of the file, so what one has loaded must not reach the next.
  store.dispatch(clearAllReducers());
});

/**
 * `appData` stands for the remote configuration, and `page` for the scroll view around the page,
 * which is null unless a test needs it.
 */
async function open(appData: Record<string, unknown> = {}, page: PageScrollHandle | null = null) {
  store.dispatch(setAppData(appData));
  await store.dispatch(fetchFdList());
  await store.dispatch(fetchFdFaq());
  // Must come after the two lists have loaded: from here on a request stays pending, so no icon
  // can arrive and update the page in the middle of a test.
  globalThis.fetch = () => new Promise(() => {}); // no icons
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="HomeScreen">
            {() => (
              <FDHome thirdPartyData={null} reload={() => {}} scrollViewRef={{ current: page }} />
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

/**
 * `button` gives null for a missing button, so absence can be tested, whereas `press` throws.
 */
const button = (name: string | RegExp) => screen.queryByRole('button', { name });
const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }));

test('shows no buttons while one of its lists is loading', async () => {
  await open();
  expect(button(/^Book Now, Uttarkashi/)).toBeTruthy();
  // Changes the state of the FAQ list only, and leaves the loaded data alone. That is why the
  // booking button can come back after "failed".
  const setState = (loadingState: 'loading' | 'failed') =>
    act(() => store.dispatch(setLoadingState({ dataKey: 'fdFaq', loadingState })));
  setState('loading');
  expect(screen.queryAllByRole('button')).toHaveLength(0);
  setState('failed');
  expect(button(/^Book Now, Uttarkashi/)).toBeTruthy();
});

// The offer of the month and the booking button both lead to a product by its code, a category has
// its own path, and comparing opens the partner with an empty target. The patterns match only the
// start of a name, as more text may follow.
test.each([
  ['Our offer of the month', '?fsiList=UTKSIN&source=DEEPLINK'],
  [/^Book Now, Suryamukhi/, '?fsiList=SURYIN&source=DEEPLINK'],
  ['Tax-saving FDs', 'app/home/category/TAX_SAVER_FIXED_DEPOSIT?source=DEEPLINK'],
  [/^Compare/, ''],
])('%s opens the partner at "%s"', async (name, target) => {
  await open({ fdPriorityProduct: { productCode: 'UTKSIN', image: 'https://a.example/b.png' } });
  press(name);
  expect(openFdPartner).toHaveBeenCalledWith(target);
});

test('booking logs the product code', async () => {
  await open();
  press(/^Book Now, Uttarkashi/);
  // `flat` turns the calls into one list of their arguments. Comparing it as a whole also proves
  // the order of the two events, and that nothing else was logged.
  expect(logEvent.mock.calls.flat()).toEqual([
    { eventName: 'FD_Listing_Page_View_Details_UTKSIN' },
    { eventName: 'FD_BookFD_ButtonClick', eventData: { assetCode: 'UTKSIN' } },
  ]);
});

test('the rates are those of senior citizens until the switch is off', async () => {
  await open();
  expect(screen.getByText('9.20%')).toBeTruthy();
  // Calls the switch's `valueChange` handler with false. The senior rate must then be gone, not
  // merely joined by the lower one.
  fireEvent(screen.getByRole('switch', { name: 'Sr. Citizen (60+)' }), 'valueChange', false);
  expect(screen.queryByText('9.20%')).toBeNull();
  expect(screen.getByText('8.70%')).toBeTruthy();
});

// A collapsed section has no button at all, so the path is: show more, open the section, open the
// question, read the answer. "Show less" removes the section again, although it was open.
test('FAQ sections beyond the first three are collapsed', async () => {
  await open();
  const last = 'Getting your money back';
  expect(button(last)).toBeNull();
  press('Show more');
  press(last);
  press('What happens at maturity?');
  expect(screen.getByText(/^Principal and interest are paid/)).toBeTruthy();
  press('Show less');
  expect(button(last)).toBeNull();
});

// The offer has an image but no product code, and the video a title but no ID. Both can be seen
// and pressed, but neither the partner nor a player with a "Close" button opens.
test('items with incomplete remote config are hidden or do nothing', async () => {
  await open({
    fdPriorityProduct: { image: 'https://a.example/b.png' },
    youtubeVideoIds: { fdVideos: [{ title: 'Coming soon' }] },
  });
  press('Our offer of the month');
  expect(openFdPartner).not.toHaveBeenCalled();
  press('Coming soon');
  expect(button('Close')).toBeNull();

  // Here the offer is absent and the videos are a string instead of an object; the page must
  // survive that and leave both out.
  act(() => store.dispatch(setAppData({ youtubeVideoIds: 'none' })));
  expect(button('Our offer of the month')).toBeNull();
  expect(button('Coming soon')).toBeNull();
});

test('the page scrolls to the disclaimer when it opens, not when it closes', async () => {
  const scrollToEnd = jest.fn();
  const page = { scrollTo() {}, scrollToView() {}, offsetOf: () => undefined };
  await open({}, { ...page, scrollToEnd });
  // Switched on after `open`, whose requests are awaited in real time. From here the scroll's
  // delay passes only through `advanceTimersByTime`.
  jest.useFakeTimers();
  press('Disclaimer');
  act(() => jest.advanceTimersByTime(300));
  press('Disclaimer');
  act(() => jest.advanceTimersByTime(1000));
  // One call in total: the first press opens the disclaimer and scrolls within 300 ms, while the
  // second closes it and adds nothing even after another 1000 ms.
  expect(scrollToEnd.mock.calls).toEqual([[{ animated: true }]]);
  jest.useRealTimers();
});
