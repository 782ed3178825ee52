import { storage } from '@/platform/storage';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { saveSession } from '../session/saveSession';
import { FirebaseCloudMessagingService } from './FirebaseCloudMessagingService';

const settle = () => new Promise((resolve) => setTimeout(resolve, 50));

test('registers a push token once, and again for the next user', async () => {
  const { control, requests } = startSandbox();
  const signInAndGetToken = async (phone: string) => {
    await saveSession(await control('sign-in', { phone }));
    const token = await FirebaseCloudMessagingService.getToken();
    await settle();
    return token;
  };
  const registered = () =>
    requests.flatMap(({ method, url }) =>
      method === 'POST' && url.pathname.endsWith('saveFcmToken') ? [url.pathname] : [],
    );

  const first = await signInAndGetToken('9000000003');
  expect(store.getState().session.fcmToken).toBe(first);
  expect(await storage.getItem('fcm_token')).toBe(first);
  const { userId } = store.getState().session.session ?? {};
  const record = requests.find(({ method }) => method === 'PATCH');
  expect(record?.url.pathname).toBe(`/firebase/database/fcmTokens/${userId}`);
  expect(record?.body).toMatchObject({ name: 'Meera Nair', fcmToken: first, os: 'ios' });

  await signInAndGetToken('9000000003');
  expect(registered()).toHaveLength(1);
  await storage.clear(); // as a sign-out does
  await signInAndGetToken('9000000004');
  expect(registered()).toHaveLength(2);
});

test('a token that the server accepted is not sent again when the database refuses it', async () => {
  const { control, requests } = startSandbox();
  await storage.clear();
  await saveSession(await control('sign-in', { phone: '9000000003' }));
  await control('next', { path: 'fcmTokens', status: 403, times: 2 });
  for (let start = 0; start < 2; start += 1) {
    await FirebaseCloudMessagingService.getToken();
    await settle();
  }
  expect(requests.filter(({ url }) => url.pathname.endsWith('saveFcmToken'))).toHaveLength(1);
});
