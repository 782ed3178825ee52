import { airship } from '@/platform/sdk/airship';
import { cloudMessaging } from '@/platform/sdk/cloudMessaging';
import { startSandbox } from '@/testing/sandbox';
import { endSession, wipeDevice } from '../session/endSession';
import { saveSession } from '../session/saveSession';
import { FirebaseCloudMessagingService } from './FirebaseCloudMessagingService';
import { replaceOldToken } from './leavePushServices';

const settle = () => new Promise((resolve) => setTimeout(resolve, 50));
const showLogin = () => {};

async function signIn(phone: string) {
  const { control, requests } = startSandbox();
  await saveSession(await control('sign-in', { phone }));
  const token = await FirebaseCloudMessagingService.getToken();
  await settle();
  const body = requests.find(({ url }) => url.pathname.endsWith('saveFcmToken'))?.body;
  return { token, registered: (body as { fcmToken?: string } | undefined)?.fcmToken };
}

test('an expired session leaves nothing of its user at the push services', async () => {
  const { token } = await signIn('9000000003');
  const resetContact = jest.spyOn(airship, 'resetContact');
  const clearNotifications = jest.spyOn(airship, 'clearNotifications');
  await endSession(showLogin);
  await settle();
  expect(resetContact).toHaveBeenCalled();
  expect(clearNotifications).toHaveBeenCalled();
  expect(await cloudMessaging.token()).not.toBe(token);
});

test('after a sign-out without a connection, the next user gets a push token of their own', async () => {
  const first = await signIn('9000000003');
  jest
    .spyOn(cloudMessaging, 'renewToken')
    .mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE'));
  await endSession(showLogin);
  await settle();
  expect(await cloudMessaging.token()).toBe(first.token);

  const second = await signIn('9000000004');
  expect(second.token).not.toBe(first.token);
  expect(second.registered).toBe(second.token);
});

test('a sign-out that the phone cuts short is finished at the next start', async () => {
  const { token } = await signIn('9000000003');
  await wipeDevice();
  await replaceOldToken();
  expect(await cloudMessaging.token()).not.toBe(token);
});
