import { sandboxRequest } from '../simulator/sandboxServer';
import { standIn } from '../simulator/standIn';
import { realSdks } from './realSdks';

/** Maps each key to its value as a JSON string. */
type Configuration = Record<string, string>;

export interface RemoteConfig {
  setDefaults(defaults: Configuration): Promise<void>;
  fetchAndActivate(): Promise<void>;
  /** The last activated values, merged over the defaults. */
  getAll(): Promise<Configuration>;
}

let defaults: Configuration = {};
let active: Configuration = {};

export const remoteConfig: RemoteConfig = standIn<RemoteConfig>(
  'Firebase Remote Config',
  realSdks.remoteConfig,
  {
    async setDefaults(values) {
      defaults = values;
    },
    async fetchAndActivate() {
      active = await sandboxRequest<Configuration>('GET', 'firebase/remote-config');
    },
    getAll: async () => ({ ...defaults, ...active }),
  },
);
