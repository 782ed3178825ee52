import { applicationId, nativeApplicationVersion } from 'expo-application';
import { BackHandler } from 'react-native';
import { platformName } from './platformName';

export interface StoreVersion {
  /** The store holds a newer version than the one that runs. */
  isNeeded: boolean;
  /** Where the store offers the app. */
  storeUrl: string;
}

interface StoreEntry {
  version: string;
  storeUrl: string;
}

async function readAppStore(): Promise<StoreEntry> {
  const answer = await fetch(
    `https://itunes.apple.com/lookup?country=in&bundleId=${applicationId}`,
  );
  const [entry] = (await answer.json()).results;
  return { version: entry.version, storeUrl: entry.trackViewUrl };
}

/** This store answers no such question, but its page names the version among its data. */
async function readPlayStore(): Promise<StoreEntry> {
  const storeUrl = `https://play.google.com/store/apps/details?id=${applicationId}`;
  const page = await (await fetch(storeUrl)).text();
  return { version: /\[\[\["(\d+(?:\.\d+)+)"\]\]/.exec(page)?.[1] ?? '0', storeUrl };
}

function isNewer(version: string, installed: string): boolean {
  const parts = installed.split('.').map(Number);
  const step = version
    .split('.')
    .map((part, index) => Number(part) - (parts[index] ?? 0))
    .find((difference) => difference !== 0);
  return step !== undefined && step > 0;
}

/** Fails without a network, and for an app that the store doesn't hold. */
export async function checkStoreVersion(): Promise<StoreVersion> {
  const { version, storeUrl } = await (platformName === 'ios' ? readAppStore() : readPlayStore());
  return { isNeeded: isNewer(version, nativeApplicationVersion ?? version), storeUrl };
}

/** Only Android lets an app close itself. */
export function closeApp(): void {
  if (platformName === 'android') BackHandler.exitApp();
}
