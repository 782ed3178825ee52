import { navigationRef } from '@/platform/navigation';
import { markAsRead, selectCurrentNotification } from '@/store/pushNotifications';
import { clearAllReducers } from '@/store/rootReducer';
import { store } from '@/store/store';
import { FirebaseCloudMessagingService } from './FirebaseCloudMessagingService';
import { NotificationManagerService } from './NotificationManagerService';

const state = { routes: [{ name: 'LandingScreen', params: {} }] };

function show(name: string, params = {}): void {
  state.routes = [{ name, params }];
  NotificationManagerService.onStateChange(state);
}

const shownId = () => selectCurrentNotification(store.getState())?.id;

const arrive = (triggerScreen: string, messageId = 'push') =>
  FirebaseCloudMessagingService.handleNotification({
    notification: { messageId, data: { subType: 'popUp', triggerScreen } },
  });

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getRootState').mockImplementation(() => state as never);
  store.dispatch(clearAllReducers());
  show('LandingScreen');
});
afterEach(() => jest.useRealTimers());

test.each([
  ['HomeScreen', 'HomeScreen', 'home'],
  ['BondsListing', 'HomeScreen', 'bonds'],
  ['BondDetailsScreen', 'BondDetailsScreen', undefined],
  ['FDLandingScreen', 'FDLandingScreen', undefined],
])('one for %s waits for %s with the tab %s, and stays there', (trigger, screen, segment) => {
  void arrive(trigger);
  show('HomeScreen', { segment: 'more' });
  jest.advanceTimersByTime(1000);
  expect(shownId()).toBeUndefined();

  show(screen, { segment });
  jest.advanceTimersByTime(999);
  expect(shownId()).toBeUndefined();
  jest.advanceTimersByTime(1);
  expect(shownId()).toBe('push');
  show('LandingScreen');
  expect(shownId()).toBeUndefined();
});

test('whoever leaves within a second is not followed', () => {
  void arrive('LandingScreen');
  show('LoginScreen');
  jest.advanceTimersByTime(1000);
  expect(shownId()).toBeUndefined();
});

test('one that is closed stays closed, though it was on its way a second time', async () => {
  void arrive('LandingScreen');
  jest.advanceTimersByTime(1000);
  void arrive('LandingScreen');
  await store.dispatch(markAsRead('push'));
  jest.advanceTimersByTime(1000);
  expect(shownId()).toBeUndefined();
});
