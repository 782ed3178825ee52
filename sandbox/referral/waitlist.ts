import { respond } from '../http';
import { createRouter } from '../router';
import { currentUser } from '../signIn';

/** Sign-ups that rank ahead of the sandbox's users. */
const EARLIER_SIGN_UPS = 41_800;

/** Every user joins the waitlist on sign-up. */
export const waitlist = createRouter()
  .post('/waitlist/getRank', async (context) => {
    const person = await currentUser(context);
    return respond(context, {
      rank: EARLIER_SIGN_UPS + context.get('sandbox').people.indexOf(person) + 1,
    });
  })
  .post('/waitlist/enqueue', async (context) => {
    await currentUser(context);
    return respond(context);
  })
  // Start-up data for the KYC vendor's SDK.
  .get('/hyperverge/getToken', async (context) => {
    const { userId } = await currentUser(context);
    return respond(context, { accessToken: `sandbox-${userId}` });
  })
  .get('/hyperverge/initialData', async (context) => {
    const { name, email } = await currentUser(context);
    return respond(context, { name, email });
  });
