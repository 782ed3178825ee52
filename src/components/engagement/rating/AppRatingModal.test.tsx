/*
 * Drives the rating sheet through fake timers and a sandbox that records requests, with the store
 * review call stubbed. The tests check what is sent and when the parent and the store are called,
 * so the waits mirror the component's 400 ms animation and 500 ms store delay. `open` must run
 * first in each test, since it mounts the sheet and waits until it has opened.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { RatingService } from '@/services/RatingService';
import { startSandbox } from '@/testing/sandbox';
import { AppRatingModal } from './AppRatingModal';

const openStore = jest.spyOn(RatingService, 'requestStoreReview').mockResolvedValue();
const setShowRating = jest.fn();

/**
 * The async variant lets promise callbacks run between timers, which the request needs to settle;
 * `act` applies the resulting React updates.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));
const choose = (stars: string) => fireEvent.press(screen.getByRole('radio', { name: stars }));
const submit = () => screen.getByRole('button', { name: 'Submit' });

beforeEach(() => {
  jest.useFakeTimers();
  // Clears recorded calls but keeps implementations, so the `openStore` stub still resolves in
  // later tests.
  jest.clearAllMocks();
});

async function open() {
  const sandbox = startSandbox();
  // Unmount on `false`, as the screens do.
  setShowRating.mockImplementation((isShown) => isShown || screen.unmount());
  render(<AppRatingModal questionId="q1" showRating setShowRating={setShowRating} />);
  await wait(400);
  return sandbox;
}

test('a good rating is sent once, and opens the store review after the sheet closes', async () => {
  const { requests } = await open();
  expect(submit()).toBeDisabled();
  // Two stars reveal the comment field. Moving to five hides it and drops its text, which is why
  // the body below has an empty review.
  choose('2 stars');
  fireEvent.changeText(screen.getByLabelText('Comment'), 'Too slow');
  choose('5 stars');
  expect(screen.queryByLabelText('Comment')).toBeNull();
  fireEvent.press(submit());
  // The second press arrives while the first request is pending and must not produce another one.
  fireEvent.press(submit());
  await wait(10); // the response
  // Some 460 ms after the press the 400 ms animation is over, but the 500 ms store timer is not.
  // The next 100 ms take it past that point, with the sheet already unmounted.
  await wait(450);
  expect(setShowRating.mock.calls).toEqual([[false]]);
  expect(openStore).not.toHaveBeenCalled();
  await wait(100);
  expect(openStore).toHaveBeenCalledTimes(1);
  expect(requests.map(({ body }) => body)).toEqual([
    {
      phase: 'review',
      qId: 'q1',
      status: 'submitted',
      product: 'unlistedEquities',
      feedback: { review: '', npsFeedback: [5] },
    },
  ]);
});

test('the close icon dismisses the sheet, the back button does not', async () => {
  await open();
  // React Native's `Modal` emits this event for the Android back button. The wait after it
  // outlasts the animation, so a close that had started would show up.
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  await wait(1000);
  expect(setShowRating).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  await wait(1000);
  expect(setShowRating).toHaveBeenCalledWith(false);
});

test('a low rating keeps its comment after a failed request, and never opens the store', async () => {
  const { control, requests } = await open();
  const logged = jest.spyOn(console, 'error').mockImplementation(() => {});
  // Makes one request fail; the second submit below goes through.
  await control('next', { path: 'nps/feedBack', status: 500 });
  choose('3 stars');
  fireEvent.changeText(screen.getByLabelText('Comment'), 'Too slow');
  fireEvent.press(submit());
  await wait(1000);
  expect(logged).toHaveBeenCalledTimes(1);
  expect(setShowRating).not.toHaveBeenCalled();
  // `getBy` queries throw when nothing matches, so this line is itself the check that the text
  // survived.
  screen.getByDisplayValue('Too slow');

  fireEvent.press(submit());
  await wait(10);
  await wait(1000);
  expect(requests.at(-1)?.body).toMatchObject({
    feedback: { review: 'Too slow', npsFeedback: [3] },
  });
  expect(setShowRating).toHaveBeenCalledWith(false);
  expect(openStore).not.toHaveBeenCalled();
});
