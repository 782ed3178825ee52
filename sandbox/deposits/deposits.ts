/*
 * Serves the deposit offers, the user's holdings, net worth and transactions, and the handover to
 * the deposit partner. Figures about the user's deposits are computed from the stored list on each
 * request. The handover takes two steps: registering returns a guest session and the user's
 * partner id, and that id must come back when the user's details are shared.
 */
import type { FdHolding, FdTransaction } from '@/api/FdService';
import { refuse, respond } from '../http';
import { createRouter, type SandboxContext } from '../router';
import { currentUser } from '../signIn';
import { type Urls, urlsOf } from '../urls';
import { type Deposit, isHeld, maturityOf, netWorthOf, statusOf } from './deposit';
import { shareDetails, startGuestSession } from './guests';
import { issuerOf } from './issuers';
import { depositOffers, logoOf } from './offers';
import { depositsOf } from './orders';
import { testimonials } from './testimonials';

/**
 * A product code without an issuer still gives a holding, only without name and logo.
 */
const holding = (deposit: Deposit, urls: Urls): FdHolding => {
  const issuer = issuerOf(deposit.product);
  return {
    displayName: issuer?.name,
    logoUrl: issuer && logoOf(issuer, urls),
    amount: deposit.amount,
    maturity: maturityOf(deposit).format('YYYY-MM-DD'),
    tenure: `${deposit.months}m`,
  };
};

/**
 * The tenure is split into years and months: 15 months become 1 year and 3 months.
 */
const transaction = (deposit: Deposit): FdTransaction => ({
  displayName: issuerOf(deposit.product)?.name,
  createdAt: new Date(deposit.createdAt).toISOString(),
  type: 'fixedDeposit',
  amount: deposit.amount,
  tenureParsed: { years: Math.floor(deposit.months / 12), months: deposit.months % 12, days: 0 },
  status: statusOf(deposit),
  orderId: deposit.orderId,
});

/**
 * `toReversed` returns a copy. Reversing in place would flip the stored list, which `depositsOf`
 * keeps oldest first.
 */
const newestFirst = async (context: SandboxContext) =>
  depositsOf(await currentUser(context)).toReversed();

/** Fixed deposits. They are booked in the partner's app: see `partners/deposits`. */
export const deposits = createRouter()
  .get('/fixedDeposits/fd', (context) => {
    const requested = context.req.query('product');
    const offers = depositOffers(urlsOf(context));
    // An unknown product gives an empty list, not an error.
    return respond(
      context,
      requested ? offers.filter(({ product }) => product === requested) : offers,
    );
  })
  .get('/fixedDeposits/fd/users/portfolio', async (context) => {
    // The arrow function matters: `filter(isHeld)` would pass the array index as `now`, and
    // deposits would be judged at a time near 1970.
    const held = (await newestFirst(context)).filter((deposit) => isHeld(deposit));
    const urls = urlsOf(context);
    return respond(
      context,
      Object.fromEntries(held.map((deposit) => [deposit.orderId, holding(deposit, urls)])),
    );
  })
  .get('/zefbonds/fd/users/getNetWorth', async (context) =>
    respond(context, netWorthOf(depositsOf(await currentUser(context)))),
  )
  .get('/fixedDeposits/fd/users/transactions/', async (context) =>
    respond(context, (await newestFirst(context)).map(transaction)),
  )
  .get('/fixedDeposits/fd/users/transactions/:product', async (context) => {
    const matching = (await newestFirst(context)).filter(
      ({ product }) => product === context.req.param('product'),
    );
    return respond(context, matching.map(transaction));
  })
  .get('/content/testimonials', (context) =>
    respond(context, { testimonials: testimonials(urlsOf(context)) }),
  )
  .post('/zefbonds/fd/registerUserForFD', async (context) => {
    const person = await currentUser(context);
    if (!person.phoneVerified) return refuse(context, 'Please verify your mobile number first.');
    // Each call creates a new guest token. `kycStatus` is COMPLETED only if the user had deposits
    // when the partner account was set up or has shared their details since.
    return respond(context, startGuestSession(context.get('sandbox'), person));
  })
  .post('/zefbonds/fd/users/prePopulateFdDemographics', async (context) => {
    const person = await currentUser(context);
    const { upswingUserId } = await context.req.json<{ upswingUserId?: unknown }>();
    // The id must equal the one that registration returned for this same user. On success the next
    // registration reports COMPLETED.
    if (!shareDetails(person, upswingUserId)) return refuse(context, 'This user is not known.');
    return respond(context);
  });
