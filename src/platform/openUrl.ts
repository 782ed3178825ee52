import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { isOwnPage } from './isOwnPage';
import { isWebUrl } from './views/webUrl';
import { whenInForeground } from './whenInForeground';

interface Target {
  url: string;
  /** The Android package of the payment app that the user has chosen on a web page. */
  paymentApp?: string | null;
  /** The web page for phones on which no app opens `url`. */
  fallback?: string;
}

/**
 * Web pages on Android link to other apps as `intent://pay?am=1#Intent;scheme=upi;package=com.pay;end`, which
 * React Native can't open. Nothing else of such a link is used: any page can write one.
 */
function readTarget(link: string): Target {
  const [, address, text] = /^intent:(.*)#Intent;(.*)$/i.exec(link) ?? [];
  const fields = new URLSearchParams(text?.replaceAll(';', '&'));
  const scheme = fields.get('scheme');
  if (!scheme) return { url: link };
  const fallback = fields.get('S.browser_fallback_url') ?? '';
  return {
    url: `${scheme}:${address}`,
    paymentApp: scheme === 'upi' ? fields.get('package') : undefined,
    fallback: isWebUrl(fallback) ? fallback : undefined,
  };
}

export async function canOpenUrl(link: string): Promise<boolean> {
  const { url, fallback } = readTarget(link);
  return fallback !== undefined || Linking.canOpenURL(url);
}

export async function openUrl(link: string): Promise<void> {
  const { url, paymentApp, fallback } = readTarget(link);
  await whenInForeground();
  if (Platform.OS === 'android') {
    if (isOwnPage(url)) return openInBrowser(url);
    if (paymentApp && (await openIn(paymentApp, url))) return;
  }
  try {
    await Linking.openURL(url);
  } catch (error) {
    if (!fallback) throw error;
    await openUrl(fallback);
  }
}

/**
 * React Native can't name the app that is to open a URL, and another payment app might. As with any app, the
 * payment has a task of its own, which stays when the user leaves it. Resolves to false if the app is missing.
 */
const openIn = (browserPackage: string, url: string): Promise<boolean> =>
  openBrowserAsync(url, { browserPackage, useProxyActivity: false, showInRecents: true }).then(
    () => true,
    () => false,
  );

/** Names a browser, or Android would return a link to our own websites to this app. */
async function openInBrowser(url: string): Promise<void> {
  const { preferredBrowserPackage, browserPackages } = await getCustomTabsSupportingBrowsersAsync();
  const browserPackage = preferredBrowserPackage ?? browserPackages[0];
  if (!browserPackage) throw new Error('No browser is installed.');
  await openBrowserAsync(url, { browserPackage });
}

/** Opens the app's page in the system settings. */
export const openSystemSettings = (): Promise<void> => Linking.openSettings();

/** The link that launched the app. */
export const getInitialUrl = async (): Promise<string | null> => Linking.getInitialURL();

/** Reports the links that open the app while it is running. */
export function onIncomingLink(listener: (link: string) => void): void {
  Linking.addEventListener('url', ({ url }) => listener(url));
}
