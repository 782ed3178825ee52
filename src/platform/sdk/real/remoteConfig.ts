import { fetchAndActivate, getAll, getRemoteConfig } from '@react-native-firebase/remote-config';
import type { RemoteConfig } from '../remoteConfig';

export const remoteConfig: RemoteConfig = {
  async setDefaults(defaults) {
    getRemoteConfig().defaultConfig = defaults; // later calls wait for it
  },
  async fetchAndActivate() {
    await fetchAndActivate(getRemoteConfig());
  },
  async getAll() {
    const values = Object.entries(getAll(getRemoteConfig()));
    return Object.fromEntries(values.map(([key, value]) => [key, value.asString()]));
  },
};
