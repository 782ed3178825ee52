import { navigationRef } from '@/platform/navigation';
import { markAsRead, selectCurrentNotification } from '@/store/pushNotifications';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { FirebaseCloudMessagingService } from './FirebaseCloudMessagingService';
import { NotificationManagerService } from './NotificationManagerService';

const state = { routes: [{ name: 'LandingScreen', params: {} }] };

function navigateTo(name: string, params = {}): void {
  state.routes = [{ name, params }];
  NotificationManagerService.onStateChange(state);
}

const shownId = () => selectCurrentNotification(store.getState())?.id;

const receivePush = (triggerScreen: string, messageId = 'push') =>
  FirebaseCloudMessagingService.handleNotification({
    notification: { messageId, data: { subType: 'popUp', triggerScreen } },
  });

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockImplementation(() => state as never);
  store.dispatch(clearAllReducers());
  navigateTo('LandingScreen');
});
afterEach(() => jest.useRealTimers());

test.each([
  ['HomeScreen', 'HomeScreen', 'home'],
  ['BondsListing', 'HomeScreen', 'bonds'],
  ['BondDetailsScreen', 'BondDetailsScreen', undefined],
  ['FDLandingScreen', 'FDLandingScreen', undefined],
])('a notification for %s is shown only on %s with tab %s', (trigger, screen, segment) => {
  void receivePush(trigger);
  navigateTo('HomeScreen', { segment: 'more' });
  jest.advanceTimersByTime(1000);
  expect(shownId()).toBeUndefined();

  navigateTo(screen, { segment });
  jest.advanceTimersByTime(999);
  expect(shownId()).toBeUndefined();
  jest.advanceTimersByTime(1);
  expect(shownId()).toBe('push');
  navigateTo('LandingScreen');
  expect(shownId()).toBeUndefined();
});

test('is not shown if the user leaves the screen within a second', () => {
  void receivePush('LandingScreen');
  navigateTo('LoginScreen');
  jest.advanceTimersByTime(1000);
  expect(shownId()).toBeUndefined();
});

test('a dismissed notification stays dismissed, even if a duplicate was scheduled', async () => {
  void receivePush('LandingScreen');
  jest.advanceTimersByTime(1000);
  void receivePush('LandingScreen');
  await store.dispatch(markAsRead('push'));
  jest.advanceTimersByTime(1000);
  expect(shownId()).toBeUndefined();
});
