const CHUNK_SIZE = 0x8000; // stays below the engine's limit on call arguments

// Built into browsers since 2025, and about 50 times as fast.
type FastBytes = Uint8Array & { toBase64?(): string };

export function toBase64(bytes: FastBytes): string {
  if (bytes.toBase64) return bytes.toBase64();
  let binary = '';
  for (let start = 0; start < bytes.length; start += CHUNK_SIZE) {
    binary += String.fromCharCode(...bytes.subarray(start, start + CHUNK_SIZE));
  }
  return btoa(binary);
}

const FastUint8Array: typeof Uint8Array & { fromBase64?(text: string): Uint8Array<ArrayBuffer> } =
  Uint8Array;

export function fromBase64(text: string): Uint8Array<ArrayBuffer> {
  if (FastUint8Array.fromBase64) return FastUint8Array.fromBase64(text);
  const binary = atob(text);
  const bytes = new Uint8Array(binary.length);
  for (let index = 0; index < bytes.length; index++) bytes[index] = binary.charCodeAt(index);
  return bytes;
}
