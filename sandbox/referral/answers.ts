/*
 * Builds the endpoints that the referral programmes share, under the path that is passed in. What
 * differs between programmes comes from the rules. Each handler finds the signed-in user first and
 * then that user's programme; `/tag` also invites a friend, provided that no check objects.
 */
import { type Addresses, addressesOf } from '../addresses';
import { refuse, respond } from '../http';
import type { Person } from '../people';
import { createRouter } from '../router';
import { currentUser } from '../signIn';
import { activitiesOf, type Benefit, invite, type Programme, refusalOf } from './programme';

interface Rules {
  /**
   * Must return the same object for a person each time: `/tag` discards the result of `invite`, so
   * an invitation lasts only in that object.
   */
  programmeOf(person: Person): Programme;
  benefit: Benefit;
  /** What the app gets around the user's personal link. */
  wrapLink(oneLink: string): object;
  /** Why somebody may not take part; undefined when they may. */
  refuseUser?(person: Person): string | undefined;
}

export const inviteLink = ({ web }: Addresses, code: string) => web(`invite/${code}`);

/** What both referral programmes answer, each below a path of its own. */
export function programmeAnswers(
  path: string,
  { programmeOf, benefit, wrapLink, refuseUser }: Rules,
) {
  return createRouter()
    .basePath(path)
    .get('/myReferrals', async (context) => {
      const { code, friends } = programmeOf(await currentUser(context));
      // Only the e-mail addresses are sent, not what else is known of a friend.
      return respond(context, { code, referral: friends.map(({ email }) => ({ email })) });
    })
    .get('/getOneLink', async (context) => {
      const { code } = programmeOf(await currentUser(context));
      return respond(context, wrapLink(inviteLink(addressesOf(context), code)));
    })
    .get('/activity', async (context) => {
      const programme = programmeOf(await currentUser(context));
      const { people } = context.get('sandbox');
      return respond(context, activitiesOf(programme, benefit, people));
    })
    .post('/tag', async (context) => {
      const user = await currentUser(context);
      const sent = await context.req.json<{ refCode?: string; referral?: string }>();
      const { people } = context.get('sandbox');
      // The programme's own objection comes first. `??` moves on to the general check only for
      // undefined or null, so `refuseUser` must not return an empty string: it would skip that
      // check and count as consent.
      const refusal = refuseUser?.(user) ?? refusalOf(programmeOf(user), sent, { user, people });
      if (refusal) return refuse(context, refusal);
      invite(programmeOf(user), String(sent.referral));
      return respond(context);
    });
}
