import { remoteConfig } from '@/platform/sdk/remoteConfig';
import { setAppData } from '@/store/appData';
import { persistor, store } from '@/store/store';
import { REMOTE_CONFIG_DEFAULTS } from './remoteConfigDefaults';

const mapValues = <From, To>(record: Record<string, From>, transform: (value: From) => To) =>
  Object.fromEntries(Object.entries(record).map(([key, value]) => [key, transform(value)]));

/** One invalid JSON value rejects the whole config: a partial update could be inconsistent. */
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
    // A config persisted by an earlier launch is newer than the defaults.
    await persistor.restored;
    if (!store.getState().appData.appData) store.dispatch(setAppData(REMOTE_CONFIG_DEFAULTS));
  }
}

/** Copy, figures, banners and feature flags that can change without an app release. */
export const FirebaseRemoteConfigService = {
  init(): void {
    void loadConfiguration();
  },
};
