import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { fromBase64 } from '@/utils/base64';

const KEY_NAME = 'storage-key';
const COPY_NAME = 'storage-key-copy';
const RETRY_DELAY_MS = 500;
const MAX_KEYCHAINS = 10;

const keychain = (number: number): SecureStore.SecureStoreOptions => ({
  keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  ...(number > 0 && { keychainService: `storage-${number}` }),
});

const readKey = (number: number) => SecureStore.getItemAsync(KEY_NAME, keychain(number));

const generateKey = async () => (await AESEncryptionKey.generate()).encoded('base64');

/**
 * While Android's key store is down, its entries seem to have lost their key, and Expo's module deletes what
 * it is asked for. So the copy is read only after something could be written.
 */
async function readCopy(number: number): Promise<string | null> {
  await SecureStore.setItemAsync('test', 'test', keychain(number));
  return SecureStore.getItemAsync(COPY_NAME, keychain(number));
}

async function loadKey(number = 0): Promise<AESEncryptionKey> {
  const storedKey = await readKey(number);
  if (storedKey) return AESEncryptionKey.import(storedKey, 'base64');
  const text = (await readCopy(number)) ?? (await generateKey());
  await SecureStore.setItemAsync(COPY_NAME, text, keychain(number));
  await SecureStore.setItemAsync(KEY_NAME, text, keychain(number));
  return AESEncryptionKey.import(text, 'base64');
}

/**
 * A system update may break a keychain of Android for good: it can neither be read nor written. Then the
 * next one gets a new key, and what was sealed with the old one is lost.
 */
async function loadAndroidKey(): Promise<AESEncryptionKey> {
  let number = 0;
  while (await readKey(number + 1).catch(() => true)) {
    number += 1;
    if (number > MAX_KEYCHAINS) throw new Error("The phone can't read any keychain.");
  }
  return loadKey(number).catch(async () => {
    await new Promise((resolve) => setTimeout(resolve, RETRY_DELAY_MS));
    // Fails, too, as long as the phone can't use any keychain. The old key may then still be good.
    await SecureStore.setItemAsync('test', 'test', keychain(number + 1));
    return loadKey(number).catch(() => loadKey(number + 1));
  });
}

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
