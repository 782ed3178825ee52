import { act, fireEvent, waitFor } from '@testing-library/react-native';
import type { RefreshControlProps } from 'react-native';
import { toTabName } from '@/constants/tabNames';
import { NavigationService, navigationRef } from '@/platform/navigation';
import { AnalyticsService } from '@/services/AnalyticsService';
import type { RouteParams } from '@/services/routeParams';
import { setAppData } from '@/store/appData';
import { clearAllReducers } from '@/store/rootReducer';
import { clearSession } from '@/store/session';
import { store } from '@/store/store';
import { selectPurchaseCount } from '@/store/unlistedEquities';
import { updateThirdPartyWithoutKYCFetch } from '@/store/userKYC/operations';
import { openRoute } from '@/testing/openRoute';

const DEPOSITS_USER = '9000000002';

beforeEach(() => void store.dispatch(clearAllReducers()));
afterEach(() => void store.dispatch(clearSession())); // stops the start-up sequence

async function openHome(params?: RouteParams['HomeScreen']) {
  const { screen, sandbox } = await openRoute('HomeScreen', { params, as: DEPOSITS_USER });
  await screen.findByRole('tab', { name: 'FD' }); // the profile has loaded
  const requestedPaths = () => sandbox.requests.map(({ url }) => url.pathname);
  /** Returns a getter for the paths requested from now on. */
  const watchRequests = () => {
    const before = requestedPaths().length;
    return () => requestedPaths().slice(before);
  };
  const expectTab = (name: string) => screen.findByRole('tab', { name, selected: true });
  const goTo = (to: RouteParams['HomeScreen']) =>
    act(async () => NavigationService.navigate('HomeScreen', to));
  const refreshProps = (): RefreshControlProps | undefined =>
    screen.UNSAFE_root.findAll((node: { props: object }) => 'refreshControl' in node.props)[0]
      ?.props.refreshControl?.props;
  return { screen, sandbox, watchRequests, expectTab, goTo, refreshProps };
}

const segment = () => navigationRef.getCurrentRoute()?.params;

test('a tile opens its tab and updates the route params', async () => {
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
  store.dispatch(
    setAppData({
      productCards: [{ title: 'Fixed\ndeposits', productType: 'fd' }, { title: null }, null],
    }),
  );
  const { screen, watchRequests, expectTab, refreshProps } = await openHome();
  act(() => refreshProps()?.onRefresh?.());
  const requestedPaths = watchRequests();
  fireEvent.press(await screen.findByRole('button', { name: 'Fixed deposits' }));
  await expectTab('FD');
  expect(segment()).toMatchObject({ segment: 'fd' });
  await waitFor(() => expect(requestedPaths().join()).toMatch(/fd.*faq.*testimonials/i));

  const names = logEvent.mock.calls.map(([{ eventName }]) => eventName);
  expect(names.slice(-2)).toEqual(['Home_FDCard', 'FD_Tab_Click']);
  expect(logEvent.mock.lastCall?.[0].eventData).not.toHaveProperty('token');
});

test('requests a review only when another screen navigates to a different tab', async () => {
  const { screen, watchRequests, expectTab, goTo } = await openHome({ segment: 'more' });
  await expectTab('More');
  const requestedPaths = watchRequests();
  const reviews = () => requestedPaths().filter((path) => path.includes('npsDetails')).length;

  await goTo({ segment: 'more', inAppReview: true });
  fireEvent.press(screen.getByRole('tab', { name: 'FD' }));
  await expectTab('FD');
  expect(reviews()).toBe(0);
  await goTo({ segment: 'home', inAppReview: true });
  await expectTab('Home');
  await waitFor(() => expect(reviews()).toBe(1));
});

test('keeps the active tab when navigated to without one', async () => {
  const { expectTab, goTo } = await openHome({ segment: 'fd' });
  for (const params of [undefined, { segment: toTabName('') }]) {
    await goTo(params);
    await expectTab('FD');
    expect(segment()).toMatchObject({ segment: 'fd' });
  }
});

test.each([
  ['home', ['fixedDeposits/fd', 'equities/isins', 'zefbonds/bonds']],
  ['fd', ['fixedDeposits/fd', 'faq', 'testimonials']],
  ['refer', []],
])('pull-to-refresh on "%s" requests %j and spins for a second', async (tab, paths) => {
  const { watchRequests, refreshProps } = await openHome({ segment: toTabName(tab) });
  const requestedPaths = watchRequests();
  act(() => refreshProps()?.onRefresh?.()); // awaiting it could outlast the spinner
  expect(refreshProps()?.refreshing).toBe(true);
  await waitFor(() => expect(refreshProps()?.refreshing).toBe(false));
  for (const path of paths) expect(requestedPaths().join()).toContain(path);
});

test('the More tab has no pull-to-refresh', async () => {
  const { refreshProps } = await openHome({ segment: 'more' });
  expect(refreshProps()).toBeUndefined();
});

test('the Shares tab loads its list, and always opens on the live shares', async () => {
  const { screen, expectTab } = await openHome();
  const pressTab = async (name: string) =>
    fireEvent.press(await screen.findByRole('tab', { name }));
  await pressTab('Shares');
  await screen.findByText('Kelvara Commodity Exchange');
  await pressTab('Upcoming');
  await expectTab('Upcoming');
  await pressTab('Home');
  await pressTab('Shares');
  await expectTab('Live');
});

test('the list of shares as a route keeps its category until home is shown again', async () => {
  const { screen, expectTab, goTo } = await openHome();
  await act(async () => NavigationService.navigate('UnlistedEquityScreen'));
  fireEvent.press(await screen.findByRole('tab', { name: 'Upcoming' }));
  await screen.findByText('Vaidyora Diagnostics');
  await goTo(undefined);
  await goTo({ segment: 'unlistedEquities' });
  await expectTab('Live');
});

test('the purchase counts are loaded before any share can be opened', async () => {
  await openHome();
  await waitFor(() => expect(selectPurchaseCount(store.getState())).not.toEqual([]), {
    timeout: 500,
  });
});

test('the avatar follows a name that the KYC has saved', async () => {
  const { screen } = await openHome();
  await screen.findByText('RK', {}, { timeout: 10_000 });
  await act(() => store.dispatch(updateThirdPartyWithoutKYCFetch({ name: 'Devika Deshmukh' })));
  expect(screen.getByText('DD')).toBeOnTheScreen();
});

describe('the next-step card', () => {
  async function openWithState(data: object) {
    const home = await openHome();
    await home.sandbox.control('next', { path: 'userStates', body: { success: true, data } });
    await act(async () => home.refreshProps()?.onRefresh?.());
    await home.screen.findByText('Title');
    return home;
  }
  const leadingTo = (app?: object) => ({
    state: 'kyc',
    msg: 'Title\nSubtitle\nMore',
    action: { app },
  });

  test('opens its screen, and is up to date on the return', async () => {
    const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
    const eventData = { screen: 'Profile', params: {} };
    const { screen, goTo } = await openWithState(leadingTo(eventData));
    expect(screen.getByText('Subtitle')).toBeOnTheScreen();
    fireEvent.press(screen.getByRole('button', { name: /Title/ }));
    await screen.findByRole('button', { name: 'Complete KYC' });
    expect(logEvent).toHaveBeenCalledWith({ eventName: 'App_HomeUserStateCard', eventData });
    await goTo(undefined);
    await screen.findByText('Continue your KYC');
  });

  test('switches to a tab', async () => {
    const { screen, expectTab } = await openWithState(
      leadingTo({ screen: 'HomeScreen', params: { segment: 'unlistedEquities' } }),
    );
    fireEvent.press(screen.getByRole('button', { name: /Title/ }));
    await expectTab('Shares');
  });

  test('is no button without a target', async () => {
    const { screen } = await openWithState(leadingTo());
    expect(screen.queryByRole('button', { name: /Title/ })).toBeNull();
  });
});
