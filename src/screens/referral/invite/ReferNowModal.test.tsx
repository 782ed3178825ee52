/*
 * Tests the sheet in two ways: within the whole app against a sandbox server, and rendered alone
 * under the store's `Provider`. The e-mail test takes one form through a malformed address, a
 * refusal, a success and a server error, so its steps depend on their order. The other tests
 * control the clipboard, the clock or `Linking` to check the "Copied!" label and the WhatsApp
 * message. They share one store, which keeps the configured text that a test dispatches.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Provider } from 'react-redux';
import { copyText } from '@/platform/clipboard';
import { AnalyticsService } from '@/services/AnalyticsService';
import { setAppData } from '@/store/appData';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';
import { ReferNowModal } from './ReferNowModal';

// Copying succeeds by default, so a test has to queue a rejection to see a failed copy.
jest.mock('@/platform/clipboard', () => ({ copyText: jest.fn(async () => {}) }));
const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockImplementation(() => {});

// Runs even if a test with fake timers fails halfway, so the tests after it don't wait on a clock
// that stands still.
afterEach(() => jest.useRealTimers());

/**
 * The async `act` lets promises started by the press settle before the test goes on. A bare
 * `fireEvent.press` doesn't wait for them.
 */
const press = (name: string) =>
  act(async () => fireEvent.press(screen.getByRole('button', { name })));

test('invites a friend by e-mail', async () => {
  const { sandbox } = await openRoute('ReferralScreen', { as: '9000000005' });
  await screen.findByRole('button', { name: 'Refer a friend' });
  await press('Refer a friend');
  const type = (email: string) =>
    fireEvent.changeText(screen.getByLabelText('Enter mail id'), email);
  expect(screen.getByRole('button', { name: 'Invite Now' })).toBeDisabled();

  // Two dots in a row make the address malformed. It is turned down without a request, as the
  // count of requests below shows.
  type('nisha..verma@mail.example');
  await press('Invite Now');
  expect(screen.getByText('Invalid email id')).toBeOnTheScreen();
  type('Rohit.Kulkarni@mail.example');
  expect(screen.queryByText('Invalid email id')).toBeNull();
  await press('Invite Now');
  expect(await screen.findByText(/already has an account/)).toBeOnTheScreen();
  // A refused address stays in the field, in lower case, so that it can be corrected. A successful
  // invitation empties the field instead.
  expect(screen.getByDisplayValue('rohit.kulkarni@mail.example')).toBeOnTheScreen();

  type('nisha@mail.example');
  await press('Invite Now');
  expect(await screen.findByText('Invitation sent successfully')).toBeOnTheScreen();
  expect(screen.getByLabelText('Enter mail id')).toHaveProp('value', '');
  const events = logEvent.mock.calls.map(([{ eventName }]) => eventName);
  // Three presses have been made by now, but they yield a single event.
  expect(events.filter((name) => name === 'Bonds_Referral_InviteButtonClick')).toHaveLength(1);

  jest.spyOn(console, 'error').mockImplementation(() => {});
  await sandbox.control('next', { path: 'ref/tag', status: 500 });
  type('asha@mail.example');
  // Not awaited, so the second press comes while the first request is still under way.
  fireEvent.press(screen.getByRole('button', { name: 'Invite Now' }));
  await press('Invite Now'); // a double tap
  await waitFor(() => expect(screen.queryByText('Invitation sent successfully')).toBeNull());
  // One request each for rohit.kulkarni, nisha and asha. The malformed address and the second tap
  // add none.
  expect(sandbox.requests.filter(({ url }) => url.pathname.endsWith('ref/tag'))).toHaveLength(3);

  await press('Close');
  fireEvent.press(screen.getByText('View referral dashboard'));
  expect(await screen.findAllByText('nisha@mail.example')).toHaveLength(2); // friends and activities
});

const LINK = 'https://parvelmoney.example/invite/PVM1';

const open = (link = LINK) =>
  render(
    <Provider store={store}>
      <ReferNowModal isOpen referrals={{ refCode: 'PVM1', link, reload() {} }} onClose={() => {}} />
    </Provider>,
  );

test('"Copied!" stays for three seconds after the last copy, and never follows a failure', async () => {
  jest.useFakeTimers();
  open();
  jest.mocked(copyText).mockRejectedValueOnce(new Error());
  await press('Copy Link');
  expect(screen.queryByText('Copied!')).toBeNull();

  await press('Copy Link');
  await act(() => jest.advanceTimersByTime(2000));
  await press('Copied!');
  // This is 4900 ms after the first copy and 2900 ms after the second. A timer that still ran from
  // the first copy would have ended at 3000 ms and failed the next check. The last 100 ms complete
  // the three seconds.
  await act(() => jest.advanceTimersByTime(2900));
  expect(screen.getByText('Copied!')).toBeOnTheScreen();
  await act(() => jest.advanceTimersByTime(100));
  expect(screen.getByText('Copy Link')).toBeOnTheScreen();
  expect(copyText).toHaveBeenLastCalledWith(LINK);
});

const DEFAULT_TEXT = 'Hey! Check out Parvel Money. Use my referral link to sign up:';

// An empty and an undefined text both lead to the default. Without a link the message ends in the
// space that would precede it.
test.each([
  ['the configured text', 'Join me:', LINK, `Join me: ${LINK}`],
  ['the default text', '', LINK, `${DEFAULT_TEXT} ${LINK}`],
  ['no link', undefined, '', `${DEFAULT_TEXT} `],
])('sends %s by WhatsApp', async (_, referralContent, link, message) => {
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(true);
  const openUrl = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  store.dispatch(setAppData({ referralContent: { referralContent } }));
  open(link);
  await press('Whatsapp');
  expect(openUrl).toHaveBeenLastCalledWith(`whatsapp://send?text=${encodeURIComponent(message)}`);
  expect(screen.queryByText('Send Invite') === null).toBe(link === '');
});

// The check can answer false or reject, and each outcome has its own message.
test.each([
  ['is not installed', async () => false, 'WhatsApp is not installed on your device'],
  ['can’t be opened', () => Promise.reject(new Error()), 'Could not open WhatsApp'],
])('tells the user if WhatsApp %s', async (_, canOpen, message) => {
  jest.spyOn(Linking, 'canOpenURL').mockImplementation(canOpen);
  open();
  await press('Whatsapp');
  expect(screen.getByText(message)).toBeOnTheScreen();
});
