import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { fromBase64 } from '@/utils/base64';

const KEY_NAME = 'storage-key';
const COPY_NAME = 'storage-key-copy';
const LAST_KEYCHAIN = 9;
const RETRY_DELAY_MS = 500;

const keychain = (number: number): SecureStore.SecureStoreOptions => ({
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  ...(number > 0 && { keychainService: `storage-${number}` }),
});

const testWriting = (number: number) => SecureStore.setItemAsync('test', 'test', keychain(number));

const generateKey = async () => (await AESEncryptionKey.generate()).encoded('base64');

async function loadKey(number = 0): Promise<AESEncryptionKey> {
  const options = keychain(number);
  const storedKey = await SecureStore.getItemAsync(KEY_NAME, options);
  if (storedKey) return AESEncryptionKey.import(storedKey, 'base64');
  // While Android's key store is down, its entries seem to have lost their key, and Expo's module deletes
  // what it is asked for. So there is a copy, which is read only after something could be written.
  await testWriting(number);
  const key = (await SecureStore.getItemAsync(COPY_NAME, options)) ?? (await generateKey());
  await SecureStore.setItemAsync(COPY_NAME, key, options);
  await SecureStore.setItemAsync(KEY_NAME, key, options);
  return AESEncryptionKey.import(key, 'base64');
}

const withFirstUsable = <Result>(
  use: (number: number) => Promise<Result>,
  number = 0,
): Promise<Result> =>
  use(number).catch((error) => {
    if (number === LAST_KEYCHAIN) throw error;
    return withFirstUsable(use, number + 1);
  });

/**
 * A system update may break a keychain of Android for good: it can neither be read nor written. Then the
 * next one gets a new key, and what was sealed with the old one is lost.
 */
const loadAndroidKey = (): Promise<AESEncryptionKey> =>
  loadKey().catch(async () => {
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY_MS));
    // Fails as long as the phone can't use any keychain. The first may then still be good.
    await withFirstUsable(testWriting);
    return withFirstUsable(loadKey);
  });

let keyPromise: Promise<AESEncryptionKey> | undefined;
function storageKey(): Promise<AESEncryptionKey> {
  const load = Platform.OS === 'android' ? loadAndroidKey : loadKey;
  keyPromise ??= load().catch((error) => {
    keyPromise = undefined;
    throw error;
  });
  return keyPromise;
}

export const canSeal = (): boolean => true;

export async function seal(text: string): Promise<string> {
  const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await storageKey());
  return sealed.combined('base64');
}

export async function unseal(text: string): Promise<string> {
  // The types allow base64 here, but the Android module takes bytes only.
  const sealed = AESSealedData.fromCombined(fromBase64(text));
  const bytes = await aesDecryptAsync(sealed, await storageKey());
  // Android returns the cipher's whole output buffer, which may be longer than the plaintext.
  const length = sealed.combinedSize - sealed.ivSize - sealed.tagSize;
  return new TextDecoder().decode(bytes.subarray(0, length));
}
