/*
 * Tests two home page components from the outside. The first test puts banners into the real
 * store, renders the card, presses it and compares the calls that reach three spied services. The
 * second starts a sandbox, sets the body of one response, renders the top banner and waits for its
 * loading state to end before looking for the offer. In both, the data has to be in place before
 * the render.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { NavigationService } from '@/platform/navigation';
import { AnalyticsService } from '@/services/AnalyticsService';
import { setAppData } from '@/store/appData';
import { store } from '@/store/store';
import { startSandboxAs } from '@/testing/sandbox';
import { HighlightsCardComponent } from './HighlightsCardComponent';
import { TopBannerComponent } from './TopBannerComponent';

const CALL = 'https://calls.example/expert';

// Each row holds a name, the banner's fields, the expected `navigate` calls and the expected
// `openURL` calls. Calls are lists of argument lists, so `[[CALL]]` means one call with one
// argument and `[]` means no call.
test.each([
  ['a route', { segment: 'fd', onPress: 'HomeScreen' }, [['HomeScreen', { segment: 'fd' }]], []],
  ['a consultation', { segment: 'consultation', onPress: CALL }, [], [[CALL]]],
  ['a link that is not a web address', { segment: 'consultation', onPress: 'tel:1' }, [], []],
  ['no target', { segment: 'fd' }, [], []],
])(
  'a banner with %s logs its press and opens only what it may',
  async (_, banner, routes, urls) => {
    // `spyOn` can hand back the spy of the previous row, so its calls are cleared first. The
    // mocked return values keep the press from really navigating or opening a link.
    const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockClear().mockReturnValue();
    const navigate = jest.spyOn(NavigationService, 'navigate').mockClear().mockReturnValue();
    const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
    // The two lists hold different pictures, so the logged `shares.webp` proves that the type
    // `stocks` reads the second list.
    store.dispatch(
      setAppData({
        homeScreenBanners: [{ imageUrl: 'home.webp' }],
        unlistedStockBanners: [{ imageUrl: 'shares.webp', ...banner }],
      }),
    );
    render(
      <Provider store={store}>
        <HighlightsCardComponent type="stocks" />
      </Provider>,
    );

    const button = await screen.findByRole('button', { name: 'Offer 1' });
    // The async `act` lets promises started by the press settle before the calls are compared.
    await act(async () => fireEvent.press(button));

    // The press is logged exactly once in every row, also when it leads nowhere.
    expect(logEvent.mock.calls).toEqual([
      [{ eventName: 'App_HomeBanner', eventData: { imageUrl: 'shares.webp' } }],
    ]);
    expect(navigate.mock.calls).toEqual(routes);
    expect(openURL.mock.calls).toEqual(urls);
  },
);

// The offer's limit is inclusive: rank 50,000 shows it and 50,001 doesn't. Rank 0 doesn't count as
// a good rank, and a failed response hides the offer even with rank 1. A yield of 0 hides it too.
test.each([
  ['getRank', { success: true, data: { rank: 50_000 } }, true],
  ['getRank', { success: true, data: { rank: 50_001 } }, false],
  ['getRank', { success: true, data: { rank: 0 } }, false],
  ['getRank', { success: false, data: { rank: 1 } }, false],
  ['getPrice', { success: true, data: { ytm: 0 } }, false],
])('when %s responds %j, the first-investment offer is shown: %s', async (path, body, isShown) => {
  const sandbox = await startSandboxAs('9000000003');
  await sandbox.control('next', { path, body });
  render(
    <NavigationContainer>
      <TopBannerComponent />
    </NavigationContainer>,
  );

  // Checked right after the render, so that the wait below can't pass merely because loading never
  // began.
  expect(screen.getByLabelText('Loading')).toBeTruthy();
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
  expect(!!screen.queryByText(/eligible to get [\d.]+% p\.a\./)).toBe(isShown);
});
