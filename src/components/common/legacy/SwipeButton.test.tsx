/*
 * Plays responder events on the thumb under fake timers and checks when the callback runs. A swipe
 * is a grant, a move and a release, after which the animation must finish before anything is
 * reported.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { showAlert } from '@/platform/alert';
import { SwipeButton } from './SwipeButton';

jest.mock('@/platform/alert', () => ({ showAlert: jest.fn() }));

const callback = jest.fn();
const thumb = () => screen.getByRole('button', { name: 'Swipe to buy' });

const finishAnimation = () => act(() => jest.advanceTimersByTime(600));

async function swipe(distance: number) {
  fireEvent(thumb(), 'responderGrant', { nativeEvent: { pageX: 20 } });
  fireEvent(thumb(), 'responderMove', { nativeEvent: { pageX: 20 + distance } });
  fireEvent(thumb(), 'responderRelease');
  await finishAnimation();
}

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  render(<SwipeButton label="Swipe to buy" callback={callback} />);
  const track = thumb().parent?.parent;
  // The test renderer computes no layout, so the width is sent by hand: 348 - 2 - 46 leaves a
  // range of 300 points.
  if (track) fireEvent(track, 'layout', { nativeEvent: { layout: { width: 348 } } });
});

test('a swipe released less than 50 points from the end completes, and only once', async () => {
  // The distance has to exceed 300 - 50 = 250, so 250 goes back and 251 completes.
  await swipe(250);
  expect(callback).not.toHaveBeenCalled();
  await swipe(251);
  expect(callback).toHaveBeenCalledTimes(1);
  expect(showAlert).toHaveBeenCalledWith('', 'Purchase completed!');
  await swipe(300);
  expect(callback).toHaveBeenCalledTimes(1);
});

test('a tap after an interrupted swipe does not complete it', async () => {
  fireEvent(thumb(), 'responderGrant', { nativeEvent: { pageX: 20 } });
  fireEvent(thumb(), 'responderMove', { nativeEvent: { pageX: 320 } });
  // The thumb was at the far end, but losing the gesture sends it back instead of completing.
  fireEvent(thumb(), 'responderTerminate');
  await swipe(0);
  expect(callback).not.toHaveBeenCalled();
});

test.each([
  ['TalkBack', 'accessibilityAction', { actionName: 'activate' }, 1],
  ['VoiceOver', 'accessibilityTap', {}, 1],
  ['a keyboard', 'click', { detail: 0, pointerType: '' }, 1],
  ['a mouse', 'click', { detail: 1, pointerType: 'mouse' }, 0],
])('a press by %s', async (_, event, nativeEvent, times) => {
  // Only the mouse click has a nonzero `detail` and a pointer type, so it alone is ignored.
  fireEvent(thumb(), event, { nativeEvent });
  await finishAnimation();
  expect(callback).toHaveBeenCalledTimes(times);
});
