import { onOtherTabWrite } from '@/platform/otherTabs';
import { storage } from '@/platform/storage';
import { ENVIRONMENTS } from '@/settings/environments';
import { startSandbox } from '@/testing/sandbox';
import { apiClient } from './apiClient';
import { watchOtherTabs } from './otherTabs';
import { SESSION_KEY } from './session';

jest.mock('@/platform/otherTabs', () => ({ onOtherTabWrite: jest.fn() }));

const restart = jest.fn();
watchOtherTabs({ userId: () => 'asha', restart });
const [[, onWrite] = []] = jest.mocked(onOtherTabWrite).mock.calls;

/** As if another tab had done it. */
async function write(session: object | null) {
  await storage.setItem(SESSION_KEY, JSON.stringify(session));
  onWrite?.();
  await new Promise((resolve) => setTimeout(resolve, 10));
}

test.each([
  ['renewed', [{ userId: 'asha', token: 'new' }], 0, ['new']],
  ['ended, and begun again by the same user', [null, { userId: 'asha', token: 'new' }], 0, ['new']],
  ['ended', [null], 0, []],
  ['replaced', [{ userId: 'vikram', token: 'his' }], 1, []],
])('when another tab has %s the session', async (_, sessions, restarts, tokens) => {
  const sandbox = startSandbox();
  restart.mockClear();
  for (const session of sessions) await write(session);
  expect(restart).toHaveBeenCalledTimes(restarts);

  const failure = await apiClient.get(`${ENVIRONMENTS.UAT.main}a`).catch((error) => error);
  expect(sandbox.requests.map(({ url }) => url.searchParams.get('token'))).toEqual(tokens);
  expect(failure.code).toBe(tokens.length > 0 ? 'status' : 'cancelled');
  expect(restart.mock.calls.length > 0).toBe(tokens.length === 0);
});
