import { BullionsService } from '@/api/BullionsService';
import { oneAtATime } from '@/http/oneAtATime';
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

const attempts = oneAtATime<string | undefined>();

/** Simultaneous callers share one attempt. Resolves with the reason if it fails. */
const attemptSignIn = (): Operation<Promise<string | undefined>> => (dispatch, getState) =>
  attempts.run('signIn', async () => {
    const userId = () => getState().session.session?.userId;
    const initialUserId = userId();
    const hasSignedOut = watchSignOut();
    const isSameUser = () => !hasSignedOut() && userId() === initialUserId;

    let reason: string | undefined;
    dispatch(setIsLoggingIn(true));
    try {
      const tokens = await signIn();
      if (isSameUser()) dispatch(setLoginSuccess(tokens));
    } catch (error) {
      reason =
        (error as Error).message || 'Something went wrong, unable to authenticate user to Bullion';
      if (isSameUser()) dispatch(setLoginError(reason));
    }
    if (hasSignedOut()) return undefined;
    dispatch(setIsLoggingIn(false));
    return reason;
  });

/** For a page that needs the partner: its user is told why that isn't possible. */
export const loginViaSso = (): Operation => async (dispatch) => {
  const reason = await dispatch(attemptSignIn());
  if (reason) showToast('error', reason);
};

/** Signs in unless there is a token. Silent by default, for requests that the user doesn't know of. */
export const ensureSignedIn =
  (login: () => Operation<Promise<unknown>> = attemptSignIn): Operation =>
  async (dispatch, getState) => {
    const { session, bullions } = getState();
    if (session.session && !bullions.ssoToken) await dispatch(login());
  };
