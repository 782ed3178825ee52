import AsyncStorage from '@react-native-async-storage/async-storage';
import { offerOnDevice } from './deviceControls';
import { canSeal, seal, unseal } from './seal';

/** What the app keeps on the device, sealed with a key that never leaves it. */
export interface DeviceStorage {
  /** Null when there is no such key, or when its value can't be read. */
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
  multiRemove(keys: readonly string[]): Promise<void>;
  clear(): Promise<void>;
}

// Where nothing can be sealed (a web page without https) values last as long as the page.
const memory = new Map<string, string>();

let last: Promise<unknown> = Promise.resolve();
/** One after another, so that a slow write never ends after a later one. */
function inTurn<T>(job: () => Promise<T>): Promise<T> {
  const run = last.then(job);
  last = run.catch(() => {});
  return run;
}

async function read(key: string): Promise<string | null> {
  if (!canSeal()) return memory.get(key) ?? null;
  const kept = await AsyncStorage.getItem(key);
  return kept === null ? null : await unseal(kept);
}

export const storage: DeviceStorage = {
  getItem: (key) => inTurn(() => read(key).catch(() => null)),
  setItem: (key, value) =>
    inTurn(async () => {
      if (canSeal()) await AsyncStorage.setItem(key, await seal(value));
      else memory.set(key, value);
    }),
  removeItem: (key) => storage.multiRemove([key]),
  getAllKeys: () => inTurn(async () => [...memory.keys(), ...(await AsyncStorage.getAllKeys())]),
  multiRemove: (keys) =>
    inTurn(async () => {
      for (const key of keys) memory.delete(key);
      await AsyncStorage.multiRemove([...keys]);
    }),
  clear: () =>
    inTurn(async () => {
      memory.clear();
      await AsyncStorage.clear();
    }),
};

offerOnDevice({ readStorage: storage.getItem, writeStorage: storage.setItem });
