import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import { act, fireEvent, waitFor } from '@testing-library/react-native';
import type { RefreshControlProps } from 'react-native';
import { NavigationService, navigationRef } from '@/platform/navigation';
import { AnalyticsService } from '@/services/AnalyticsService';
import type { RouteParams } from '@/services/routeParams';
import { setAppData } from '@/store/appData';
import { clearAllReducers } from '@/store/rootReducer';
import { clearSession } from '@/store/session';
import { store } from '@/store/store';
import { setCategory } from '@/store/unlistedEquities';
import { openRoute } from '@/testing/openRoute';

const DEPOSITS_USER = '9000000002';

beforeAll(() => MaterialCommunityIcons.loadFont());
beforeEach(() => void store.dispatch(clearAllReducers()));
afterEach(() => void store.dispatch(clearSession())); // or the start-up would go on

async function openHome(params?: RouteParams['HomeScreen']) {
  const { screen, sandbox } = await openRoute('HomeScreen', { params, as: DEPOSITS_USER });
  await screen.findByRole('tab', { name: 'FD' }); // the profile has told who this is
  const asked = () => sandbox.requests.map(({ url }) => url.pathname);
  /** What is asked from now on. */
  const watch = () => {
    const before = asked().length;
    return () => asked().slice(before);
  };
  const shows = (name: string) => screen.findByRole('tab', { name, selected: true });
  const goTo = (to: RouteParams['HomeScreen']) =>
    act(async () => NavigationService.navigate('HomeScreen', to));
  const pull = (): RefreshControlProps | undefined =>
    screen.UNSAFE_root.findAll((node: { props: object }) => 'refreshControl' in node.props)[0]
      ?.props.refreshControl?.props;
  return { screen, sandbox, watch, shows, goTo, pull };
}

const segment = () => navigationRef.getCurrentRoute()?.params;

test('a tile leads to its tab, and the route names the tab on show', async () => {
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
  store.dispatch(
    setAppData({
      productCards: [{ title: 'Fixed\ndeposits', productType: 'fd' }, { title: null }, null],
    }),
  );
  const { screen, watch, shows, pull } = await openHome();
  act(() => pull()?.onRefresh?.());
  const asked = watch();
  fireEvent.press(await screen.findByRole('button', { name: 'Fixed deposits' }));
  await shows('FD');
  expect(segment()).toMatchObject({ segment: 'fd' });
  await waitFor(() => expect(asked().join()).toMatch(/fd.*faq.*testimonials/i));

  const names = logEvent.mock.calls.map(([{ eventName }]) => eventName);
  expect(names.slice(-2)).toEqual(['Home_FDCard', 'FD_Tab_Click']);
  expect(logEvent.mock.lastCall?.[0].eventData).not.toHaveProperty('token');
});

test('only who comes from elsewhere to another tab is asked for a review', async () => {
  const { screen, watch, shows, goTo } = await openHome({ segment: 'more' });
  await shows('More');
  const asked = watch();
  const reviews = () => asked().filter((path) => path.includes('npsDetails')).length;

  await goTo({ segment: 'more', inAppReview: true });
  fireEvent.press(screen.getByRole('tab', { name: 'FD' }));
  await shows('FD');
  expect(reviews()).toBe(0);
  await goTo({ segment: 'home', inAppReview: true });
  await shows('Home');
  await waitFor(() => expect(reviews()).toBe(1));
});

test('a return that names no tab, or one without a page, leaves the one on show', async () => {
  const { shows, goTo } = await openHome({ segment: 'fd' });
  for (const params of [undefined, { segment: '' }, { segment: 'bonds' }]) {
    await goTo(params);
    await shows('FD');
    expect(segment()).toMatchObject({ segment: 'fd' });
  }
});

test.each([
  ['home', ['fixedDeposits/fd', 'equities/isins', 'zefbonds/bonds']],
  ['fd', ['fixedDeposits/fd', 'faq', 'testimonials']],
  ['refer', []],
])('pulling "%s" asks for %j, and shows it for a second', async (tab, paths) => {
  const { watch, pull } = await openHome({ segment: tab });
  const asked = watch();
  await act(async () => pull()?.onRefresh?.());
  expect(pull()?.refreshing).toBe(true);
  await waitFor(() => expect(pull()?.refreshing).toBe(false));
  for (const path of paths) expect(asked().join()).toContain(path);
});

test('the menu cannot be pulled', async () => {
  const { pull } = await openHome({ segment: 'more' });
  expect(pull()).toBeUndefined();
});

test('shares open on those that can be bought', async () => {
  store.dispatch(setCategory('upcoming'));
  await openHome();
  expect(store.getState().unlistedEquities.category).toBe('live');
});
