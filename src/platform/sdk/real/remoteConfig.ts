import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config';
import type { RemoteConfig } from '../remoteConfig';

/**
 * With the SDK's own interval, a change would reach users after up to 12 hours. Google rejects requests
 * that are too frequent; four an hour are not.
 */
const MIN_FETCH_INTERVAL_MS = 15 * 60_000;

export const remoteConfig: RemoteConfig = {
  async setDefaults(defaults) {
    const config = getRemoteConfig();
    const { settings } = config;
    // Set once: on iOS it aborts a request that is under way.
    if (settings.minimumFetchIntervalMillis !== MIN_FETCH_INTERVAL_MS) {
      config.settings = { ...settings, minimumFetchIntervalMillis: MIN_FETCH_INTERVAL_MS };
    }
    config.defaultConfig = defaults; // later calls wait for both
  },
  async fetchAndActivate() {
    await fetchAndActivate(getRemoteConfig());
  },
  async getAll() {
    const values = Object.entries(getAll(getRemoteConfig()));
    return Object.fromEntries(values.map(([key, value]) => [key, value.asString()]));
  },
};
