/*
 * Opens the landing page through the app's real routes and checks what it shows, and where it
 * leads, for different debentures and server answers. The helpers below open the page and press
 * buttons under fake timers, so that delays pass at once. The alert module and the two
 * neighbouring screens are mocked, which leaves the landing page as the screen under test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { navigationRef } from '@/platform/navigation';
import { fetchBondsList } from '@/store/bonds';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';
import { advance } from '@/testing/walkFlow';

jest.mock('@/platform/alert');
jest.mock('@/screens/home/AppHomeScreen', () => ({ AppHomeScreen: () => null }));
jest.mock('../details/MldAssetDetailsScreen', () => ({ MldAssetDetailsScreen: () => null }));

/**
 * One text from each place that differs between the variants. The accelerator's list below mirrors
 * it.
 */
const BALANCED = [
  /^Invest in Nifty Upside/,
  'What are MLDs?',
  /^Has never invested/,
  'About Balanced MLD',
];
const ACCELERATOR = [
  /^Get 1.5x Nifty 50 returns/,
  'How MLDs give you returns',
  /^Confused whether/,
  /^About .*Accelerator/,
];

/**
 * The query variants return null or an empty list where the get variants would throw, so absence
 * can be asserted too.
 */
const isShown = (text: string | RegExp) => screen.queryByText(text) !== null;
const buttons = (name: string) => screen.queryAllByRole('button', { name });

async function tap(name: string) {
  fireEvent.press(screen.getByRole('button', { name }));
  await advance(400);
}

/**
 * The response is arranged after home has opened and before the page is, so that it meets the
 * page's own request for the list.
 */
async function open(assetCode?: string, response?: object) {
  const { sandbox } = await openRoute('HomeScreen', { as: '9000000009' });
  if (response) await sandbox.control('next', { path: 'zefbonds/bonds', ...response });
  await act(async () => navigationRef.navigate('MldLandingScreen', { assetCode }));
  await advance();
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// Invest buttons are counted over the whole page: the heading adds one for a live debenture, and
// the section on MLDs has one in any case. That makes 2 for mld4 and 1 for the others.
test.each([
  ['a live debenture', 'mld4', undefined, { isBalanced: true, investButtons: 2, cards: 1 }],
  ['the matured 1.5x one', 'mld3', undefined, { isBalanced: false, investButtons: 1, cards: 1 }],
  ['a live bond', 'kaveri1', undefined, { isBalanced: true, investButtons: 1, cards: 1 }],
  ['a failed request', 'mld3', { status: 500 }, { isBalanced: true, investButtons: 1, cards: 0 }],
])('the texts, buttons and offerings for %s', async (_, assetCode, response, expected) => {
  await open(assetCode, response);

  // Comparing whole lists also catches a page that mixes the texts of both variants.
  expect(BALANCED.filter(isShown)).toEqual(expected.isBalanced ? BALANCED : []);
  expect(ACCELERATOR.filter(isShown)).toEqual(expected.isBalanced ? [] : ACCELERATOR);
  expect(buttons('Invest Now')).toHaveLength(expected.investButtons);
  expect(buttons('View Details')).toHaveLength(expected.cards);
});

test('what home has loaded is there at once, and stays if it can not be loaded again', async () => {
  await openRoute('HomeScreen', { as: '9000000009' });
  // The home screen is mocked to render nothing, so the list is put into the store here.
  await store.dispatch(fetchBondsList());
  await open('mld4', { status: 500, delay: 3000 });
  // The first pass looks while the request is still pending, the second after its 3000 ms have
  // passed and it has failed.
  for (const wait of [0, 3000]) {
    await advance(wait);
    expect(buttons('Invest Now')).toHaveLength(2);
    expect(buttons('View Details')).toHaveLength(1);
  }
});

// The page is opened for the matured mld3, but the one live offer is mld4, so the limits and the
// route must be those of mld4.
test('a card explains and opens its own debenture, not the one that the page was opened for', async () => {
  await open('mld3');

  expect(screen.getByText('Min. Assured 14% Returns at Maturity')).toBeOnTheScreen();
  await tap('About Max. Returns');
  expect(showAlert).toHaveBeenLastCalledWith('', expect.stringContaining('cannot exceed 30%'));
  await tap('About Min. Returns');
  expect(showAlert).toHaveBeenLastCalledWith('', expect.stringContaining('cannot be below 14%'));

  await tap('View Details');
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'MldAssetDetailsScreen',
    params: { assetCode: 'mld4', refresh: true },
  });
});

test('the chevrons step through the parameters and stop at both ends', async () => {
  await open('mld4');

  expect(buttons('Previous parameter')).toHaveLength(0);
  // Four steps lead from the first of five cards to the last.
  for (let step = 0; step < 4; step++) await tap('Next parameter');
  expect(screen.getByText(/^The ability to liquidate/)).toBeOnTheScreen();
  expect(buttons('Next parameter')).toHaveLength(0);
  await tap('Previous parameter');
  expect(screen.getByText('Payoff')).toBeOnTheScreen();
});

test('the answer about investments leads to the portfolio', async () => {
  await open('mld4');

  await tap('Other FAQs');
  await tap('Where can I see my investments?');
  fireEvent.press(screen.getByRole('link', { name: /to view your investments/ }));
  expect(navigationRef.getCurrentRoute()).toMatchObject({
    name: 'HomeScreen',
    params: { segment: 'portfolio' },
  });
});
