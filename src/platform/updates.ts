import { showAlert } from './alert';
import { type OfferedUpdate, updateSource } from './updateSource';

export type SyncStatus =
  | 'CHECKING_FOR_UPDATE'
  | 'AWAITING_USER_ACTION'
  | 'DOWNLOADING_PACKAGE'
  | 'INSTALLING_UPDATE'
  | 'UPDATE_INSTALLED'
  | 'UP_TO_DATE'
  | 'UPDATE_IGNORED'
  | 'UNKNOWN_ERROR';

export interface SyncOptions {
  updateDialog: { title: string; mandatoryUpdateMessage: string };
}

let isWaiting = false;

function askUser({ isMandatory }: OfferedUpdate, { updateDialog }: SyncOptions): Promise<boolean> {
  const { title, mandatoryUpdateMessage } = updateDialog;
  return new Promise((resolve) => {
    const install = () => resolve(true);
    if (isMandatory) {
      showAlert(title, mandatoryUpdateMessage, [{ text: 'Continue', onPress: install }]);
      return;
    }
    showAlert(title, 'An update is available. Would you like to install it?', [
      { text: 'Ignore', style: 'cancel', onPress: () => resolve(false) },
      { text: 'Install', onPress: install },
    ]);
  });
}

/**
 * Fetches newer script code when there is some and the user agrees. It runs from the next start on.
 * Never rejects: the last status tells how it ended.
 */
export async function sync(
  options: SyncOptions,
  onStatus: (status: SyncStatus) => void,
  onProgress: (progress: { receivedBytes: number; totalBytes: number }) => void,
): Promise<SyncStatus> {
  const end = (status: SyncStatus) => {
    onStatus(status);
    return status;
  };
  try {
    onStatus('CHECKING_FOR_UPDATE');
    const offered = await updateSource.check();
    if (!offered) return end('UP_TO_DATE');
    onStatus('AWAITING_USER_ACTION');
    if (!(await askUser(offered, options))) return end('UPDATE_IGNORED');
    onStatus('DOWNLOADING_PACKAGE');
    await updateSource.download((part) => onProgress({ receivedBytes: part, totalBytes: 1 }));
    onStatus('INSTALLING_UPDATE');
    isWaiting = true;
    return end('UPDATE_INSTALLED');
  } catch {
    return end('UNKNOWN_ERROR');
  }
}

/** Nothing while the code that came with the app runs. */
export const runningUpdate = updateSource.running;

/** Only when an installed update waits for it. */
export async function restartApp(): Promise<void> {
  if (isWaiting) await updateSource.restart();
}
