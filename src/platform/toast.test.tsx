import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo, AppState, Dimensions, Modal } from 'react-native';
import { KeyboardEvents } from 'react-native-keyboard-controller';
import Toast from 'react-native-toast-message';
import { lastPress } from './lastPress';
import { holdResultToasts, showResultToast, showToast, ToastHost } from './toast';

test('a toast is spoken once, and stays for its remaining time after its modal closes', () => {
  jest.useFakeTimers();
  const app = (isOpen: boolean) => (
    <>
      <ToastHost />
      {isOpen && (
        <Modal>
          <ToastHost />
        </Modal>
      )}
    </>
  );
  render(app(true));
  act(() => showToast('success', 'Saved'));
  screen.rerender(app(false));
  act(() => jest.advanceTimersByTime(2900));
  screen.getByText('Saved');
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.queryByText('Saved')).toBeNull();
  expect(AccessibilityInfo.announceForAccessibilityWithOptions).toHaveBeenCalledTimes(1);
});

test('a long message stays until it can have been read, or is touched', () => {
  jest.useFakeTimers();
  render(<ToastHost />);
  const text = 'Something went wrong. Please try again later. '.repeat(3);
  const toast = () => screen.queryByText(text.trim());
  act(() => showToast('error', text));
  fireEvent.press(toast()); // meant for what was there
  act(() => jest.advanceTimersByTime(8000));
  fireEvent.press(toast());
  expect(toast()).toBeNull();
});

test('a result is shown for its whole time once nothing covers the app, if it is still wanted', async () => {
  jest.useFakeTimers();
  render(<ToastHost />);
  const isShown = (text: string) => screen.queryByText(text) !== null;
  let seen = false;
  act(() => void showResultToast('error', 'Not paid out').then(() => (seen = true)));
  act(() => jest.advanceTimersByTime(1000));
  let release = () => {};
  act(() => {
    release = holdResultToasts();
  });
  void showResultToast('error', 'Not confirmed', () => false);
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(isShown('Not paid out')).toBe(false);
  act(release);
  await act(() => jest.advanceTimersByTimeAsync(6900));
  expect(isShown('Not paid out')).toBe(true);
  expect(seen).toBe(false);
  await act(() => jest.advanceTimersByTimeAsync(8000));
  expect(isShown('Not confirmed')).toBe(false);
  expect(seen).toBe(true);
});

test('what comes while the app is in the background is shown after the return, for its whole time', async () => {
  jest.useFakeTimers();
  render(<ToastHost />);
  const enter = (state: 'active' | 'background') => {
    AppState.currentState = state;
    for (const [, listener] of jest.mocked(AppState.addEventListener).mock.calls) listener(state);
  };
  let seen = false;
  act(() => showToast('success', 'Copied')); // its end must not mix up those that wait
  enter('background');
  void showResultToast('success', 'Paid').then(() => (seen = true));
  showToast('error', 'Offline');
  await act(() => jest.advanceTimersByTimeAsync(60_000));
  expect(seen).toBe(false);
  enter('active');
  await act(() => jest.advanceTimersByTimeAsync(6900));
  screen.getByText('Paid');
  await act(() => jest.advanceTimersByTimeAsync(1000));
  expect(seen).toBe(true);
  screen.getByText('Offline');
});

test('who has left the app before its code ran has not seen a result yet', () => {
  jest.useFakeTimers();
  const state = jest.replaceProperty(AppState, 'currentState', 'background');
  jest.isolateModules(() => {
    const show = jest.spyOn(require('react-native-toast-message').default, 'show');
    void require('./toast').showResultToast('success', 'Paid');
    expect(show).not.toHaveBeenCalled();
  });
  state.restore();
});

test('a result stays until it has been read, then the newest other toast follows', () => {
  jest.useFakeTimers();
  render(<ToastHost />);
  const shown = () =>
    ['Sold, but not paid out', 'Bid placed', 'Copied', 'Offline'].filter((text) =>
      screen.queryByText(text),
    );
  act(() => showToast('error', 'Offline'));
  act(() => void showResultToast('error', 'Sold, but not paid out'));
  act(() => showToast('error', 'Offline'));
  act(() => void showResultToast('success', 'Bid placed'));
  act(() => showToast('success', 'Copied'));
  act(() => jest.advanceTimersByTime(6900));
  expect(shown()).toEqual(['Sold, but not paid out']);
  act(() => jest.advanceTimersByTime(200));
  expect(shown()).toEqual(['Bid placed']);
  act(() => jest.advanceTimersByTime(7000));
  expect(shown()).toEqual(['Copied']);
});

test.each([
  ['above a button that it would cover', 'error', 120, 176],
  ['above a button whose next one it would cover', 'success', 260, 316],
  ['at its usual place otherwise', 'error', 260, undefined],
] as const)('a toast is shown %s', (_, type, pressedAt, bottomOffset) => {
  jest.useFakeTimers();
  const show = jest.spyOn(Toast, 'show');
  lastPress.y = Dimensions.get('window').height - pressedAt;
  showToast(type, 'Offline');
  expect(show).toHaveBeenCalledWith(expect.objectContaining({ bottomOffset }));
});

test('a toast moves when the keyboard opens or closes', () => {
  jest.useFakeTimers();
  const show = jest.spyOn(Toast, 'show');
  lastPress.y = 0;
  const emit = (name: string, height: number) => {
    for (const [event, listener] of jest.mocked(KeyboardEvents.addListener).mock.calls) {
      if (event === name) listener({ height } as Parameters<typeof listener>[0]);
    }
  };
  const place = () => show.mock.lastCall?.[0].bottomOffset;
  showToast('error', 'Offline');
  emit('keyboardDidShow', 300);
  expect(place()).toBe(396);
  emit('keyboardDidHide', 0);
  expect(place()).toBeUndefined();
});
