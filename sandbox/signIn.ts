import { randomUUID } from 'node:crypto';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import { fail, readBody } from './http';
import { type Person, userFields } from './people';
import { createRouter, type SandboxContext } from './router';
import type { Sandbox, SignIn } from './state';

/** The OTP that the sandbox accepts for every user. */
export const ONE_TIME_CODE = '1234';

const COOKIE = 'session';
const EXPIRED = 'Your session has expired. Please sign in again.';

/** Starts a session and returns its token, which is also set as a cookie. */
function signIn(context: SandboxContext, person: Person): string {
  const token = `${person.userId}.${randomUUID()}`;
  context.get('sandbox').signIns.set(token, { person });
  // Not httpOnly: the app must be able to clear it from JavaScript.
  setCookie(context, COOKIE, token, { path: '/', sameSite: 'Lax', httpOnly: false });
  return token;
}

/** Signs a user in and sends the standard sign-in response. */
export const respondSignedIn = (context: SandboxContext, person: Person, extraFields = {}) =>
  context.json({
    success: true,
    token: signIn(context, person),
    ...userFields(person),
    ...extraFields,
  });

async function readToken(context: SandboxContext): Promise<string | undefined> {
  const { req } = context;
  const queryToken = req.query('token');
  if (queryToken || !req.header('content-type')?.includes('json')) return queryToken;
  return (await readBody<{ token: string }>(context)).token;
}

function signInOf({ signIns, people }: Sandbox, token: string): SignIn | undefined {
  const known = signIns.get(token);
  if (known) return known;
  // The token predates a server restart: seeded users stay signed in.
  const person = people.find(({ userId }) => token.startsWith(`${userId}.`));
  if (!person) return undefined;
  const restored: SignIn = { person };
  signIns.set(token, restored);
  return restored;
}

async function currentSignIn(context: SandboxContext): Promise<SignIn | undefined> {
  const token = (await readToken(context)) || getCookie(context, COOKIE);
  return token ? signInOf(context.get('sandbox'), token) : undefined;
}

/**
 * The signed-in user, from the token in the query or body, else the cookie. Aborts with 401 if
 * there is none.
 */
export async function currentUser(context: SandboxContext): Promise<Person> {
  const session = await currentSignIn(context);
  if (session && session.ended === undefined) return session.person;
  return fail(401, session?.ended ?? EXPIRED);
}

/** The main API rejects any request with an invalid token, whatever the route. */
export const rejectStaleTokens = createRouter().use(async (context, next) => {
  if (await readToken(context)) await currentUser(context);
  await next();
});

export async function signOut(context: SandboxContext): Promise<void> {
  const session = await currentSignIn(context);
  if (session) session.ended = EXPIRED;
  deleteCookie(context, COOKIE, { path: '/' });
}

/** Ends every session; later requests with those tokens get a 401 with this message. */
export function expireSignIns({ signIns }: Sandbox, message = EXPIRED): void {
  for (const session of signIns.values()) session.ended = message;
}
