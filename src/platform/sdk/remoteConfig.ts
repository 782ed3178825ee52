import { sandboxRequest } from '../simulator/sandboxServer';
import { standIn } from '../simulator/standIn';

/** From key to the value's JSON text. */
type Configuration = Record<string, string>;

export interface RemoteConfig {
  setDefaults(defaults: Configuration): Promise<void>;
  fetchAndActivate(): Promise<void>;
  /** The values last activated, over the defaults. */
  getAll(): Promise<Configuration>;
}

let defaults: Configuration = {};
let active: Configuration = {};

export const remoteConfig: RemoteConfig = standIn<RemoteConfig>('Firebase Remote Config', {
  async setDefaults(given) {
    defaults = given;
  },
  async fetchAndActivate() {
    active = await sandboxRequest<Configuration>('GET', 'firebase/remote-config');
  },
  getAll: async () => ({ ...defaults, ...active }),
});
