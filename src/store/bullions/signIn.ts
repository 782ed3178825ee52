import { BullionsService } from '@/api/BullionsService';
import { watchSignOut } from '@/http/signOutWatch';
import { showToast } from '@/platform/toast';
import { setIsLoggingIn, setLoginError, setLoginSuccess } from './bullions';
import type { Operation } from './operation';

/** Signs the user in at the partner with a token by which the main API vouches for them. */
async function signIn() {
  const { data: voucher } = await BullionsService.getJwtToken();
  const jwt = voucher.data?.jwt;
  if (!jwt) {
    throw new Error(String(voucher.message || 'Something went wrong, unable to get JWT token'));
  }
  const { data: answer } = await BullionsService.login({ jwt });
  const { access_token, refresh_token = '', expires_in } = answer.data ?? {};
  if (!access_token) throw new Error(answer.message);
  return { ssoToken: access_token, refreshToken: refresh_token, expiresIn: expires_in };
}

export const loginViaSso = (): Operation => async (dispatch, getState) => {
  const userId = () => getState().session.session?.userId;
  const user = userId();
  const wasReset = watchSignOut();
  const isStillHere = () => !wasReset() && userId() === user;

  dispatch(setIsLoggingIn(true));
  try {
    const tokens = await signIn();
    if (isStillHere()) dispatch(setLoginSuccess(tokens));
  } catch (error) {
    const reason =
      (error as Error).message || 'Something went wrong, unable to authenticate user to Bullion';
    showToast('error', reason);
    if (isStillHere()) dispatch(setLoginError(reason));
  }
  if (!wasReset()) dispatch(setIsLoggingIn(false));
};
