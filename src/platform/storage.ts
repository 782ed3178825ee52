import AsyncStorage from '@react-native-async-storage/async-storage';
import { createQueue } from '@/utils/createQueue';
import { logError } from '@/utils/logError';
import { canSeal, seal, unseal } from './seal';
import { addDeviceControls } from './simulator/deviceControls';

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

/** A slow write must never end after a later one. */
const next = createQueue();

async function read(key: string): Promise<string | null> {
  if (!canSeal()) return memory.get(key) ?? null;
  const kept = await AsyncStorage.getItem(key);
  return kept === null ? null : await unseal(kept);
}

export const storage: DeviceStorage = {
  getItem: (key) =>
    next(() =>
      read(key).catch((error) => {
        logError(`Stored value "${key}" can't be read:`, error);
        return null;
      }),
    ),
  setItem: (key, value) =>
    next(async () => {
      if (canSeal()) await AsyncStorage.setItem(key, await seal(value));
      else memory.set(key, value);
    }),
  removeItem: (key) => storage.multiRemove([key]),
  getAllKeys: () => next(async () => [...memory.keys(), ...(await AsyncStorage.getAllKeys())]),
  multiRemove: (keys) =>
    next(async () => {
      for (const key of keys) memory.delete(key);
      await AsyncStorage.multiRemove([...keys]);
    }),
  clear: () =>
    next(async () => {
      memory.clear();
      await AsyncStorage.clear();
    }),
};

addDeviceControls({ readStorage: storage.getItem, writeStorage: storage.setItem });
