/*
 * Walks a bid through the page's steps against a sandbox backend, and checks the retries and the
 * issues that take no bids. `open` starts as a given user on the home screen, arms at most one
 * failure and then navigates to the issue. The tests press their way on from there and compare the
 * screen with the requests that the sandbox has recorded.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { navigationRef } from '@/platform/navigation';
import { AnalyticsService } from '@/services/AnalyticsService';
import { openRoute } from '@/testing/openRoute';
import { advance, button, press } from '@/testing/walkFlow';

jest.mock('@/platform/toast');
// The home screen is only the place to come from, so it renders nothing that the queries could
// match.
jest.mock('@/screens/home/AppHomeScreen', () => ({ AppHomeScreen: () => null }));

const VIKRAM = '9000000009';
/**
 * Accepts either label, so the tests don't depend on which one an issue gets.
 */
const BID = /Subscribe Now|Pre-Book Now/;

async function open(assetCode = 'nilgiriipo1', failingPath?: string) {
  const { sandbox } = await openRoute('HomeScreen', { as: VIKRAM });
  // Armed only after the home screen has opened, so that requests sent until then can't use the
  // failure up.
  if (failingPath) await sandbox.control('next', { path: failingPath, status: 500 });
  await act(async () => navigationRef.navigate('IpoAssetDetailsScreen', { assetCode }));
  await advance();
  // Filters at each call, so it also sees bids that are sent after `open` has returned.
  const bids = () => sandbox.requests.filter(({ url }) => url.pathname.endsWith('ipo/bid'));
  return { bids, sandbox };
}

const type = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(label), text);

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(console, 'error').mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

test('keeps units and UPI id when going back, bids once, and then starts afresh', async () => {
  const { bids } = await open();
  const logEvent = jest.spyOn(AnalyticsService, 'logEvent');
  type('Units of series II', '25');
  await press('Next');
  type('UPI Id', 'vikram.r');
  await press('Next');
  await press('Previous step');
  await press('Previous step');
  expect(screen.getByLabelText('Units of series II')).toHaveDisplayValue('25');
  await press('Next');
  await press('Next');
  await press(BID);
  // 200 ms is less than the 500 ms after which the section resets, so the last step is still
  // there, with its button disabled.
  await press('Close', 200);
  expect(button(BID)).toBeDisabled();
  await advance();

  // Only one series was edited. The other two are sent with the 10 units they start from.
  expect(bids().map(({ body }) => body)).toMatchObject([
    {
      series: [{ units: 25 }, { units: 10 }, { units: 10 }],
      upiId: expect.stringMatching(/^vikram.r@/),
    },
  ]);
  expect(screen.getAllByText('Bid pending')).toHaveLength(3);
  expect(screen.getByLabelText('Units of series II')).toHaveDisplayValue('10');
  const steps = ['nilgiriipo1_bid_series_selected', 'nilgiriipo1_details_entered'];
  // Going back and forth passes both steps twice, but the bid is confirmed once.
  expect(logEvent.mock.calls.map(([{ eventName }]) => eventName)).toEqual([
    ...steps,
    ...steps,
    'nilgiriipo1_bid_confirmed',
  ]);
});

test.each(['users/thirdpartyData', 'users/getPans'])(
  'loads %s again for the form if it has failed',
  async (path) => {
    // The failure hits the load on opening. Choosing the series calls `details.retry`, which fills
    // the gap before the form is needed.
    await open('nilgiriipo1', path);
    await press('Next');
    type('UPI Id', 'vikram.r');
    await press('Next');
    expect(button(BID)).toBeEnabled();
  },
);

test('a double tap on "Next" does not place the bid unseen', async () => {
  const { bids } = await open();
  await press('Next');
  type('UPI Id', 'vikram.r');
  await press('Next', 200);
  // The last step ignores touches while it is new, so a press 200 ms after it appears is dropped.
  await press(BID);
  expect(bids()).toHaveLength(0);
});

test('shows no form while the stored details are unknown', async () => {
  const { sandbox } = await open('nilgiriipo1', 'users/thirdpartyData');
  // The first failure was used up on opening. This one hits the reload that "Next" starts, so the
  // form still has nothing to start from.
  await sandbox.control('next', { path: 'users/thirdpartyData', status: 500 });
  await press('Next');
  expect(screen.queryByLabelText('PAN Number')).toBeNull();
  await press('Try again');
  expect(screen.getByLabelText('PAN Number')).not.toHaveDisplayValue('');
});

test.each([
  ['zefbonds/bonds', 'Something went wrong'],
  ['pg/timeline', 'We could not load your bids'],
])('offers a retry when %s fails', async (path, title) => {
  // A failed issue replaces the whole page, while failed bids only add a card to it.
  await open('nilgiriipo1', path);
  expect(screen.getByText(title)).toBeOnTheScreen();
  await press('Try again');
  expect(screen.queryByText(title)).toBeNull();
  expect(button('Next')).toBeEnabled();
});

test.each([
  ['deccanipo1', 'Issue Structure'],
  ['mld4', 'We could not find this issue'],
])('takes no bids for %s', async (assetCode, text) => {
  await open(assetCode);
  expect(screen.getByText(text)).toBeOnTheScreen();
  // The first issue has a page without a bid form, and the second isn't found at all.
  expect(button('Next')).toBeUndefined();
});
