import dayjs from 'dayjs';
import { showAlert } from '@/platform/alert';
import { cloudMessaging } from '@/platform/sdk/cloudMessaging';
import { storage } from '@/platform/storage';
import { requestNotificationPermission } from './requestNotificationPermission';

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
