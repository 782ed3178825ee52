import type { Session } from '@/http/session';
import { showAlert } from '@/platform/alert';
import { LoginService } from '@/services/session/LoginService';

const UNABLE_TO_SWITCH = 'Something went wrong, unable to switch the user';

/** Completes the record of somebody whose code was right. The user is told when that fails. */
export async function switchUser(session: Session): Promise<Session | undefined> {
  try {
    // Nothing is stored yet: the server knows the user by its cookie.
    const { data } = await LoginService.getUserEmail({ switchUser: true });
    const { success, ...user } = data;
    if (success) return { ...session, ...user };
    showAlert('', String(data.message || data.error || UNABLE_TO_SWITCH));
  } catch {
    showAlert('', UNABLE_TO_SWITCH);
  }
  return undefined;
}
