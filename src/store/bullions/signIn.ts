import { BullionsService } from '@/api/BullionsService';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { setIsLoggingIn, setLoginError, setLoginSuccess } from './bullions';
import type { Operation } from './operation';

/** Signs the user in at the partner with an SSO token from the main API. */
async function signIn() {
  const { data: ssoResponse } = await BullionsService.getJwtToken();
  const jwt = ssoResponse.data?.jwt;
  if (!jwt) {
    throw new Error(String(ssoResponse.message || 'Something went wrong, unable to get JWT token'));
  }
  const { data: loginResponse } = await BullionsService.login({ jwt });
  const { access_token, refresh_token = '', expires_in } = loginResponse.data ?? {};
  if (!access_token) throw new Error(loginResponse.message);
  return { ssoToken: access_token, refreshToken: refresh_token, expiresIn: expires_in };
}

let pending: { login: Promise<void>; hasSignedOut(): boolean } | undefined;

/** Signs in at the partner unless the user is signed in there. Simultaneous callers share one try. */
export const ensureSignedIn = (): Operation => async (dispatch, getState) => {
  const { session, bullions } = getState();
  if (!session.session || bullions.ssoToken) return;
  if (!pending || pending.hasSignedOut()) {
    const attempt = { login: dispatch(loginViaSso()), hasSignedOut: watchSignOut() };
    pending = attempt;
    void attempt.login.finally(() => {
      if (pending === attempt) pending = undefined;
    });
  }
  await pending.login;
};

export const loginViaSso = (): Operation => async (dispatch, getState) => {
  const userId = () => getState().session.session?.userId;
  const initialUserId = userId();
  const hasSignedOut = watchSignOut();
  const isSameUser = () => !hasSignedOut() && userId() === initialUserId;

  dispatch(setIsLoggingIn(true));
  try {
    const tokens = await signIn();
    if (isSameUser()) dispatch(setLoginSuccess(tokens));
  } catch (error) {
    const reason =
      (error as Error).message || 'Something went wrong, unable to authenticate user to Bullion';
    if (!hasSignedOut()) showToast('error', reason);
    if (isSameUser()) dispatch(setLoginError(reason));
  }
  if (!hasSignedOut()) dispatch(setIsLoggingIn(false));
};
