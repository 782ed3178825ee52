/*
 * Asks for confirmation and deletes the account, as two separate steps that the caller joins
 * through `onConfirm`. The server comes first, and local data is touched only after it has agreed.
 */
import { UserService } from '@/api/UserService';
import { requireSuccess } from '@/http/requireSuccess';
import { showAlert } from '@/platform/alert';
import { currentUserId, forgetEntries } from '@/services/journal/entries';
import { endSession } from '@/services/session/endSession';
import { clearSession } from '@/store/session';
import { store } from '@/store/store';
import { logError } from '@/utils/logError';

/** Deletes the account on the server, then signs the user out even if local clean-up fails. */
export async function deleteAccount(finish: () => Promise<void> = endSession): Promise<void> {
  await requireSuccess(UserService.deleteUser(), { fallback: 'Something went wrong' });
  // Needs the current user's id, so it runs before the session is cleared.
  await forgetEntries(currentUserId());
  store.dispatch(clearSession()); // also clears the push service's user
  // The account is already gone by now, so a failure here is only logged and the success message
  // still appears.
  await finish().catch((error) => logError('Account deletion (Error):', error));
  showAlert('Account deleted successfully!');
}

export const confirmDeletion = (onConfirm: () => void): void =>
  showAlert(
    'Confirm Account Deletion',
    'Are you sure you want to delete your Parvel Money account? \nOnce deleted can not be reversed!',
    [
      { text: 'Cancel', style: 'cancel' },
      { text: 'Delete Account', style: 'destructive', onPress: onConfirm },
    ],
    { cancelable: false },
  );
