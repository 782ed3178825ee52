import { remoteConfig } from '@/platform/sdk/remoteConfig';
import { setAppData } from '@/store/appData';
import { store } from '@/store/store';
import { startSandbox } from '@/testing/sandbox';
import { FirebaseRemoteConfigService } from './FirebaseRemoteConfigService';

const configuration = () => store.getState().appData.appData;

async function load(answer?: object) {
  const sandbox = startSandbox();
  if (answer) await sandbox.control('next', { path: 'remote-config', ...answer });
  FirebaseRemoteConfigService.init();
  await new Promise((resolve) => setTimeout(resolve, 50));
}

test('without SDK or server the built-in configuration serves, but never in the place of an earlier one', async () => {
  jest.spyOn(remoteConfig, 'setDefaults').mockRejectedValueOnce(new Error('not available'));
  await load();
  expect(configuration()?.splashScreens).toHaveLength(3);
  store.dispatch(setAppData({ splashScreens: [] }));
  await load({ status: 503 });
  expect(configuration()).toEqual({ splashScreens: [] });
});

test('the server adds keys of its own; one value that is no JSON changes nothing', async () => {
  await load({ body: { disclaimers: '{"fd":"a"}' } });
  expect(configuration()).toMatchObject({
    disclaimers: { fd: 'a' },
    appConf: { maxReferralCap: 26000 },
  });
  const before = configuration();
  await load({ body: { disclaimers: '{', appConf: '{}' } });
  expect(configuration()).toBe(before);
});
