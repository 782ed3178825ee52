import { failureText } from '@/http/HttpError';
import type { Session } from '@/http/session';
import { showAlert } from '@/platform/alert';
import { LoginService } from '@/services/session/LoginService';
import { refusalOf } from '../login/otpResponses';

const UNABLE_TO_SWITCH = 'Something went wrong, unable to switch the user';

/** Adds the user's profile to the session after OTP verification. Shows an alert on failure. */
export async function switchUser(session: Session): Promise<Session | undefined> {
  try {
    // No session is stored yet; the server identifies the user by cookie.
    const { data } = await LoginService.getUserEmail({ switchUser: true });
    const { success, ...user } = data;
    if (success) return { ...session, ...user };
    showAlert('', refusalOf(data) ?? UNABLE_TO_SWITCH);
  } catch (error) {
    showAlert('', failureText(error, UNABLE_TO_SWITCH));
  }
  return undefined;
}
