import { fromBase64, toBase64 } from '@/utils/base64';

const IV_LENGTH = 12;

function answerOf<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

/** The key can be used but not read, not even by this page. */
async function loadKey(): Promise<CryptoKey> {
  const opening = indexedDB.open('keys', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore('keys');
  const database = await answerOf(opening);
  const keys = (mode: IDBTransactionMode) => database.transaction('keys', mode).objectStore('keys');
  const readKey = () => answerOf<CryptoKey | undefined>(keys('readonly').get('storage'));

  const kept = await readKey();
  if (kept) return kept;
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, [
    'encrypt',
    'decrypt',
  ]);
  // Fails when another tab was first: then that tab's key holds.
  await answerOf(keys('readwrite').add(made, 'storage')).catch(() => {});
  return (await readKey()) ?? made;
}

let loading: Promise<CryptoKey> | undefined;
function storageKey(): Promise<CryptoKey> {
  loading ??= loadKey().catch((error) => {
    loading = undefined;
    throw error;
  });
  return loading;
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
