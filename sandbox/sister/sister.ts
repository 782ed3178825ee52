import { refuse, respond } from '../http';
import { createRouter } from '../router';
import { urlsOf } from '../urls';
import { type CheckoutReport, settle, sisterAccountOf } from './account';
import { issueSsoToken, redeemSsoToken, ssoTokenOwner } from './ssoTokens';
import { startWebSession } from './webSession';

const SIGNED_OUT = 'Please sign in to Kivo again.';

/** The sister platform's API, which identifies users by its own tokens. */
export const sisterPlatform = createRouter()
  .get('/auth/partner/verify', (context) => {
    const person = redeemSsoToken(context, context.req.query('code'));
    return person
      ? respond(context, { token: issueSsoToken(context, person) })
      : refuse(context, 'This link has been used already.');
  })
  .get('/auth/switchUser', (context) => {
    const person = ssoTokenOwner(context, context.req.query('token'));
    const target = context.req.query('redir') ?? '';
    if (!person) return refuse(context, SIGNED_OUT);
    if (!target.startsWith(urlsOf(context).host('kivo', 'web/'))) {
      return refuse(context, 'This page does not belong to Kivo.');
    }
    startWebSession(context, person);
    return context.redirect(target);
  })
  .post('/zefbonds/pg/callback/:product', async (context) => {
    const { token, ...report } = await context.req.json<CheckoutReport & { token?: string }>();
    const person = ssoTokenOwner(context, token);
    if (!person) return context.json({ success: false, message: SIGNED_OUT }, 401);
    const paymentStatus = settle(sisterAccountOf(person), context.req.param('product'), report);
    return paymentStatus
      ? respond(context, { paymentStatus })
      : refuse(context, 'There is no order to pay for.');
  });
