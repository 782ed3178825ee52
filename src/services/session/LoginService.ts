import { authRequests } from '@/api/authRequests';
import { showAlert } from '@/platform/alert';
import { platformName } from '@/platform/platformName';
import { clearSession } from '@/store/session';
import { store } from '@/store/store';
import { logError } from '@/utils/logError';
import { wipeDevice } from './endSession';

/** Sign-up, sign-in and sign-out. */
export const LoginService = {
  ...authRequests,

  /** Signs the user out locally and from third-party SDKs. Callers follow up with `endSession`. */
  async logout(): Promise<boolean> {
    const { email, token } = store.getState().session.session ?? {};
    try {
      await wipeDevice();
      // Not awaited: the user is signed out whatever the server responds.
      authRequests
        .sendLogout({ email, token, source: 'iosApp', Platform: platformName })
        .catch(() => {});
      store.dispatch(clearSession());
      return true;
    } catch (error) {
      logError('Logout (Error):', error);
      showAlert('', 'Unable to logout. Please try again later.');
      return false;
    }
  },
};
