/*
 * Runs the modal against the app's store on fake timers, with analytics calls recorded instead of
 * sent. `show` passes a record through the store until it is on screen; a test then presses
 * something or lets time pass, and checks what is rendered, stored, logged or opened. The spies
 * are shared by the whole file, so their recorded calls are cleared before each test.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Animated, Image } from 'react-native';
import { Provider } from 'react-redux';
import { branch } from '@/platform/sdk/branch';
import { ToastHost } from '@/platform/toast';
import { AnalyticsService } from '@/services/AnalyticsService';
import {
  handlePushNotification,
  hideNotification,
  type InAppNotification,
  type NotificationData,
  selectNotifications,
  showNotification,
} from '@/store/pushNotifications';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { InAppNotificationModal } from './InAppNotificationModal';

const logEvent = jest.spyOn(AnalyticsService, 'logEvent').mockImplementation(() => {});
const openUrl = jest.spyOn(branch, 'openUrl');
const getSize = jest.spyOn(Image, 'getSize');

beforeEach(() => {
  jest.useFakeTimers();
  // This empties the recorded calls but keeps the implementations, so `logEvent` stays silent.
  jest.clearAllMocks();
  startSandbox();
  // The store outlives a test, so a notification left open by the previous one is hidden before
  // rendering.
  act(() => void store.dispatch(hideNotification()));
  render(
    <Provider store={store}>
      <InAppNotificationModal />
      <ToastHost />
    </Provider>,
  );
});

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * The async variant also lets promise callbacks run, so `wait(0)` settles pending work without
 * moving the clock.
 */
const wait = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

/**
 * Handling is awaited before the record is shown. The record is returned so that a test can
 * compare it with the logged event.
 */
async function show(data: NotificationData, id = 'offer'): Promise<InAppNotification> {
  const timestamp = '2026-03-02T09:00:00.000Z';
  const record = { id, title: '', body: 'Read on', data, isBackground: false, timestamp };
  await act(async () => {
    await store.dispatch(handlePushNotification(record));
    store.dispatch(showNotification(record));
  });
  return record;
}

// Each row holds a name, a way to close, the expected event and the links that may be opened. The
// record has a link in all rows, but only the second button follows it.
test.each<[string, () => void, string, string[]]>([
  ['the close icon', () => press('Close'), 'InApp_Popup_Cross', []],
  [
    'the back action',
    () => fireEvent(screen.getByLabelText('Notification'), 'requestClose'),
    'InApp_Popup_Cross',
    [],
  ],
  ['the first button', () => press('Later'), 'InApp_Popup_Discontinue', []],
  ['the second button', () => press('Open'), 'InApp_Popup_Continue', ['https://parvel.example/fd']],
])('%s closes and deletes the notification', async (_, close, eventName, links) => {
  const record = await show({
    actionBtn1: 'Later',
    actionBtn2: 'Open',
    url: 'https://parvel.example/fd',
  });
  close();
  // The modal must be gone at once, while the stored list is checked only after pending promises
  // have run.
  expect(screen.queryByText('Read on')).toBeNull();
  await wait(0);
  expect(selectNotifications(store.getState())).toEqual([]);
  expect(logEvent.mock.calls).toEqual([[{ eventName, eventData: record }]]);
  expect(openUrl.mock.calls.flat()).toEqual(links);
});

test('a link that cannot be opened shows a toast after the notification closes', async () => {
  openUrl.mockRejectedValueOnce(new Error('refused'));
  await show({ actionBtn2: 'Open', url: 'nowhere' });
  press('Open');
  await wait(100);
  screen.getByText('Invalid URL');
});

test('failed images and buttons without a label are not rendered', async () => {
  getSize.mockImplementation((uri, loaded, failed) =>
    uri.includes('missing') ? failed?.(new Error('404')) : loaded?.(300, 100),
  );
  // The names come in render order. Without a match the result is null, not an empty list.
  const pictures = () => JSON.stringify(screen.toJSON()).match(/[a-z]+\.png/g);
  await show({ topImage: 'top.png', bottomImage: 'bottom.png', actionBtn2: 'Open' }, 'whole');
  expect(pictures()).toEqual(['top.png', 'bottom.png']);
  // These are the close icon and "Open"; the absent first label adds no button.
  expect(screen.getAllByRole('button')).toHaveLength(2);

  await show({ topImage: 'missing.png', bottomImage: 'missing.png', actionBtn2: '' }, 'broken');
  expect(pictures()).toBeNull();
  expect(screen.getAllByRole('button')).toHaveLength(1);
});

test('the next notification replays the entrance animation', async () => {
  // Keeps the real function, because calling `Animated.timing` inside its own mock would recurse.
  const { timing } = Animated;
  // Native-driver animations finish instantly in Jest; in JS they follow the fake timers.
  jest
    .spyOn(Animated, 'timing')
    .mockImplementation((value, options) => timing(value, { ...options, useNativeDriver: false }));
  const closeButton = () => screen.getByRole('button', { name: 'Close' });
  await show({ subType: 'popUp' });
  await wait(1000);
  expect(closeButton()).toBeVisible();
  // The new id remounts the notification, so its close icon starts out transparent again.
  await show({ subType: 'popUp' }, 'another');
  expect(closeButton()).not.toBeVisible();
  await wait(1000);
  expect(closeButton()).toBeVisible();
});
