/*
 * Remembers for each person whether a rating was submitted, which stops the prompt. The answers
 * themselves are not kept. The submitting path differs from the survey's '/nps/feedback' only in
 * its capital B, so the spelling matters.
 */
import { isApproved } from '../kyc/record';
import type { Person } from '../people';
import { createRouter } from '../router';
import { currentUser } from '../signIn';
import { stateFor } from '../state';

const reviewOf = stateFor((_: Person) => ({ isSubmitted: false }));

/** App ratings. Every KYC-approved user is prompted once. */
export const reviews = createRouter()
  .get('/nps/npsDetails', async (context) => {
    const person = await currentUser(context);
    const showNps = isApproved(person) && !reviewOf(person).isSubmitted;
    return context.json({ success: true, data: { showNps } });
  })
  .get('/nps/questions', async (context) => {
    // The result is unused; the call makes the request fail without a session.
    await currentUser(context);
    const question = 'How was buying unlisted shares with us?';
    return context.json({ success: true, data: [{ qId: 'unlisted-review', question }] });
  })
  .post('/nps/feedBack', async (context) => {
    // The component showcase sends this without a session.
    const person = await currentUser(context).catch(() => undefined);
    if (person) reviewOf(person).isSubmitted = true;
    return context.json({ success: true });
  });
