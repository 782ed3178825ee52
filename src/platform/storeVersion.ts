import { applicationId, nativeApplicationVersion } from 'expo-application';
import { BackHandler } from 'react-native';
import { platformName } from './platformName';

export interface StoreVersion {
  /** The store has a newer version than the installed one. */
  isNeeded: boolean;
  /** The app's store listing. */
  storeUrl: string;
}

interface StoreEntry {
  version: string;
  storeUrl: string;
}

async function readAppStore(): Promise<StoreEntry> {
  const response = await fetch(
    `https://itunes.apple.com/lookup?country=in&bundleId=${applicationId}`,
  );
  const [entry] = (await response.json()).results;
  return { version: entry.version, storeUrl: entry.trackViewUrl };
}

/** The Play Store has no lookup API, so the version is scraped from the listing page. */
async function readPlayStore(): Promise<StoreEntry> {
  const storeUrl = `https://play.google.com/store/apps/details?id=${applicationId}`;
  const page = await (await fetch(storeUrl)).text();
  return { version: /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(page)?.[1] ?? '0', storeUrl };
}

function isNewer(version: string, installed: string): boolean {
  const parts = installed.split('.').map(Number);
  const firstDifference = version
    .split('.')
    .map((part, index) => Number(part) - (parts[index] ?? 0))
    .find((difference) => difference !== 0);
  return firstDifference !== undefined && firstDifference > 0;
}

/** Rejects when offline, or when the app is not listed in the App Store. */
export async function checkStoreVersion(): Promise<StoreVersion> {
  const { version, storeUrl } = await (platformName === 'ios' ? readAppStore() : readPlayStore());
  return { isNeeded: isNewer(version, nativeApplicationVersion ?? version), storeUrl };
}

/** Only Android lets an app close itself. */
export function closeApp(): void {
  if (platformName === 'android') BackHandler.exitApp();
}
