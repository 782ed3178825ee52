import type { UnknownAction } from '@reduxjs/toolkit';
import { connectBullionCustomer } from '@/http/bullionClient';
import type { RootState } from '../rootReducer';
import { dropToken } from './bullions';

interface Store {
  getState(): RootState;
  dispatch(action: UnknownAction): unknown;
}

/** Gives the bullion client access to the user's tokens, and drops a token when it expires. */
export function connectBullionPartner({ getState, dispatch }: Store): void {
  connectBullionCustomer({
    read() {
      const { bullions, session } = getState();
      return {
        userId: session.session?.userId ?? '',
        accessToken: bullions.ssoToken,
        refreshToken: bullions.refreshToken,
      };
    },
    onExpired: (accessToken) => dispatch(dropToken(accessToken)),
  });
}
