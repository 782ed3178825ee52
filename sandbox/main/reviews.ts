import { isApproved } from '../kyc/record';
import type { Person } from '../people';
import { createRouter } from '../router';
import { currentUser } from '../signIn';
import { stateFor } from '../state';

const reviewOf = stateFor((_: Person) => ({ isGiven: false }));

/** Ratings of the app, for which everybody who has invested is asked once. */
export const reviews = createRouter()
  .get('/nps/npsDetails', async (context) => {
    const person = await currentUser(context);
    const showNps = isApproved(person) && !reviewOf(person).isGiven;
    return context.json({ success: true, data: { showNps } });
  })
  .get('/nps/questions', async (context) => {
    await currentUser(context);
    const question = 'How was buying unlisted shares with us?';
    return context.json({ success: true, data: [{ qId: 'unlisted-review', question }] });
  })
  .post('/nps/feedBack', async (context) => {
    // Nobody is signed in where all components are shown.
    const person = await currentUser(context).catch(() => undefined);
    if (person) reviewOf(person).isGiven = true;
    return context.json({ success: true });
  });
