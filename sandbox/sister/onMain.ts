import { addressesOf } from '../addresses';
import { refuse, respond } from '../http';
import { createRouter } from '../router';
import { currentUser } from '../signIn';
import { givePass } from './passes';
import { startVisit } from './visits';

/** Single sign-on from the app to the sister platform and to our own web app. */
export const sisterJump = createRouter()
  .get('/users/jump', async (context) => {
    const person = await currentUser(context);
    if (context.req.query('partner') !== 'kivoeasy') {
      return refuse(context, 'We do not work with this partner.');
    }
    const path = `auth/partner/verify?code=${givePass(context, person)}`;
    return respond(context, { url: addressesOf(context).host('kivo', path) });
  })
  .get('/auth/launch', async (context) => {
    const person = await currentUser(context);
    const target = context.req.query('redir') ?? '';
    // Prevents an open redirect.
    if (!target.startsWith(addressesOf(context).web(''))) {
      return refuse(context, 'This page does not belong to Parvel Money.');
    }
    startVisit(context, person);
    return context.redirect(target);
  });
