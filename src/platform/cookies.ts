import { Networking } from 'react-native';

declare module 'react-native' {
  /** Part of the package, but not of its types. */
  const Networking: { clearCookies(done: (wereThere: boolean) => void): void };
}

/** Those of requests and of web pages alike. */
export function clearCookies(): Promise<void> {
  return new Promise((resolve) => Networking.clearCookies(() => resolve()));
}
