import { readBody } from './http';
import { createRouter } from './router';
import { expireSignIns, signedIn } from './signIn';
import type { Fault } from './state';

const FAILED = { success: false, message: 'Something went wrong. Please try again later.' };

type NextAnswer = Partial<
  Pick<Fault, 'path' | 'times' | 'delay'> & { status: number; body: unknown }
>;

/**
 * How a person or a test steers the sandbox. Bodies are JSON.
 *
 * POST /sandbox/sign-in {phone}
 *   Signs somebody in without a one-time code. Answers what a sign-in answers, and sets its cookie.
 *
 * POST /sandbox/expire {message?}
 *   Ends every sign-in. The main API then answers 401 with this message, which may be empty.
 *
 * POST /sandbox/next {path, times?, delay?, status?, body?}
 *   Spoils the next answer, or the next `times`, to requests whose address contains `path`:
 *     {path: "auth/logout", delay: 3000}                        late
 *     {path: "auth/logout", status: 500}                        failed
 *     {path: "auth/logout", body: "<h1>Bad gateway</h1>"}       no JSON: a text is sent as it is
 *     {path: "auth/logout", body: {success: false}}             anything else
 *
 * Requests with a header `x-sandbox` get a sandbox of their own, one for each value: people,
 * sign-ins, orders and spoilt answers in it are seen by nobody else.
 */
export const controls = createRouter()
  .post('/sign-in', async (context) => {
    const { phone } = await context.req.json<{ phone?: string }>();
    const { people } = context.get('sandbox');
    const person = phone ? people.find((each) => each.phone.endsWith(phone)) : undefined;
    if (!person) return context.json({ success: false, message: `Nobody has ${phone}` }, 404);
    return signedIn(context, person);
  })
  .post('/expire', async (context) => {
    const body = await readBody<{ message: string }>(context);
    expireSignIns(context.get('sandbox'), body.message);
    return context.json({ success: true });
  })
  .post('/next', async (context) => {
    const { path, times = 1, delay = 0, status, body } = await context.req.json<NextAnswer>();
    if (!path) return context.json({ success: false, message: 'path is missing' }, 400);
    const spoilt = status !== undefined || body !== undefined;
    const answer = spoilt ? { status: status ?? 200, body: body ?? FAILED } : undefined;
    context.get('sandbox').faults.push({ path, times, delay, answer });
    return context.json({ success: true });
  });
