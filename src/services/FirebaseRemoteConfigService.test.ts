import { remoteConfig } from '@/platform/sdk/remoteConfig';
import { setAppData } from '@/store/appData';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { FirebaseRemoteConfigService } from './FirebaseRemoteConfigService';

const configuration = () => store.getState().appData.appData;

async function load(response?: object) {
  const sandbox = startSandbox();
  if (response) await sandbox.control('next', { path: 'remote-config', ...response });
  FirebaseRemoteConfigService.init();
  await new Promise((resolve) => setTimeout(resolve, 50));
}

test('falls back to the defaults when the server is late or fails, unless a config is stored', async () => {
  jest.useFakeTimers();
  jest.spyOn(remoteConfig, 'fetchAndActivate').mockReturnValueOnce(new Promise(() => {}));
  FirebaseRemoteConfigService.init();
  await jest.advanceTimersByTimeAsync(3000);
  jest.useRealTimers();
  expect(configuration()?.splashScreens).toHaveLength(3);

  store.dispatch(setAppData({ splashScreens: [] }));
  await load({ status: 503 });
  expect(configuration()).toEqual({ splashScreens: [] });
});

test('merges server keys with the defaults, and ignores a config with invalid JSON', async () => {
  await load({ body: { disclaimers: '{"fd":"a"}' } });
  expect(configuration()).toMatchObject({
    disclaimers: { fd: 'a' },
    appConf: { maxReferralCap: 26000 },
  });
  const before = configuration();
  await load({ body: { disclaimers: '{', appConf: '{}' } });
  expect(configuration()).toBe(before);
});
