import { addDeviceControls, simulatedSetting } from './simulator/deviceControls';
import { recordEvent } from './simulator/sentEvents';
import { isWebAddress } from './views/webAddress';

/** What every browser hands on to the device. */
const DEVICE_SCHEMES = ['mailto:', 'tel:', 'sms:'];

// A page can't find out which apps there are, so the stand-in phone is told.
const installed = simulatedSetting<string[]>('apps', []);
addDeviceControls({
  installApp: (scheme: string) => installed.set([...installed.get(), `${scheme}:`]),
});

const schemeOf = (url: string) => /^[a-z][a-z\d+.-]*:/i.exec(url)?.[0].toLowerCase() ?? '';

export async function canOpenUrl(url: string): Promise<boolean> {
  return isWebAddress(url) || [...DEVICE_SCHEMES, ...installed.get()].includes(schemeOf(url));
}

/** Never in the place of the app's own page. */
export async function openUrl(url: string): Promise<void> {
  if (!(await canOpenUrl(url))) throw new Error('No app opens this link.');
  recordEvent('Phone', 'open', { url });
  if (DEVICE_SCHEMES.includes(schemeOf(url))) location.assign(url);
  if (!isWebAddress(url)) return;
  const tab = window.open('', '_blank');
  if (!tab) throw new Error('The browser refused to open a new tab.');
  tab.opener = null;
  tab.location.replace(url);
}

export async function openSystemSettings(): Promise<void> {
  throw new Error('A browser has no settings page for the app.');
}

/** The page's own address is none. */
export const startLink = async (): Promise<string | null> => null;

/** No link reaches a page that is open already. */
export function onIncomingLink(_listener: (link: string) => void): void {}
