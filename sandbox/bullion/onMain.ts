import { answer } from '../answers';
import { family } from '../family';
import { currentUser } from '../signIn';
import { newToken } from './requests';

/** How somebody signed in here gets into the bullion partner. */
export const bullionSignIn = family().get('/generateJwtForSso', async (context) =>
  answer(context, { jwt: newToken('jwt', await currentUser(context)) }),
);
