/** A build without an API endpoint uses the local sandbox server. */
export const isSandbox = !process.env.EXPO_PUBLIC_API_ENDPOINT;

export const SANDBOX_ORIGIN =
  process.env.EXPO_PUBLIC_SANDBOX_ORIGIN || globalThis.location?.origin || 'http://localhost:8080';

/** A build setting. If it is unset or empty, only sandbox builds fall back to the default. */
export function setting(value: string | undefined, sandboxDefault = ''): string {
  return value || (isSandbox ? sandboxDefault : '');
}

/** A URL setting. Sandbox builds default to this path on the sandbox server. */
export function urlSetting(value: string | undefined, sandboxPath: string): string {
  return setting(value, `${SANDBOX_ORIGIN}/${sandboxPath}`);
}

export function list(value: string): string[] {
  return value
    .split(',')
    .map((entry) => entry.trim())
    .filter(Boolean);
}
