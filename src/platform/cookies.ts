import { requireNativeModule } from 'expo';
import { Networking, Platform } from 'react-native';

declare module 'react-native' {
  /** Part of the package, but not of its types. */
  const Networking: { clearCookies(done: (wereThere: boolean) => void): void };
}

/** Our own module, in modules/web-view-cookies. */
interface WebViewCookies {
  clearAsync(): Promise<void>;
}

/** Those of requests and of web pages alike. Android has one store for both, iOS has two. */
export async function clearCookies(): Promise<void> {
  // The web views' store goes first: an open page copies its cookies to the requests' store.
  if (Platform.OS === 'ios')
    await requireNativeModule<WebViewCookies>('WebViewCookies').clearAsync();
  await new Promise((resolve) => Networking.clearCookies(resolve));
}
