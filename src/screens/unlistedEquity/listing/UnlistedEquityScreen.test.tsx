/*
 * Runs the listing with the app's own store and navigation against a sandbox whose responses can
 * be made to fail. Each test starts with openList, which empties the store, so no shares are
 * carried over from the test before. From there the tests press tabs and buttons and check the
 * cards, the route, the logged events or the store.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';
import { navigationRef } from '@/platform/navigation';
import { AnalyticsService } from '@/services/AnalyticsService';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { selectUnlistedEquitiesFailed } from '@/store/unlistedEquities';
import { openRoute } from '@/testing/openRoute';

const LIST = 'equities/isins';
const KELVARA = 'Kelvara Commodity Exchange';

/**
 * The asynchronous act lets promises started by the press settle, since a tab press also requests
 * the list.
 */
const pressTab = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('tab', { name })));

/** Opens the route; `fault` is injected into the first request for the list. */
async function openList(fault?: object) {
  // The steps depend on their order: the store is emptied first, and the fault is set before the
  // listing opens, because the listing requests its data as soon as it mounts.
  store.dispatch(clearAllReducers());
  const { sandbox } = await openRoute('LandingScreen', { as: '9000000003' });
  if (fault) await sandbox.control('next', { path: LIST, ...fault });
  // Opened as a route, the screen gets no scrollViewRef and therefore loads the list itself.
  await act(async () => navigationRef.reset({ routes: [{ name: 'UnlistedEquityScreen' }] }));
  await screen.findByRole('tab', { name: 'Live' });
  return sandbox;
}

test('lists the shares of the chosen category and opens one', async () => {
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
  await openList();
  await screen.findByText(KELVARA);
  await pressTab('Upcoming');
  expect(screen.queryByText(KELVARA)).toBeNull();

  await act(async () => fireEvent.press(screen.getByRole('button', { name: /details of Ilavya/ })));
  // The category isn't part of what the card hands over; the screen adds the one currently
  // selected.
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'UnlistedEquityAssetDetailsScreen',
    params: { isin: 'INE9ILV01017', category: 'upcoming', assetCode: 'ILAVYA' },
  });
  expect(logEvent).toHaveBeenCalledWith({ eventName: 'US_Listing_Page_Upcoming' });
  expect(logEvent).toHaveBeenCalledWith({ eventName: 'US_Listing_Page_View_Details_ILAVYA' });
});

test("shows a basket's whole description on request", async () => {
  const alert = jest.spyOn(Alert, 'alert').mockImplementation();
  await openList();
  fireEvent.press(await screen.findByRole('link', { name: 'show more' }));
  // The second argument of Alert.alert is the message. Matching its beginning and its end shows
  // that it wasn't cut as in the card.
  expect(alert.mock.lastCall?.[1]).toMatch(/^Three companies .* your investment does\.$/);
});

test('a failed first load can be retried, and a later failure keeps the list', async () => {
  const sandbox = await openList({ status: 500 });
  fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
  await screen.findByText(KELVARA);

  // This fault hits a reload, when the store already holds shares. Pressing Live, though already
  // selected, is what sends the request.
  await sandbox.control('next', { path: LIST, status: 500 });
  await pressTab('Live');
  // Waiting for the flag matters: the card is on the screen all along, so the next check would
  // pass even before the failure arrived.
  await waitFor(() => expect(selectUnlistedEquitiesFailed(store.getState())).toBe(true));
  expect(screen.getByText(KELVARA)).toBeOnTheScreen();
});

test('shows dashes for missing values, and a text for an empty category', async () => {
  // The share has no company, price, units or distribution, and its single price step makes no
  // range.
  const data = [{ category: 'live', isActive: true, showOnBrowse: true, staggeredPrice: [[1]] }];
  // The body is needed three times: for the opening request and for one after each of the two tab
  // presses.
  await openList({ body: { success: true, data }, times: 3 });
  await screen.findByText('Price Per Share');
  // The five are the name, the price, the minimum units, the market cap and the PE ratio.
  expect(screen.getAllByText('--')).toHaveLength(5);
  await pressTab('Upcoming');
  expect(screen.getByText('Coming Soon')).toBeOnTheScreen();
  await pressTab('Historical');
  expect(screen.getByText('No History')).toBeOnTheScreen();
});
