import { respond } from '../http';
import { createRouter } from '../router';
import { currentUser } from '../signIn';

/** How many people had signed up before those of the sandbox. */
const BEFORE = 41_800;

/** Everybody joins the waitlist by signing up. */
export const waitlist = createRouter()
  .post('/waitlist/getRank', async (context) => {
    const person = await currentUser(context);
    return respond(context, { rank: BEFORE + context.get('sandbox').people.indexOf(person) + 1 });
  })
  .post('/waitlist/enqueue', async (context) => {
    await currentUser(context);
    return respond(context);
  })
  // What the vendor of the KYC checks needs to start.
  .get('/hyperverge/getToken', async (context) => {
    const { userId } = await currentUser(context);
    return respond(context, { accessToken: `sandbox-${userId}` });
  })
  .get('/hyperverge/initialData', async (context) => {
    const { name, email } = await currentUser(context);
    return respond(context, { name, email });
  });
