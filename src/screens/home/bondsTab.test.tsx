/*
 * Tests the Bonds tab inside the running app, with its real store and navigation, while a sandbox
 * answers the requests. `openTab` opens the landing screen, sets the replies, and only then moves
 * to the tab; it returns the sandbox so that a test can set later replies as well. A reply has to
 * be set before the request it is meant for. The store is shared between the tests, so it is
 * cleared before each one, and the session after it.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { KivoMigratingModal } from '@/components/bonds/kivo/KivoMigratingModal';
import { BannerModalComponent } from '@/components/referral/BannerModalComponent';
import { NavigationService, navigationRef } from '@/platform/navigation';
import { RfqWebViewModal } from '@/screens/bonds/tab/RfqWebViewModal';
import { AnalyticsService } from '@/services/AnalyticsService';
import { fetchBondsList } from '@/store/bonds';
import { clearAllReducers } from '@/store/rootReducer';
import { clearSession } from '@/store/session';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';

// The overlays have tests of their own. Here it matters when they are mounted, and with what.
jest.mock('@/components/bonds/kivo/KivoMigratingModal', () => ({ KivoMigratingModal: () => null }));
jest.mock('@/screens/bonds/tab/RfqWebViewModal', () => ({ RfqWebViewModal: () => null }));
jest.mock('@/components/referral/BannerModalComponent', () => ({
  BannerModalComponent: () => null,
}));

/**
 * The library waits one second by default, which is too short for a list that appears only after
 * the start-up sequence.
 */
const AFTER_START_UP = { timeout: 10_000 };

// `void` drops the action that `dispatch` returns, because a Jest hook should return nothing or a
// promise.
beforeEach(() => void store.dispatch(clearAllReducers()));
afterEach(() => void store.dispatch(clearSession())); // stops the start-up sequence

/** Opens the tab; `fault` is injected into the start-up's request for the list. */
async function openTab(fault?: object) {
  // Starts on another screen, which leaves time to set the replies before the tab is opened.
  const { sandbox } = await openRoute('LandingScreen', { as: '9000000003' });
  // `fault` carries a `status` or a `body`. Without it the sandbox gives its usual list, which
  // holds the Godavari, Nilgiri and Narmada bonds.
  if (fault) await sandbox.control('next', { path: 'zefbonds/bonds', ...fault });
  const body = { success: true, data: [{ show: true }] };
  // The last test relies on this banner, as its pop-up has to appear.
  await sandbox.control('next', { path: 'ref/getBanners', body });
  const home = { name: 'HomeScreen', params: { segment: 'bonds' } };
  // Replaces the whole history, so the landing screen does not stay mounted underneath.
  await act(async () => navigationRef.reset({ routes: [home] }));
  await screen.findByRole('tab', { name: 'Live', selected: true }, AFTER_START_UP);
  return sandbox;
}

/**
 * Looks the tab up at once and throws if it is missing, so it suits only tabs that are already on
 * screen.
 */
const pressTab = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('tab', { name })));
const findButton = (name: RegExp) => screen.findByRole('button', { name }, AFTER_START_UP);
/**
 * Waits for the button first, since cards may still be loading when a test asks for one.
 */
const press = async (name: RegExp) => {
  const button = await findButton(name);
  await act(async () => fireEvent.press(button));
};

test('a card leads to the sister platform, the RFQ view or its page', async () => {
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
  await openTab();

  await press(/Kivo: Godavari/);
  // `getByType` throws while the overlay is not mounted, which keeps `waitFor` trying.
  const handOff = (await waitFor(() => screen.UNSAFE_getByType(KivoMigratingModal))).props;
  expect(handOff).toMatchObject({ kivoType: 'kivoBondsItems', kivoAssetCode: 'godavari1' });
  // Calls the prop as the overlay itself would. Closing must unmount the overlay, not just hide
  // it.
  act(() => handOff.setModalVisible(false));
  expect(screen.UNSAFE_queryByType(KivoMigratingModal)).toBeNull();

  // The user's data can arrive later than the list, so the test waits for `ucc` before it opens
  // the RFQ view.
  await waitFor(() => expect(store.getState().userKYC.tpdData?.ucc).toBeDefined());
  // The label has to end in a digit, so this waits for a card that shows a figure there; a label
  // ending in "--" would not match.
  await press(/Kivo: Nilgiri.*\d$/);
  const rfq = screen.UNSAFE_getByType(RfqWebViewModal).props;
  expect(rfq).toMatchObject({ product: 'nilgiri1', productType: 'bonds' });
  act(() => rfq.onClose());
  expect(screen.UNSAFE_queryByType(RfqWebViewModal)).toBeNull();

  await pressTab('Historical');
  // Godavari is a live bond, so it must be gone once the historical ones are shown.
  expect(screen.queryByText(/Godavari/)).toBeNull();
  await press(/Kivo: Narmada/);
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'BondDetailsScreen',
    params: { bondCode: 'narmada1', appConf: { upToOfferBenefit: expect.any(String) } },
  });
  // Some events may lack a name; the empty default keeps the pattern test below working on
  // strings.
  const names = logEvent.mock.calls.map(([{ eventName = '' }]) => eventName);
  // The pattern ignores case and allows for a missing underscore, so it catches both spellings.
  // Narmada is listed twice because opening a bond's own page logs a second event, while the two
  // overlays do not.
  expect(names.filter((name) => /view_?details/i.test(name))).toEqual([
    'CB_Listing_Page_View_Details_godavari1',
    'CB_Listing_Page_View_Details_nilgiri1',
    'CB_Listing_Page_View_Details_narmada1',
    'narmada1_clicked_viewdetails',
  ]);
});

test('a failed first load can be retried, and a later failure keeps the list', async () => {
  const sandbox = await openTab({ status: 500 });
  // A failed request must not pass for an empty list.
  expect(screen.queryByText('No live bonds')).toBeNull();
  // The fault was used up by the first request, so the retry gets the usual list.
  await press(/Try again/);
  await findButton(/Kivo: Godavari/);

  // This time a list is already in the store, and the failure must leave its cards in place.
  await sandbox.control('next', { path: 'zefbonds/bonds', status: 500 });
  await act(() => store.dispatch(fetchBondsList()));
  await findButton(/Kivo: Godavari/);
});

test('shows dashes for missing values, and what stands in for an empty list', async () => {
  const listed = { isActive: true, showOnBrowse: true, showOnMobile: true };
  // `a1` is live, with zero for two of its figures and no value for others. `b1` is historical but
  // not meant for mobile, and `c1` has no category, so neither shows up under the Historical tab
  // below.
  const data = [
    { ...listed, product: 'a1', displayName: 'Asha', category: 'LIVE', minAmt: 0, xirr: 0 },
    { ...listed, product: 'b1', category: 'historical', showOnMobile: false },
    { ...listed, product: 'c1' },
  ];
  const sandbox = await openTab({ body: { success: true, data } });
  await findButton(/Kivo: Asha/);
  // Counts the dashes on the whole screen, not those of one field.
  expect(screen.getAllByText('--')).toHaveLength(5);
  await pressTab('Upcoming');
  expect(screen.getByText('Coming Soon')).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: 'Explore on Kivo' })).toBeDisabled();
  await pressTab('Historical');
  expect(screen.getByText('No historical bonds')).toBeOnTheScreen();

  // One empty tab shows a message, but a wholly empty list takes away the section along with its
  // heading.
  await sandbox.control('next', { path: 'zefbonds/bonds', body: { success: true, data: [] } });
  await act(() => store.dispatch(fetchBondsList()));
  expect(screen.queryByText('Bonds & MLDs')).toBeNull();
});

test('the referral pop-up appears only over the Bonds tab', async () => {
  await openTab();
  // A function, because the tree has to be searched afresh after each step.
  const popUp = () => screen.UNSAFE_queryByType(BannerModalComponent);
  // The banner comes from a request, so the pop-up does not appear at once.
  await waitFor(() => expect(popUp()).not.toBeNull());
  // Same route with another segment: the pop-up has to go although `HomeScreen` stays the current
  // screen.
  await act(async () => NavigationService.navigate('HomeScreen', { segment: 'home' }));
  expect(popUp()).toBeNull();
});
