import dayjs from 'dayjs';
import { AppState } from 'react-native';
import { markSignOut } from '@/http/signOutWatch';
import { showAlert } from '@/platform/alert';
import { cloudMessaging } from '@/platform/sdk/cloudMessaging';
import { storage } from '@/platform/storage';
import { requestNotificationPermission, waitForPermission } from './requestNotificationPermission';

jest.mock('@/platform/alert');

test.each([
  [undefined, true],
  [4, false],
  [5, true],
])('permission denied, last reminder %s days ago: reminds %s', async (days, isReminded) => {
  jest.clearAllMocks();
  jest.useFakeTimers();
  jest.spyOn(cloudMessaging, 'permission').mockResolvedValue('denied');
  jest.spyOn(cloudMessaging, 'requestPermission').mockResolvedValue('denied');
  const last = days && dayjs().subtract(days, 'day').format('DD/MM/YYYY');
  await storage.setItem('pushnotification-alert-date', last || '');

  expect(await requestNotificationPermission()).toBe(false);
  await jest.advanceTimersByTimeAsync(2000);
  expect(showAlert).toHaveBeenCalledTimes(isReminded ? 1 : 0);
  const stored = await storage.getItem('pushnotification-alert-date');
  expect(stored).toBe(isReminded ? dayjs().format('DD/MM/YYYY') : last);
});

test('a permission that is given in the settings counts from the return on, and only for this user', async () => {
  jest.spyOn(cloudMessaging, 'permission').mockResolvedValue('denied');
  const remove = jest.fn();
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove });
  const comeBack = async () => listen.mock.lastCall?.[1]('active');
  const isAllowed = jest.fn();

  waitForPermission().then(isAllowed);
  await comeBack();
  expect(isAllowed).not.toHaveBeenCalled();
  jest.mocked(cloudMessaging.permission).mockResolvedValue('authorized');
  await comeBack();
  expect(isAllowed).toHaveBeenCalledWith(true);
  expect(remove).toHaveBeenCalledTimes(1);

  const next = waitForPermission();
  markSignOut();
  expect(await next).toBe(false);
  expect(remove).toHaveBeenCalledTimes(2);
});
