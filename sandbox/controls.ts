import type { Habit } from './habits';
import { readBody } from './http';
import { createRouter } from './router';
import { expireSignIns, respondSignedIn } from './signIn';
import type { Fault } from './state';

const FAILED = { success: false, message: 'Something went wrong. Please try again later.' };

type FaultRequest = Partial<
  Pick<Fault, 'path' | 'times' | 'delay'> & { status: number; body: unknown }
>;

/**
 * Control endpoints for developers and tests. Bodies are JSON.
 *
 * POST /sandbox/sign-in {phone}
 *   Signs a user in without an OTP. Returns the usual sign-in response and sets its cookie.
 *
 * POST /sandbox/expire {message?}
 *   Ends every session. The main API then responds 401 with this message, which may be empty.
 *
 * POST /sandbox/next {path, times?, delay?, status?, body?}
 *   Injects a fault into the next response (or the next `times`) whose URL contains `path`:
 *     {path: "auth/logout", delay: 3000}                        slow response
 *     {path: "auth/logout", status: 500}                        server error
 *     {path: "auth/logout", body: "<h1>Bad gateway</h1>"}       not JSON: a string is sent as is
 *     {path: "auth/logout", body: {success: false}}             custom JSON body
 *
 * POST /sandbox/habits {habits}
 *   From now on, the hosts answer as real ones may: {habits: ["none is 404", "oldest first"]}. See `habits.ts`.
 *
 * Each value of the `x-sandbox` header selects an isolated sandbox with its own users, sessions,
 * orders and faults.
 */
export const controls = createRouter()
  .post('/sign-in', async (context) => {
    const { phone } = await context.req.json<{ phone?: string }>();
    const { people } = context.get('sandbox');
    const person = phone ? people.find((candidate) => candidate.phone.endsWith(phone)) : undefined;
    if (!person) return context.json({ success: false, message: `Nobody has ${phone}` }, 404);
    return respondSignedIn(context, person);
  })
  .post('/expire', async (context) => {
    const body = await readBody<{ message: string }>(context);
    expireSignIns(context.get('sandbox'), body.message);
    return context.json({ success: true });
  })
  .post('/next', async (context) => {
    const { path, times = 1, delay = 0, status, body } = await context.req.json<FaultRequest>();
    if (!path) return context.json({ success: false, message: 'path is missing' }, 400);
    const hasOverride = status !== undefined || body !== undefined;
    const override = hasOverride ? { status: status ?? 200, body: body ?? FAILED } : undefined;
    context.get('sandbox').faults.push({ path, times, delay, response: override });
    return context.json({ success: true });
  })
  .post('/habits', async (context) => {
    const { habits = [] } = await readBody<{ habits: Habit[] }>(context);
    context.get('sandbox').habits = habits;
    return context.json({ success: true });
  });
