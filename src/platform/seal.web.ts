import { fromBase64, toBase64 } from '@/utils/base64';

const IV_LENGTH = 12;

function promisify<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** The key is non-extractable: even this page can use it but not read it. */
async function loadKey(): Promise<CryptoKey> {
  const openRequest = indexedDB.open('keys', 1);
  openRequest.onupgradeneeded = () => openRequest.result.createObjectStore('keys');
  const database = await promisify(openRequest);
  const keys = (mode: IDBTransactionMode) => database.transaction('keys', mode).objectStore('keys');
  const readKey = () => promisify<CryptoKey | undefined>(keys('readonly').get('storage'));

  const storedKey = await readKey();
  if (storedKey) return storedKey;
  const newKey = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Fails if another tab stored its key first; that key is then used.
  await promisify(keys('readwrite').add(newKey, 'storage')).catch(() => {});
  return (await readKey()) ?? newKey;
}

let keyPromise: Promise<CryptoKey> | undefined;
function storageKey(): Promise<CryptoKey> {
  keyPromise ??= loadKey().catch((error) => {
    keyPromise = undefined;
    throw error;
  });
  return keyPromise;
}

export const canSeal = (): boolean =>
  typeof crypto.subtle !== 'undefined' && typeof indexedDB !== 'undefined';

export async function seal(text: string): Promise<string> {
  const iv = crypto.getRandomValues(new Uint8Array(IV_LENGTH));
  const plain = new TextEncoder().encode(text);
  const body = await crypto.subtle.encrypt({ name: 'AES-GCM', iv }, await storageKey(), plain);
  const sealed = new Uint8Array(IV_LENGTH + body.byteLength);
  sealed.set(iv);
  sealed.set(new Uint8Array(body), IV_LENGTH);
  return toBase64(sealed);
}

export async function unseal(text: string): Promise<string> {
  const sealed = fromBase64(text);
  const plain = await crypto.subtle.decrypt(
    { name: 'AES-GCM', iv: sealed.subarray(0, IV_LENGTH) },
    await storageKey(),
    sealed.subarray(IV_LENGTH),
  );
  return new TextDecoder().decode(plain);
}
