import { cloudMessaging } from '@/platform/sdk/cloudMessaging';
import { endSession } from '@/services/session/endSession';
import { selectNotifications } from '@/store/pushNotifications';
import { store } from '@/store/store';
import { handleBackgroundPush } from './backgroundPush';

jest.mock('@/platform/platformName', () => ({ platformName: 'android' }));

test('a push to the token of a user who signed out without a connection is dropped', async () => {
  const log = jest.spyOn(console, 'log').mockImplementation(() => {});
  jest
    .spyOn(cloudMessaging, 'renewToken')
    .mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE'));
  await endSession(() => {});
  await new Promise((resolve) => setTimeout(resolve));
  const data = { subType: 'popUp', title: 'Your order of 5 bonds' };
  await handleBackgroundPush({ messageId: 'for the last user', data });
  await handleBackgroundPush({ messageId: 'for this phone', data });
  expect(selectNotifications(store.getState()).map(({ id }) => id)).toEqual(['for this phone']);
  expect(JSON.stringify(log.mock.calls)).not.toContain('bonds');
});
