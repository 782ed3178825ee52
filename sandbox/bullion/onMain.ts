import { respond } from '../http';
import { createRouter } from '../router';
import { currentUser } from '../signIn';
import { newToken } from './tokens';

/** Issues the SSO token that signs a user in to the bullion partner. */
export const bullionSignIn = createRouter().get('/generateJwtForSso', async (context) =>
  respond(context, { jwt: newToken('jwt', await currentUser(context)) }),
);
