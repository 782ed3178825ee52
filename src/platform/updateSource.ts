import { nativeApplicationVersion } from 'expo-application';
import * as SecureStore from 'expo-secure-store';
import * as Updates from 'expo-updates';

export interface OfferedUpdate {
  isMandatory: boolean;
}

interface RunningUpdate {
  isFirstRun: boolean;
  appVersion?: string;
  label?: string;
}

/** The source of over-the-air updates. */
export interface UpdateSource {
  check(): Promise<OfferedUpdate | undefined>;
  /** Reports progress from 0 to 1. */
  download(onProgress: (fraction: number) => void): Promise<void>;
  running(): Promise<RunningUpdate | undefined>;
  restart(): Promise<void>;
}

/** Stored in SecureStore, because every sign-out clears the app's storage. */
const LAST_RUN_KEY = 'last-run-update';

export const updateSource: UpdateSource = {
  async check() {
    const { isAvailable, isRollBackToEmbedded, manifest } = await Updates.checkForUpdateAsync();
    // A rollback is reported as "not available", yet it has to be fetched like any other update.
    if (!isAvailable && !isRollBackToEmbedded) return undefined;
    const extra = manifest && 'extra' in manifest ? manifest.extra?.expoClient?.extra : undefined;
    return { isMandatory: extra?.isMandatoryUpdate === true };
  },
  async download(onProgress) {
    const subscription = Updates.addUpdatesStateChangeListener(({ context }) =>
      onProgress(context.downloadProgress),
    );
    const result = await Updates.fetchUpdateAsync().finally(() => subscription.remove());
    // Both native modules resolve, not reject, when they have fetched nothing.
    if (!result.isNew && !result.isRollBackToEmbedded) throw new Error('No update was downloaded.');
    onProgress(1);
  },
  async running() {
    const { updateId, isEmbeddedLaunch } = Updates;
    if (!updateId || isEmbeddedLaunch) return undefined;
    const isFirstRun = (await SecureStore.getItemAsync(LAST_RUN_KEY)) !== updateId;
    if (isFirstRun) await SecureStore.setItemAsync(LAST_RUN_KEY, updateId);
    return {
      isFirstRun,
      appVersion: nativeApplicationVersion ?? undefined,
      label: updateId.slice(0, 8),
    };
  },
  restart: () => Updates.reloadAsync(),
};
