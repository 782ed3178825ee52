import type { UnknownAction } from '@reduxjs/toolkit';
import { connectBullionCustomer } from '@/http/bullionClient';
import type { RootState } from '../rootReducer';
import { dropToken } from './bullions';

interface Store {
  getState(): RootState;
  dispatch(action: UnknownAction): unknown;
}

/** Lets the partner's client send who the user is, and drop a token that no longer holds. */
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
