import { type Session, storedSession } from '@/http/session';
import { endSession } from '@/services/session/endSession';
import { loadNotificationsFromStorage } from '@/store/pushNotifications';
import { clearSession, setSession } from '@/store/session';
import { store } from '@/store/store';
import { logError } from '@/utils/logError';

/** Clears the previous user's data. Skips navigation: the navigator isn't mounted yet. */
async function discardSession(): Promise<void> {
  store.dispatch(clearSession());
  await endSession(() => {}).catch((error) => logError('Discarding the session (Error):', error));
}

/** Restores the stored session. Returns whether a user is signed in. */
export async function restoreSession(): Promise<boolean> {
  let session: Session | null;
  try {
    session = await storedSession();
  } catch {
    await discardSession(); // a corrupt record would make every request fail
    return false;
  }
  if (!session?.token) {
    // The persisted session slice can outlive the session record in storage.
    if (store.getState().session.session) await discardSession();
    return false;
  }
  store.dispatch(setSession(session));
  void store.dispatch(loadNotificationsFromStorage());
  return true;
}
