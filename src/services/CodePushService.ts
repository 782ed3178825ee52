import { showAlert } from '@/platform/alert';
import { restartApp, runningUpdate, type SyncStatus, sync } from '@/platform/updates';
import {
  type CodePushSyncStatus,
  setCodePushProgress,
  setCodePushSyncStatus,
} from '@/store/codePush';
import { store } from '@/store/store';

const KEPT: readonly string[] = [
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

function noteStatus(status: SyncStatus): void {
  if (KEPT.includes(status)) store.dispatch(setCodePushSyncStatus(status as CodePushSyncStatus));
  if (status !== 'UPDATE_INSTALLED') return;
  showAlert(
    'Update is ready to be installed!',
    'You will need to restart your app to apply these updates',
    [{ text: 'Restart App', onPress: () => void restartApp() }],
  );
}

async function updateApp(): Promise<void> {
  const end = await sync({ updateDialog: DIALOG }, noteStatus, ({ receivedBytes, totalBytes }) => {
    store.dispatch(setCodePushProgress(((receivedBytes / totalBytes) * 100).toFixed(2)));
  });
  // After a broken download the banner would go on counting for ever.
  if (!KEPT.includes(end)) store.dispatch(setCodePushProgress('0.00'));
}

async function greetNewUpdate(): Promise<void> {
  const update = await runningUpdate();
  if (!update?.isFirstRun) return;
  const { appVersion = '', label = '' } = update;
  showAlert('App updated successfully', `Version ${appVersion} (${label})`);
}

/** Newer script code, fetched over the air once at each start. */
export const CodePushService = {
  init(): void {
    void updateApp();
    greetNewUpdate().catch(() => {});
  },
};
