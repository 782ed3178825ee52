import { showAlert } from '@/platform/alert';
import { isScreenCovered } from '@/platform/covers';
import { restartApp, runningUpdate, type SyncStatus, sync } from '@/platform/updates';
import {
  type CodePushSyncStatus,
  setCodePushProgress,
  setCodePushSyncStatus,
} from '@/store/codePush';
import { store } from '@/store/store';
import { NotificationManagerService } from './push/NotificationManagerService';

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

const IDLE_CHECK_MS = 1000;

/** On the home tab, or on the first page before a sign-in, a restart ends nothing. */
function isIdle(): boolean {
  const { screen, params } = NotificationManagerService.getCurrentScreen() ?? {};
  const isHome = screen === 'HomeScreen' && (params?.segment || 'home') === 'home';
  return (isHome || screen === 'LandingScreen') && !isScreenCovered();
}

/**
 * Its only button would end a signing page or a half-filled form. If the user never comes home, the
 * update applies at the next launch.
 */
async function askToRestart(): Promise<void> {
  while (!isIdle()) await new Promise((resolve) => setTimeout(resolve, IDLE_CHECK_MS));
  showAlert(
    'Update is ready to be installed!',
    'You will need to restart your app to apply these updates',
    [{ text: 'Restart App', onPress: () => void restartApp() }],
  );
}

function onSyncStatus(status: SyncStatus): void {
  if (STORED_STATUSES.includes(status))
    store.dispatch(setCodePushSyncStatus(status as CodePushSyncStatus));
  if (status === 'UPDATE_INSTALLED') void askToRestart();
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
