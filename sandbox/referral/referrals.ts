import { answer } from '../answers';
import { family } from '../family';
import { isApproved } from '../kyc/record';
import { currentUser } from '../signIn';
import { programmeAnswers } from './answers';
import { badges } from './badges';
import { benefit, programmeOf, rewardsOf } from './general';
import { waitlist } from './waitlist';

const programme = programmeAnswers('/ref', {
  programmeOf,
  benefit,
  wrapLink: (oneLink) => ({ bonds: { oneLink } }),
  refuseUser: (person) =>
    isApproved(person) ? undefined : 'Please complete your KYC before you invite friends.',
});

const older = family()
  .get('/ref/getCode', async (context) =>
    answer(context, programmeOf(await currentUser(context)).code),
  )
  .get('/users/myReferrals', async (context) => {
    const { friends } = programmeOf(await currentUser(context));
    return answer(context, { referrals: friends.map(({ email }) => ({ email })) });
  })
  // It leads to the KYC, which only some still have to do.
  .get('/ref/getBanners', async (context) =>
    answer(context, [{ show: !isApproved(await currentUser(context)) }]),
  )
  .get('/zefbonds/users/portfolio/rewards', async (context) =>
    answer(context, rewardsOf(await currentUser(context))),
  );

/** The general referral programme, the waitlist and the milestones. */
export const referrals = family()
  .route('/', programme)
  .route('/', older)
  .route('/', waitlist)
  .route('/', badges);
