import { storage } from '@/platform/storage';
import { ENVIRONMENTS } from '@/settings/environments';
import { startSandbox } from '@/testing/sandbox';
import { END_POINT_KEY, init } from './endPoint';
import { createProductHost } from './productHost';

const { requests } = startSandbox();
const lastAddress = () => requests.at(-1)?.url.href;
/** The sandbox has no such address; only where the request went counts here. */
const ask = (host: ReturnType<typeof createProductHost>) => host.get('offers').catch(() => {});

beforeEach(() => storage.removeItem(END_POINT_KEY));

test.each([
  ['the one of the build', undefined, `${ENVIRONMENTS.UAT.bonds}offers`],
  ['another environment', ENVIRONMENTS.INDIA.main, `${ENVIRONMENTS.INDIA.bonds}offers`],
  ['a base of its own', 'https://api.example/', 'https://api.example/offers'],
])(
  'the first request already goes to the host of the stored environment: %s',
  async (_, stored, address) => {
    if (stored) await storage.setItem(END_POINT_KEY, stored);
    await ask(createProductHost('bonds', 'bonds'));
    expect(lastAddress()).toBe(address);
  },
);

test('it moves when staff switch, and stays when nothing is stored any more', async () => {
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
