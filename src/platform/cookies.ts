import { requireNativeModule } from 'expo';
import { Networking, Platform } from 'react-native';

declare module 'react-native' {
  /** Exported by the package, but missing from its types. */
  const Networking: { clearCookies(done: (hadCookies: boolean) => void): void };
}

/** Our own module, in modules/web-view-cookies. */
interface WebViewCookies {
  clearAsync(): Promise<void>;
}

/** Clears both request and web view cookies. Android has one store for both, iOS has two. */
export async function clearCookies(): Promise<void> {
  // Clear the web view store first: an open page copies its cookies to the request store.
  if (Platform.OS === 'ios')
    await requireNativeModule<WebViewCookies>('WebViewCookies').clearAsync();
  await new Promise((resolve) => Networking.clearCookies(resolve));
}
