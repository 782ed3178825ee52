import { randomUUID } from 'node:crypto';
import { deleteCookie, getCookie, setCookie } from 'hono/cookie';
import { fail, readBody } from './http';
import { type Person, userFields } from './people';
import { createRouter, type SandboxContext } from './router';
import type { Sandbox, SignIn } from './state';

/** The one-time code that the sandbox accepts for everybody. */
export const ONE_TIME_CODE = '1234';

const COOKIE = 'session';
const EXPIRED = 'Your session has expired. Please sign in again.';

/** Gives the token of a new sign-in. The cookie alone tells who it is, too. */
function signIn(context: SandboxContext, person: Person): string {
  const token = `${person.userId}.${randomUUID()}`;
  context.get('sandbox').signIns.set(token, { person });
  // The app has to be able to clear it from its page.
  setCookie(context, COOKIE, token, { path: '/', sameSite: 'Lax', httpOnly: false });
  return token;
}

/** Signs a person in, and answers what every sign-in answers. */
export const signedIn = (context: SandboxContext, person: Person, more = {}) =>
  context.json({ success: true, token: signIn(context, person), ...userFields(person), ...more });

async function sentToken(context: SandboxContext): Promise<string | undefined> {
  const { req } = context;
  const inQuery = req.query('token');
  if (inQuery || !req.header('content-type')?.includes('json')) return inQuery;
  return (await readBody<{ token: string }>(context)).token;
}

function signInOf({ signIns, people }: Sandbox, token: string): SignIn | undefined {
  const known = signIns.get(token);
  if (known) return known;
  // From before a restart: the people that every sandbox starts with stay signed in.
  const person = people.find(({ userId }) => token.startsWith(`${userId}.`));
  if (!person) return undefined;
  const revived: SignIn = { person };
  signIns.set(token, revived);
  return revived;
}

async function currentSignIn(context: SandboxContext): Promise<SignIn | undefined> {
  const token = (await sentToken(context)) || getCookie(context, COOKIE);
  return token ? signInOf(context.get('sandbox'), token) : undefined;
}

/** Who asks, by the token in the query or the body, else by the cookie. Nobody gets an answer 401. */
export async function currentUser(context: SandboxContext): Promise<Person> {
  const found = await currentSignIn(context);
  if (found && found.ended === undefined) return found.person;
  return fail(401, found?.ended ?? EXPIRED);
}

/** The main API lets no request pass whose token it doesn't accept, whatever it asks for. */
export const staleTokens = createRouter().use(async (context, next) => {
  if (await sentToken(context)) await currentUser(context);
  await next();
});

export async function signOut(context: SandboxContext): Promise<void> {
  const found = await currentSignIn(context);
  if (found) found.ended = EXPIRED;
  deleteCookie(context, COOKIE, { path: '/' });
}

/** Ends every sign-in of the sandbox; the next request of each is refused with this message. */
export function expireSignIns({ signIns }: Sandbox, message = EXPIRED): void {
  for (const each of signIns.values()) each.ended = message;
}
