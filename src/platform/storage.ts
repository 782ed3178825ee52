import AsyncStorage from '@react-native-async-storage/async-storage';
import { createQueue } from '@/utils/createQueue';
import { logError } from '@/utils/logError';
import { canSeal, seal, unseal } from './seal';
import { addDeviceControls } from './simulator/deviceControls';

/**
 * Persistent storage, encrypted with a key that never leaves the device. Values under keys that begin
 * with "public/" are stored as they are: unsealing long lists would hold up every start.
 */
export interface DeviceStorage {
  /** Null when there is no such key, or when its value can't be read. */
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
  multiRemove(keys: readonly string[]): Promise<void>;
  clear(): Promise<void>;
}

// Fallback when encryption is unavailable (a page without https): values last until a reload.
const memory = new Map<string, string>();

/** Operations run in order, so that a slow write can't overwrite a later one. */
const enqueue = createQueue();

const isPublic = (key: string) => key.startsWith('public/');

async function read(key: string): Promise<string | null> {
  if (isPublic(key)) return AsyncStorage.getItem(key);
  if (!canSeal()) return memory.get(key) ?? null;
  const stored = await AsyncStorage.getItem(key);
  return stored === null ? null : await unseal(stored);
}

export const storage: DeviceStorage = {
  getItem: (key) =>
    enqueue(() =>
      read(key).catch((error) => {
        logError(`Stored value "${key}" can't be read:`, error);
        return null;
      }),
    ),
  setItem: (key, value) =>
    enqueue(async () => {
      if (isPublic(key)) await AsyncStorage.setItem(key, value);
      else if (canSeal()) await AsyncStorage.setItem(key, await seal(value));
      else memory.set(key, value);
    }),
  removeItem: (key) => storage.multiRemove([key]),
  getAllKeys: () => enqueue(async () => [...memory.keys(), ...(await AsyncStorage.getAllKeys())]),
  multiRemove: (keys) =>
    enqueue(async () => {
      for (const key of keys) memory.delete(key);
      await AsyncStorage.multiRemove([...keys]);
    }),
  clear: () =>
    enqueue(async () => {
      memory.clear();
      await AsyncStorage.clear();
    }),
};

addDeviceControls({ readStorage: storage.getItem, writeStorage: storage.setItem });
