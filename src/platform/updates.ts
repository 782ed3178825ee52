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

let isRestartPending = false;

function confirmUpdate(
  { isMandatory }: OfferedUpdate,
  { updateDialog }: SyncOptions,
): Promise<boolean> {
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
 * Downloads an over-the-air update if there is one and the user agrees. It applies at the next
 * launch. Never rejects: the last status is the result.
 */
export async function sync(
  options: SyncOptions,
  onStatus: (status: SyncStatus) => void,
  onProgress: (progress: { receivedBytes: number; totalBytes: number }) => void,
): Promise<SyncStatus> {
  const finish = (status: SyncStatus) => {
    onStatus(status);
    return status;
  };
  try {
    onStatus('CHECKING_FOR_UPDATE');
    const offered = await updateSource.check();
    if (!offered) return finish('UP_TO_DATE');
    onStatus('AWAITING_USER_ACTION');
    if (!(await confirmUpdate(offered, options))) return finish('UPDATE_IGNORED');
    onStatus('DOWNLOADING_PACKAGE');
    await updateSource.download((fraction) =>
      onProgress({ receivedBytes: fraction, totalBytes: 1 }),
    );
    onStatus('INSTALLING_UPDATE');
    isRestartPending = true;
    return finish('UPDATE_INSTALLED');
  } catch {
    return finish('UNKNOWN_ERROR');
  }
}

/** Resolves to undefined while the embedded bundle is running. */
export const runningUpdate = updateSource.running;

/** Restarts only if an installed update is pending. */
export async function restartApp(): Promise<void> {
  if (isRestartPending) await updateSource.restart();
}
