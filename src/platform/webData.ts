import { requireNativeModule } from 'expo';
import { Networking, Platform } from 'react-native';

declare module 'react-native' {
  /** Exported by the package, but missing from its types. */
  const Networking: { clearCookies(done: (hadCookies: boolean) => void): void };
}

/** Our own module, in modules/web-data. */
interface WebData {
  /** On iOS only, those of web views. */
  clearCookiesAsync(): Promise<void>;
  /** What web views have stored, with their cookies, and the responses that requests have cached. */
  clearAllAsync(): Promise<void>;
}

const nativeWebData = () => requireNativeModule<WebData>('WebData');

const clearRequestCookies = () => new Promise((resolve) => Networking.clearCookies(resolve));

/** Clears both request and web view cookies. Android has one store for both, iOS has two. */
export async function clearCookies(): Promise<void> {
  // Clear the web view store first: an open page copies its cookies to the request store.
  if (Platform.OS === 'ios') await nativeWebData().clearCookiesAsync();
  await clearRequestCookies();
}

/** Clears cookies, and whatever else web views and requests have left on the phone. */
export async function clearWebData(): Promise<void> {
  await nativeWebData().clearAllAsync();
  if (Platform.OS === 'ios') await clearRequestCookies();
}
