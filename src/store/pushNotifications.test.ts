import { storage } from '@/platform/storage';
import {
  handlePushNotification,
  type InAppNotification,
  loadNotificationsFromStorage,
  markAsRead,
  selectCurrentNotification,
  selectNotifications,
  showNotification,
} from './pushNotifications';
import { clearAllReducers } from './rootReducer';
import { store } from './store';

const KEY = 'push-notifications';

const record = (id: string, isBackground = true): InAppNotification => ({
  id,
  title: '',
  body: '',
  data: {},
  isBackground,
  timestamp: '2026-12-26T00:00:00.000Z',
});
const listed = () => selectNotifications(store.getState()).map(({ id }) => id);
const stored = async (): Promise<string[]> =>
  JSON.parse((await storage.getItem(KEY)) ?? '[]').map(({ id }: InAppNotification) => id);

beforeEach(async () => {
  store.dispatch(clearAllReducers());
  await storage.clear();
});

test('pushes that start the app headless keep the stored notifications', async () => {
  await storage.setItem(KEY, JSON.stringify([record('old')]));
  await Promise.all([
    store.dispatch(handlePushNotification(record('first'))),
    store.dispatch(handlePushNotification(record('second'))),
    store.dispatch(loadNotificationsFromStorage()),
  ]);
  expect(await stored()).toEqual(['second', 'first', 'old']);
  expect(listed()).toEqual(['second', 'first', 'old']);
});

test('a push that comes in the foreground while the stored ones load is kept', async () => {
  await storage.setItem(KEY, JSON.stringify([record('old')]));
  const loading = store.dispatch(loadNotificationsFromStorage());
  await store.dispatch(handlePushNotification(record('new', false)));
  await loading;
  expect(listed()).toEqual(['new', 'old']);
});

test('a notification is listed once, and closing it removes it from storage', async () => {
  await store.dispatch(handlePushNotification(record('kept')));
  await store.dispatch(handlePushNotification(record('closed', false)));
  await store.dispatch(handlePushNotification(record('closed', false)));
  store.dispatch(showNotification(record('closed')));
  expect(listed()).toEqual(['closed', 'kept']);

  await store.dispatch(markAsRead('closed'));
  expect(selectCurrentNotification(store.getState())).toBeNull();
  expect(listed()).toEqual(['kept']);
  expect(await stored()).toEqual(['kept']);
});

test('a stored list that cannot be read counts as empty', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation(() => {});
  await storage.setItem(KEY, '[{');
  await store.dispatch(loadNotificationsFromStorage());
  expect(listed()).toEqual([]);
  expect(log).toHaveBeenCalledWith('Error loading notifications:', expect.any(String));
});
