/** A build that names no API of its own talks to the local sandbox server. */
export const isSandbox = !process.env.EXPO_PUBLIC_API_ENDPOINT;

export const SANDBOX_ORIGIN =
  process.env.EXPO_PUBLIC_SANDBOX_ORIGIN || globalThis.location?.origin || 'http://localhost:8080';

/** A value of the build, where an empty one counts as missing; only sandbox builds fall back to the second. */
export function setting(given: string | undefined, inSandbox = ''): string {
  return given || (isSandbox ? inSandbox : '');
}

/** An address of the build; sandbox builds find it on the sandbox server under the given path. */
export function address(given: string | undefined, pathInSandbox: string): string {
  return setting(given, `${SANDBOX_ORIGIN}/${pathInSandbox}`);
}

export function list(given: string): string[] {
  return given
    .split(',')
    .map((entry) => entry.trim())
    .filter(Boolean);
}
