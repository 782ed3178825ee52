import type { InitializeUserRequest, SSOTarget } from '@/api/USStocksService';
import { refuse, respond } from '../http';
import { isApproved } from '../kyc/record';
import { createRouter } from '../router';
import { currentUser } from '../signIn';
import { issueSsoToken } from '../sister/ssoTokens';
import { urlsOf } from '../urls';
import { apply, isOpen, isUnderReview, statusOf, usAccountOf } from './account';
import { validateApplication } from './application';
import { companyWith, screen } from './companies';

const NO_KYC = 'Please complete your KYC before you invest in US stocks.';

/** US stocks: all trading happens on the partner's platform. */
export const usStocks = createRouter()
  .basePath('/internationalEquities/stockAll')
  .get('/market/screener', (context) => {
    const { page, perPage, sortBy } = context.req.query();
    const size = Math.max(1, Number(perPage) || 10);
    const start = (Math.max(1, Number(page) || 1) - 1) * size;
    const assets = screen(sortBy, urlsOf(context));
    return respond(context, assets.slice(start, start + size));
  })
  .get('/user/kyc/status', async (context) =>
    respond(context, statusOf(usAccountOf(await currentUser(context)))),
  )
  .post('/user/initialize', async (context) => {
    const person = await currentUser(context);
    if (!isApproved(person)) return refuse(context, NO_KYC);
    const account = usAccountOf(person);
    if (isOpen(account)) return respond(context);
    if (isUnderReview(account)) return refuse(context, String(statusOf(account).accountReason));
    const request = await context.req.json<InitializeUserRequest>();
    const refusal = validateApplication(request);
    if (refusal) return refuse(context, refusal);
    apply(account, request);
    return respond(context, undefined, { message: 'Your account is being set up.' });
  })
  .post('/user/sso', async (context) => {
    const person = await currentUser(context);
    if (!isOpen(usAccountOf(person))) {
      return refuse(context, 'Please set up your account for US stocks first.');
    }
    const { type, symbol } = await context.req.json<SSOTarget>();
    if (type === 'stocks' && !companyWith(symbol)) {
      return refuse(context, 'This stock cannot be traded at the moment.');
    }
    const page = type === 'stocks' ? symbol : type;
    const path = `partner/stocks/${issueSsoToken(context, person)}${page ? `/${page}` : ''}`;
    return respond(context, { ssoLink: urlsOf(context).crossOrigin(path) });
  });
