import { type Session, storedSession } from '@/http/session';
import { endSession } from '@/services/session/endSession';
import { loadNotificationsFromStorage } from '@/store/pushNotifications';
import { clearSession, setSession } from '@/store/session';
import { store } from '@/store/store';
import { logError } from '@/utils/logError';

/** Leaves nothing of the last user for the next one. The navigator isn't mounted yet. */
async function discardSession(): Promise<void> {
  store.dispatch(clearSession());
  await endSession(() => {}).catch((error) => logError('Discarding the session (Error):', error));
}

/** Signs the user of the last run in again, and says whether there is one. */
export async function restoreSession(): Promise<boolean> {
  let session: Session | null;
  try {
    session = await storedSession();
  } catch {
    await discardSession(); // a record that is no JSON would keep every request from being sent
    return false;
  }
  if (!session?.token) {
    // The persisted sections can outlive the device's own record.
    if (store.getState().session.session) await discardSession();
    return false;
  }
  store.dispatch(setSession(session));
  void store.dispatch(loadNotificationsFromStorage());
  return true;
}
