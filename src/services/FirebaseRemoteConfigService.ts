import { remoteConfig } from '@/platform/sdk/remoteConfig';
import { setAppData } from '@/store/appData';
import { persistor, store } from '@/store/store';
import { REMOTE_CONFIG_DEFAULTS } from './remoteConfigDefaults';

const mapValues = <From, To>(record: Record<string, From>, change: (value: From) => To) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, change(value)]));

/** One value that is no JSON drops the whole configuration: half a new one may not fit together. */
async function fetchConfiguration(): Promise<Record<string, unknown>> {
  await remoteConfig.setDefaults(
    mapValues(REMOTE_CONFIG_DEFAULTS, (value) => JSON.stringify(value)),
  );
  await remoteConfig.fetchAndActivate();
  return mapValues(await remoteConfig.getAll(), (text) => JSON.parse(text));
}

async function loadConfiguration(): Promise<void> {
  try {
    store.dispatch(setAppData(await fetchConfiguration()));
  } catch {
    // What an earlier start has stored is newer than the defaults.
    await persistor.restored;
    if (!store.getState().appData.appData) store.dispatch(setAppData(REMOTE_CONFIG_DEFAULTS));
  }
}

/** Texts, figures, banners and switches that change without a new version of the app. */
export const FirebaseRemoteConfigService = {
  init(): void {
    void loadConfiguration();
  },
};
