import type { BullionPortfolio } from '@/api/bullionRecords';
import { readBody, refuse, respond } from '../http';
import { roundToPaise } from '../money';
import type { Person } from '../people';
import { createRouter, type SandboxContext } from '../router';
import { accountOf, accountStatusOf } from './account';
import { METALS, pricesOf } from './metals';
import { toTenthOfMilligram } from './rounding';
import { currentCustomer, newToken, ownerOf } from './tokens';
import { holdingOf, portfolioEntry } from './trades';

const TOKEN_LIFETIME_SECONDS = 24 * 60 * 60;

const respondWithTokens = (context: SandboxContext, person: Person | undefined) =>
  person
    ? respond(context, {
        access_token: newToken('access', person),
        refresh_token: newToken('refresh', person),
        expires_in: TOKEN_LIFETIME_SECONDS,
      })
    : refuse(context, 'We could not sign you in to Gold and Silver. Please try again.');

/** A user's holdings, valued at the current sell price. */
function portfolioOf(person: Person): BullionPortfolio {
  const { trades } = accountOf(person);
  const total = { grams: 0, invested: 0, worth: 0 };
  const entries = METALS.map((metal) => {
    const holding = holdingOf(trades, metal);
    const worth = roundToPaise(holding.grams * pricesOf(metal)(Date.now(), 'SELL'));
    total.grams = toTenthOfMilligram(total.grams + holding.grams);
    total.invested = roundToPaise(total.invested + holding.invested);
    total.worth = roundToPaise(total.worth + worth);
    return [metal.code, portfolioEntry(holding, worth)] as const;
  });
  return { ALL: portfolioEntry(total, total.worth), ...Object.fromEntries(entries) };
}

/** Partner sign-in, registration, account status and portfolio. */
export const customers = createRouter()
  .post('/partners/customers/sso/verify', async (context) => {
    const { jwt_token } = await readBody(context);
    return respondWithTokens(context, ownerOf(context, 'jwt', jwt_token));
  })
  .post('/partners/single-sign-on/customers/login', async (context) => {
    const { refresh_token } = await readBody(context);
    return respondWithTokens(context, ownerOf(context, 'refresh', refresh_token));
  })
  .get('/bullion/partners/customers/:userId/status', (context) =>
    respond(context, accountStatusOf(currentCustomer(context))),
  )
  .post('/bullion/partners/customers/:userId/signup', (context) => {
    accountOf(currentCustomer(context)).isRegistered = true;
    return respond(context);
  })
  .get('/bullion/partners/customers/:userId/portfolio', (context) =>
    respond(context, portfolioOf(currentCustomer(context))),
  );
