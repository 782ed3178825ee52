import { storage } from '@/platform/storage';
import { ENVIRONMENTS } from '@/settings/environments';
import { startSandbox } from '@/testing/sandbox';
import { END_POINT_KEY, init } from './endPoint';
import { createProductHost } from './productHost';

const { requests } = startSandbox();
const lastUrl = () => requests.at(-1)?.url.href;
/** The sandbox has no such route; only the request URL matters here. */
const sendRequest = (host: ReturnType<typeof createProductHost>) =>
  host.get('offers').catch(() => {});

beforeEach(() => storage.removeItem(END_POINT_KEY));

test.each([
  ['the build default', undefined, `${ENVIRONMENTS.UAT.bonds}offers`],
  ['another environment', ENVIRONMENTS.INDIA.main, `${ENVIRONMENTS.INDIA.bonds}offers`],
  ['a custom base URL', 'https://api.example/', 'https://api.example/offers'],
])(
  'the first request already goes to the host of the stored environment: %s',
  async (_, stored, url) => {
    if (stored) await storage.setItem(END_POINT_KEY, stored);
    await sendRequest(createProductHost('bonds', 'bonds'));
    expect(lastUrl()).toBe(url);
  },
);

test('the host changes when staff switch environments, and stays when the stored value is removed', async () => {
  jest.useFakeTimers();
  const host = createProductHost('fd', 'fd');
  await storage.setItem(END_POINT_KEY, ENVIRONMENTS.PROD.main);
  await init(true);
  await jest.advanceTimersByTimeAsync(500);
  jest.useRealTimers();
  expect(host.getWebEndPoint()).toBe(ENVIRONMENTS.PROD.fd);

  await storage.removeItem(END_POINT_KEY);
  await host.setEndPoint();
  expect(host.getWebEndPoint()).toBe(ENVIRONMENTS.PROD.fd);
});
