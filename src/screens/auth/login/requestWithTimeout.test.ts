import { LoginService } from '@/services/session/LoginService';
import { startSandbox } from '@/testing/sandbox';
import { requestWithTimeout } from './requestWithTimeout';

test('aborts a request that times out, without affecting the next one', async () => {
  startSandbox();
  const sandboxFetch = globalThis.fetch;
  globalThis.fetch = (input, init) =>
    new Promise((_, reject) => {
      const { signal } = new Request(input, init);
      signal.addEventListener('abort', () => reject(signal.reason));
      jest.advanceTimersByTime(15_000);
    });
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  const register = () => requestWithTimeout((options) => LoginService.register({}, options));
  expect(await register()).toBeUndefined();

  globalThis.fetch = sandboxFetch;
  expect(await register()).toMatchObject({ success: false });
});
