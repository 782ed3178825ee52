/*
 * Builds the HTTP routes of a referral programme from its rules, so that programmes differ only in
 * the options they pass. Each handler finds the signed-in user, looks up their programme and
 * leaves the calculation to `programme.ts`. Only `/tag` changes anything: it adds a friend to the
 * list that the other routes read.
 */
import { refuse, respond } from '../http';
import type { Person } from '../people';
import { createRouter } from '../router';
import { currentUser } from '../signIn';
import { type Urls, urlsOf } from '../urls';
import { activitiesOf, invite, type Rules, validateInvite } from './programme';

interface Options extends Rules {
  /** Wraps the user's invite link in the programme's response shape. */
  wrapLink(oneLink: string): object;
  /** Returns the refusal message if the user may not refer friends. */
  refuseUser?(person: Person): string | undefined;
}

export const inviteLink = ({ web }: Urls, code: string) => web(`invite/${code}`);

/** The routes shared by both referral programmes, mounted under `path`. */
export function programmeRoutes(path: string, { wrapLink, refuseUser, ...rules }: Options) {
  // `rules` still contains `programmeOf`, which `activitiesOf` needs as well.
  const { programmeOf } = rules;
  return createRouter()
    .basePath(path)
    .get('/myReferrals', async (context) => {
      const { code, friends } = programmeOf(await currentUser(context));
      return respond(context, { code, referral: friends.map(({ email }) => ({ email })) });
    })
    .get('/getOneLink', async (context) => {
      const { code } = programmeOf(await currentUser(context));
      return respond(context, wrapLink(inviteLink(urlsOf(context), code)));
    })
    .get('/activity', async (context) => {
      // Everyone in the sandbox is passed along, since a friend with an account here is judged by
      // their real orders.
      const { people } = context.get('sandbox');
      return respond(context, activitiesOf(await currentUser(context), rules, people));
    })
    .post('/tag', async (context) => {
      const user = await currentUser(context);
      const body = await context.req.json<{ refCode?: string; referral?: string }>();
      const { people } = context.get('sandbox');
      // `??` runs the address checks only if the user may refer at all.
      const refusal =
        refuseUser?.(user) ?? validateInvite(programmeOf(user), body, { user, people });
      if (refusal) return refuse(context, refusal);
      // `invite` checks nothing itself, so it must follow the validation. No `await` lies between
      // the two, so another request can't add the same friend in the meantime.
      invite(programmeOf(user), String(body.referral));
      return respond(context);
    });
}
