const CHUNK = 0x8000; // more arguments than this are too many for one call

// Browsers since 2025 have it built in, 50 times as fast.
type FastBytes = Uint8Array & { toBase64?(): string };

export function toBase64(bytes: FastBytes): string {
  if (bytes.toBase64) return bytes.toBase64();
  let binary = '';
  for (let start = 0; start < bytes.length; start += CHUNK) {
    binary += String.fromCharCode(...bytes.subarray(start, start + CHUNK));
  }
  return btoa(binary);
}
