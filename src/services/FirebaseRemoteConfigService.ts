import { remoteConfig } from '@/platform/sdk/remoteConfig';
import { setAppData } from '@/store/appData';
import { persistor, store } from '@/store/store';
import { takesTooLong } from '@/utils/takesTooLong';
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

/** A config persisted by an earlier launch is newer than the defaults. */
async function ensureConfiguration(): Promise<void> {
  await persistor.restored;
  if (!store.getState().appData.appData) store.dispatch(setAppData(REMOTE_CONFIG_DEFAULTS));
}

/** On a bad connection the SDK takes a minute to fail: the first screen would be empty until then. */
const MAX_WAIT_MS = 3000;

async function loadConfiguration(): Promise<void> {
  const configuration = fetchConfiguration();
  if (await takesTooLong(configuration, MAX_WAIT_MS)) await ensureConfiguration();
  try {
    store.dispatch(setAppData(await configuration));
  } catch {
    await ensureConfiguration();
  }
}

/** Copy, figures, banners and feature flags that can change without an app release. */
export const FirebaseRemoteConfigService = {
  init(): void {
    void loadConfiguration();
  },
};
