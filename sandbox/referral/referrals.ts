/*
 * Assembles the general side of referrals into one router. The programme's routes come from
 * `programmeRoutes` with the general rules, and a few routes at older paths read the same kind of
 * data in other response shapes. The waitlist and badge routers are mounted beside them at the
 * root, so their paths must not collide.
 */
import { respond } from '../http';
import { isApproved } from '../kyc/record';
import { createRouter } from '../router';
import { currentUser } from '../signIn';
import { badges } from './badges';
import { GENERAL_RULES, programmeOf, rewardsOf } from './general';
import { programmeRoutes } from './routes';
import { waitlist } from './waitlist';

const programme = programmeRoutes('/ref', {
  ...GENERAL_RULES,
  wrapLink: (oneLink) => ({ bonds: { oneLink } }),
  // Checked before the code and the address, so a user without KYC gets this message whatever they
  // typed.
  refuseUser: (person) =>
    isApproved(person) ? undefined : 'Please complete your KYC before you invite friends.',
});

const legacyRoutes = createRouter()
  .get('/ref/getCode', async (context) =>
    respond(context, programmeOf(await currentUser(context)).code),
  )
  .get('/users/myReferrals', async (context) => {
    // Only the addresses go out; the sign-up and investment details stay on the server.
    const { friends } = programmeOf(await currentUser(context));
    return respond(context, { referrals: friends.map(({ email }) => ({ email })) });
  })
  // The banner links to the KYC, so it is hidden from approved users.
  .get('/ref/getBanners', async (context) =>
    respond(context, [{ show: !isApproved(await currentUser(context)) }]),
  )
  .get('/zefbonds/users/portfolio/rewards', async (context) =>
    respond(context, rewardsOf(await currentUser(context), context.get('sandbox').people)),
  );

/** The general referral programme, the waitlist and the milestones. */
export const referrals = createRouter()
  .route('/', programme)
  .route('/', legacyRoutes)
  .route('/', waitlist)
  .route('/', badges);
