import { connectBullionCustomer } from '@/http/bullionClient';
import type { RootState } from '../rootReducer';
import { dropToken } from './bullions';
import type { Operation } from './operation';
import { ensureSignedIn } from './signIn';

interface Store {
  getState(): RootState;
  dispatch(action: ReturnType<typeof dropToken>): unknown;
  dispatch(operation: Operation): Promise<void>;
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
    signIn: () => dispatch(ensureSignedIn()),
    onExpired: (accessToken) => dispatch(dropToken(accessToken)),
  });
}
