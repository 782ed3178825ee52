import { showAlert } from '@/platform/alert';
import { restartApp, runningUpdate, type SyncStatus, sync } from '@/platform/updates';
import {
  type CodePushSyncStatus,
  setCodePushProgress,
  setCodePushSyncStatus,
} from '@/store/codePush';
import { store } from '@/store/store';

const STORED_STATUSES: readonly string[] = [
  'CHECKING_FOR_UPDATE',
  'DOWNLOADING_PACKAGE',
  'INSTALLING_UPDATE',
  'UP_TO_DATE',
  'UPDATE_INSTALLED',
] satisfies CodePushSyncStatus[];

const DIALOG = {
  title: 'App Update Available',
  mandatoryUpdateMessage:
    'An update is available that must be installed. We will notify you when the download is ready to be installed.',
};

function onSyncStatus(status: SyncStatus): void {
  if (STORED_STATUSES.includes(status))
    store.dispatch(setCodePushSyncStatus(status as CodePushSyncStatus));
  if (status !== 'UPDATE_INSTALLED') return;
  showAlert(
    'Update is ready to be installed!',
    'You will need to restart your app to apply these updates',
    [{ text: 'Restart App', onPress: () => void restartApp() }],
  );
}

async function updateApp(): Promise<void> {
  const finalStatus = await sync(
    { updateDialog: DIALOG },
    onSyncStatus,
    ({ receivedBytes, totalBytes }) => {
      store.dispatch(setCodePushProgress(((receivedBytes / totalBytes) * 100).toFixed(2)));
    },
  );
  // Otherwise the banner would show its progress forever after a failed download.
  if (!STORED_STATUSES.includes(finalStatus)) store.dispatch(setCodePushProgress('0.00'));
}

async function announceNewUpdate(): Promise<void> {
  const update = await runningUpdate();
  if (!update?.isFirstRun) return;
  const { appVersion = '', label = '' } = update;
  showAlert('App updated successfully', `Version ${appVersion} (${label})`);
}

/** Over-the-air updates, checked once per launch. */
export const CodePushService = {
  init(): void {
    void updateApp();
    announceNewUpdate().catch(() => {});
  },
};
