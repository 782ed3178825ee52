import { refuse, respond } from '../http';
import { createRouter } from '../router';
import { currentUser } from '../signIn';
import { urlsOf } from '../urls';
import { issueSsoToken } from './ssoTokens';
import { startWebSession } from './webSession';

/** Single sign-on from the app to the sister platform and to our own web app. */
export const sisterJump = createRouter()
  .get('/users/jump', async (context) => {
    const person = await currentUser(context);
    if (context.req.query('partner') !== 'kivoeasy') {
      return refuse(context, 'We do not work with this partner.');
    }
    const path = `auth/partner/verify?code=${issueSsoToken(context, person)}`;
    return respond(context, { url: urlsOf(context).host('kivo', path) });
  })
  .get('/auth/launch', async (context) => {
    const person = await currentUser(context);
    const target = context.req.query('redir') ?? '';
    // Prevents an open redirect.
    if (!target.startsWith(urlsOf(context).web(''))) {
      return refuse(context, 'This page does not belong to Parvel Money.');
    }
    startWebSession(context, person);
    return context.redirect(target);
  });
