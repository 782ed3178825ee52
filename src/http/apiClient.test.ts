import { storage } from '@/platform/storage';
import { ENVIRONMENTS } from '@/settings/environments';
import { startSandbox } from '@/testing/sandbox';
import { apiClient, KIVO_TOKEN_KEY } from './apiClient';

const { UAT, PROD } = ENVIRONMENTS;
const FOREIGN = 'https://elsewhere.example/';

let sandbox: ReturnType<typeof startSandbox>;
beforeEach(() => {
  sandbox = startSandbox();
});
afterEach(() => storage.clear());

const send = async (method: 'get' | 'post', url: string, options?: object) => {
  await apiClient[method](url, options).catch(() => {});
  return sandbox.requests.at(-1);
};

test('the token is sent to our own hosts only', async () => {
  await storage.setItem('session', JSON.stringify({ token: 'ours' }));
  await storage.setItem(KIVO_TOKEN_KEY, 'theirs');

  const tokens = async (url: string) => [
    (await send('get', url))?.url.searchParams.get('token'),
    (await send('post', url))?.body,
  ];
  expect(await tokens(`${UAT.main}a`)).toEqual(['ours', { token: 'ours' }]);
  expect(await tokens(`${PROD.fd}a`)).toEqual(['ours', { token: 'ours' }]);
  expect(await tokens(`${UAT.kivo}zefbonds/pg/callback`)).toEqual(['ours', { token: 'theirs' }]);
  for (const foreign of [
    `${FOREIGN}?next=${UAT.main}`,
    `${FOREIGN}${UAT.main}`,
    UAT.main.replace('/uat/main/', '/google/userinfo'),
    UAT.main.replace('://', '://elsewhere.example/'),
  ]) {
    expect(await tokens(foreign)).toEqual([null, '']);
  }
});

test('a request is not sent when the stored session is invalid JSON', async () => {
  await storage.setItem('session', '{');
  await expect(apiClient.get(`${UAT.main}a`)).rejects.toMatchObject({ code: 'notSent' });
  expect(sandbox.requests).toEqual([]);
});

test('an error includes the response but never the request', async () => {
  await storage.setItem('session', JSON.stringify({ token: 'secret' }));
  const error = await apiClient.post(`${UAT.bonds}a`, { pan: 'secret' }).catch((reason) => reason);
  expect(error.response).toMatchObject({ status: 404, data: { success: false } });
  expect(error.message).toBe(error.response.data.message);
  expect(JSON.stringify(error) + String(error.stack)).not.toContain('secret');
});

test.each(['null', '<h1>Bad gateway</h1>'])('a 200 with the body %s is a failure', async (body) => {
  await sandbox.control('next', { path: 'offers', body });
  await expect(apiClient.get(`${UAT.main}offers`)).rejects.toMatchObject({
    code: 'badResponse',
    message: 'Something went wrong. Please try again later.',
  });
});

test('an empty body is an empty object', async () => {
  await sandbox.control('next', { path: 'offers', body: '' });
  expect((await apiClient.post(`${UAT.main}offers`)).data).toEqual({});
});
