import { addDeviceControls, simulatedSetting } from './simulator/deviceControls';
import { recordEvent } from './simulator/sentEvents';
import { isWebUrl } from './views/webUrl';

/** Schemes that every browser passes to the operating system. */
const DEVICE_SCHEMES = ['mailto:', 'tel:', 'sms:'];

// A page can't detect installed apps, so they are simulated.
const installed = simulatedSetting<string[]>('apps', []);
addDeviceControls({
  installApp: (scheme: string) => installed.set([...installed.get(), `${scheme}:`]),
});

const schemeOf = (url: string) => /^[a-z][a-z\d+.-]*:/i.exec(url)?.[0].toLowerCase() ?? '';

export async function canOpenUrl(url: string): Promise<boolean> {
  return isWebUrl(url) || [...DEVICE_SCHEMES, ...installed.get()].includes(schemeOf(url));
}

/** Web URLs open in a new tab, so that they never replace the app. */
export async function openUrl(url: string): Promise<void> {
  if (!(await canOpenUrl(url))) throw new Error('No app opens this link.');
  recordEvent('Phone', 'open', { url });
  if (DEVICE_SCHEMES.includes(schemeOf(url))) location.assign(url);
  if (!isWebUrl(url)) return;
  const tab = window.open('', '_blank');
  if (!tab) throw new Error('The browser refused to open a new tab.');
  tab.opener = null;
  tab.location.replace(url);
}

export async function openSystemSettings(): Promise<void> {
  throw new Error('A browser has no settings page for the app.');
}

/** The page's own URL is not a deep link. */
export const getInitialUrl = async (): Promise<string | null> => null;

/** An open page receives no deep links. */
export function onIncomingLink(_listener: (link: string) => void): void {}
