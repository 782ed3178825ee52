/*
 * Checks what becomes of a bid whose answer is refused, late or lost, and what the user can do
 * meanwhile. `openConfirmation` walks to the last step, then `intercept` or a sandbox fault
 * disturbs the requests, and the fake clock moves on. The outcome is read from the page, from the
 * toasts and from the number of bids that the sandbox has received, since a bid must not be sent
 * twice unnoticed.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { onSessionExpired } from '@/http/expiredSession';
import { markSignOut } from '@/http/signOutWatch';
import { navigationRef } from '@/platform/navigation';
import { showResultToast, showToast } from '@/platform/toast';
import { resumeJournals } from '@/services/journal/createJournal';
import { clearAllReducers } from '@/store/rootReducer';
import { setSession } from '@/store/session';
import { store } from '@/store/store';
import { openRoute } from '@/testing/openRoute';
import { advance, button, isolateEachTest, press } from '@/testing/walkFlow';

jest.mock('@/platform/toast');
jest.mock('@/screens/home/AppHomeScreen', () => ({ AppHomeScreen: () => null }));

const BID = /Subscribe Now|Pre-Book Now/;
/**
 * Pins the beginning, the outcome and the deadline, and leaves the words between them open.
 */
const SUBMITTED = /^Your bid for Nilgiri .* has been submitted\. .*UPI mandate within 48 hours/;
const MINUTE = 60_000;

/**
 * Also used to come back to the issue after leaving it, which mounts the page anew.
 */
async function openIssue() {
  await act(async () =>
    navigationRef.navigate('IpoAssetDetailsScreen', { assetCode: 'nilgiriipo1' }),
  );
  await screen.findByText('Issue Structure'); // the screen loads lazily
  await advance();
}

async function openConfirmation(fault?: object) {
  const { sandbox } = await openRoute('HomeScreen', { as: '9000000009' });
  // Set before the issue opens, so that it can hit the page's first loads. Faults of the bid
  // itself are set by the tests later on.
  if (fault) await sandbox.control('next', fault);
  await openIssue();
  await press('Next');
  fireEvent.changeText(screen.getByLabelText('UPI Id'), 'vikram.r');
  await press('Next');
  const bids = () => sandbox.requests.filter(({ url }) => url.pathname.endsWith('ipo/bid'));
  return { sandbox, bids };
}

/** Runs `deliver` in place of the requests to `path`. */
function intercept(path: string, deliver: (send: () => Promise<Response>) => Promise<Response>) {
  // Keeps the fetch that is in place now, so interceptors stack: what the newest one doesn't match
  // goes on to the one before.
  const send = globalThis.fetch;
  globalThis.fetch = (input, init) => {
    const url = input instanceof Request ? input.url : String(input);
    // Nothing is sent until this is called, so `deliver` can delay the request, or send it and
    // then discard the answer.
    const sendOn = () => send(input, init);
    return url.includes(path) ? deliver(sendOn) : sendOn();
  };
}

/** What has been told in toasts, wherever the user was. */
const told = () => jest.mocked(showResultToast).mock.calls.map(([type, text]) => [type, text]);

isolateEachTest();

test('a refused bid can be tried again', async () => {
  const { sandbox, bids } = await openConfirmation();
  const body = { success: false, message: 'Not today' };
  // Applies to one request, so the second press gets the sandbox's usual answer. A refusal is a
  // definite answer, which is why the step stays open for another try.
  await sandbox.control('next', { path: 'ipo/bid', body });
  await press(BID);
  expect(showToast).toHaveBeenCalledWith('error', 'Not today');
  await press(BID);
  expect(screen.getByText(/^Application Id: \d+$/)).toBeOnTheScreen();
  expect(bids()).toHaveLength(2);
});

test('a bid whose page is left is reported, and blocks another one until then', async () => {
  const { bids } = await openConfirmation();
  let release = () => {};
  const isReleased = new Promise<void>((resolve) => {
    release = resolve;
  });
  // Holds the bid back until `release` is called, so that the page can be left while the bid is
  // under way.
  intercept('ipo/bid', (send) => isReleased.then(send));
  await press(BID);
  expect(button('Previous step')).toBeDisabled();
  // Stepping back is off while a bid is being placed, so this leaves the page instead of the step.
  act(() => navigationRef.goBack());
  await advance();
  await openIssue();
  expect(screen.getByText('Your bid is not confirmed yet')).toBeOnTheScreen();
  expect(button('Next')).toBeUndefined();

  release();
  await advance();
  // The page that sent the bid is gone, so the result is told in a toast, and the reopened page
  // starts at the first step.
  expect(told()).toEqual([['success', expect.stringMatching(SUBMITTED)]]);
  expect(button('Next')).toBeEnabled();
  expect(bids()).toHaveLength(1);
});

// The list of bids is in a different state each time the bid is sent. Two failures are needed for
// "has failed", since choosing the series loads it again.
test.each([
  ['has loaded', undefined],
  ['has failed', { path: 'pg/timeline', status: 500, times: 2 }],
  ['is still loading', { path: 'pg/timeline', delay: 5000 }],
])('a bid whose response is lost is found in the list, which %s before', async (_, fault) => {
  const { bids } = await openConfirmation(fault);
  // The bid does reach the sandbox, but its answer is replaced by a network error. Only the list
  // can tell that it was placed.
  intercept('ipo/bid', async (send) => {
    await send();
    await new Promise((resolve) => setTimeout(resolve, 400));
    throw new TypeError('Failed to fetch');
  });
  await press(BID);
  expect(told()).toEqual([['success', expect.stringMatching(SUBMITTED)]]);
  expect(await screen.findAllByText('Bid pending')).toHaveLength(3);
  expect(button('Next')).toBeEnabled();
  expect(bids()).toHaveLength(1);
});

test('a bid that arrives after its connection was lost is found, and not replaced', async () => {
  const { bids } = await openConfirmation();
  intercept('ipo/bid', async (send) => {
    // The error comes at once and the bid a minute later. The check after 30 seconds must
    // therefore still find it open, and the one after 90 seconds must find it placed.
    setTimeout(send, MINUTE);
    throw new TypeError('Failed to fetch');
  });
  await press(BID);
  await act(() => jest.advanceTimersByTimeAsync(MINUTE / 2));
  expect(screen.getByText('Your bid is not confirmed yet')).toBeOnTheScreen();
  expect(showResultToast).not.toHaveBeenCalled();

  await act(() => jest.advanceTimersByTimeAsync(MINUTE));
  expect(told()).toEqual([['success', expect.stringMatching(SUBMITTED)]]);
  expect(bids()).toHaveLength(1);
});

test('if the bids cannot be checked, the user may bid again after some minutes', async () => {
  const { sandbox, bids } = await openConfirmation();
  await sandbox.control('next', { path: 'ipo/bid', status: 500 });
  // A status of 500 leaves open whether the bid was placed, and with the list failing as well,
  // nothing can settle it.
  await sandbox.control('next', { path: 'pg/timeline', status: 500, times: 100 });
  await press(BID);
  await act(() => jest.advanceTimersByTimeAsync(2 * MINUTE));
  // Still locked after two minutes. After four, the page has stopped waiting and offers another
  // bid.
  expect(button('Bid again')).toBeUndefined();

  await act(() => jest.advanceTimersByTimeAsync(2 * MINUTE));
  expect(told()).toEqual([['error', expect.stringMatching(/may have been placed/)]]);
  expect(screen.getByText(/we could not check your bids/)).toBeOnTheScreen();
  await press('Bid again');
  await press('Next');
  // The UPI id is kept outside the state that a reset replaces, so it is still filled in.
  expect(screen.getByLabelText('UPI Id')).toHaveDisplayValue('vikram.r');
  expect(bids()).toHaveLength(1);
});

test('a clock that jumps a day ahead does not let a second bid be placed unseen', async () => {
  const { sandbox } = await openConfirmation();
  await sandbox.control('next', { path: 'ipo/bid', status: 500 });
  await press(BID);
  // Moves the date without running any timers, so only the 10 seconds below really pass for them.
  jest.setSystemTime(Date.now() + 24 * 60 * MINUTE);
  await advance(10_000);
  expect(screen.getByText('We could not confirm your bid')).toBeOnTheScreen();
  expect(button('Next')).toBeUndefined();
});

test('a bid that we have given up on is found once the list loads again', async () => {
  await openConfirmation();
  const fail = async () => {
    throw new TypeError('Failed to fetch');
  };
  let isListDown = true;
  intercept('pg/timeline', (send) => (isListDown ? fail() : send()));
  // Sends the bid first and fails afterwards, so it exists all along and turns up as soon as the
  // list can be loaded.
  intercept('ipo/bid', (send) => send().then(fail));
  await press(BID);
  await act(() => jest.advanceTimersByTimeAsync(4 * MINUTE));
  expect(button('Bid again')).toBeEnabled();

  isListDown = false;
  await press('Try again');
  // Only the last toast counts here, as giving up has already told of an error.
  expect(told().at(-1)).toEqual(['success', expect.stringMatching(SUBMITTED)]);
  expect(button('Next')).toBeEnabled();
});

test('a bid that is placed after all stops the one that was to replace it', async () => {
  const { bids } = await openConfirmation();
  // Five minutes is longer than the page waits, so the bid is placed while the user is already
  // confirming the next one.
  intercept('ipo/bid', (send) =>
    new Promise((resolve) => setTimeout(resolve, 5 * MINUTE)).then(send),
  );
  await press(BID);
  await act(() => jest.advanceTimersByTimeAsync(4 * MINUTE));
  // The list does load in this test, but the bid isn't in it yet.
  expect(screen.getByText(/you have no transactions for this issue/)).toBeOnTheScreen();
  await press('Bid again');
  await press('Next');
  await press('Next');
  expect(button(BID)).toBeEnabled();

  await act(() => jest.advanceTimersByTimeAsync(MINUTE));
  expect(await screen.findByText('Your earlier bid has been placed')).toBeOnTheScreen();
  expect(await screen.findAllByText('Bid pending')).toHaveLength(3);
  expect(button(BID)).toBeUndefined();
  await press('Bid again');
  expect(button(BID)).toBeEnabled();
  // The second bid was prepared twice but never pressed, so the late one is the only request.
  expect(bids()).toHaveLength(1);
});

test('a bid that takes long frees the page after 15 seconds', async () => {
  await openConfirmation();
  intercept('ipo/bid', (send) => new Promise((resolve) => setTimeout(resolve, 18_000)).then(send));
  // The answer takes 18 seconds. At 14 the button is still busy, at 15.2 the page has been freed,
  // and at 19.2 the answer has arrived.
  await press(BID, 14_000);
  expect(button(BID)).toBeBusy();
  await advance(1200);
  expect(screen.getByText('Your bid is not confirmed yet')).toBeOnTheScreen();
  await advance(4000);
  expect(screen.getByText(/^Application Id: \d+$/)).toBeOnTheScreen();
});

test('a bid that ends the session shows nothing over the sign-in, and is told of after it', async () => {
  const { sandbox } = await openConfirmation();
  // Does the part of a sign-out that matters here: it marks it and empties the store.
  onSessionExpired(async () => {
    markSignOut();
    store.dispatch(clearAllReducers());
  });
  // Must be read before the session expires, because the handler above clears it.
  const session = store.getState().session.session;
  await sandbox.control('expire', { message: '' });
  await press(BID);
  expect(showToast).not.toHaveBeenCalled();
  expect(told()).toEqual([]);

  store.dispatch(setSession(session ?? {}));
  // With the same session back, resuming the journals brings out the result that was held back
  // during the sign-in.
  await resumeJournals();
  expect(told()).toEqual([['error', expect.stringMatching(/^Your bid for Nilgiri .* not placed/)]]);
});

test('going back leads to the previous step, which keeps what was typed', async () => {
  const { sandbox } = await openConfirmation();
  // Hits the reload that going back from the last step starts. The form stays up because something
  // has been typed.
  await sandbox.control('next', { path: 'users/thirdpartyData', status: 500 });
  act(() => navigationRef.goBack());
  await advance();
  expect(screen.getByLabelText('UPI Id')).toHaveDisplayValue('vikram.r');
  act(() => navigationRef.goBack());
  await advance();
  expect(screen.getByLabelText('Units of series II')).toBeOnTheScreen();
  // There is no step before the first, so this one leaves the page.
  act(() => navigationRef.goBack());
  await advance();
  expect(navigationRef.getCurrentRoute()?.name).toBe('HomeScreen');
});
