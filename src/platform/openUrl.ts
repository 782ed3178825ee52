import { getCustomTabsSupportingBrowsersAsync, openBrowserAsync } from 'expo-web-browser';
import { Linking, Platform } from 'react-native';
import { OWN_HOSTS } from '@/settings/environments';
import { LINK_PREFIXES } from '@/settings/links';
import { isWebUrl, originOf } from './views/webUrl';

const OWN_ORIGINS = new Set([...OWN_HOSTS, ...LINK_PREFIXES].filter(isWebUrl).map(originOf));

/**
 * Web pages on Android link to other apps as `intent://pay?am=1#Intent;scheme=upi;end`, which React
 * Native can't open. Returns `upi://pay?am=1` for that, and any other URL as it is.
 */
const withoutIntent = (url: string): string =>
  url.replace(/^intent:(.*)#Intent;(?:.*;)?scheme=([^;]+);.*$/i, '$2:$1');

export const canOpenUrl = (url: string): Promise<boolean> => Linking.canOpenURL(withoutIntent(url));

export async function openUrl(url: string): Promise<void> {
  const target = withoutIntent(url);
  const isOwnPage = isWebUrl(target) && OWN_ORIGINS.has(originOf(target));
  if (Platform.OS === 'android' && isOwnPage) await openInBrowser(target);
  else await Linking.openURL(target);
}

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
