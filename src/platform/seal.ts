import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { fromBase64 } from '@/utils/base64';

const KEY_NAME = 'storage-key';
const OPTIONS = { keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY };

async function loadKey(): Promise<AESEncryptionKey> {
  const storedKey = await SecureStore.getItemAsync(KEY_NAME, OPTIONS);
  if (storedKey) return AESEncryptionKey.import(storedKey, 'base64');
  const newKey = await AESEncryptionKey.generate();
  await SecureStore.setItemAsync(KEY_NAME, await newKey.encoded('base64'), OPTIONS);
  return newKey;
}

let keyPromise: Promise<AESEncryptionKey> | undefined;
function storageKey(): Promise<AESEncryptionKey> {
  keyPromise ??= loadKey().catch((error) => {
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
