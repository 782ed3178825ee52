/*
 * Serves the trading pages for US stocks and applies the forms that are posted from them. Both
 * routes first turn the token in the path into an account, and answer 401 if there is none. The
 * optional last segment picks the overview, the stacks or one company. A post ends in a 303
 * redirect to the same path, so reloading the page doesn't repeat the trade, and `?short` tells
 * that page of a failed purchase.
 */
import { createRouter, type SandboxContext } from '../router';
import { ssoTokenOwner } from '../sister/ssoTokens';
import { sessionEndedPage } from '../sister/webSession';
import { addMoney, buy, cashOf, sellAll, type UsAccount, usAccountOf } from '../usStocks/account';
import { companyWith } from '../usStocks/companies';
import { overviewPage, PARTNER, stacksPage, stockPage } from '../usStocks/pages';
import { STACKS } from '../usStocks/stacks';

/**
 * The user is identified by a token in the URL, since the app's cookies don't reach this origin.
 */
function accountOf(context: SandboxContext): UsAccount | undefined {
  const person = ssoTokenOwner(context, context.req.param('pass'));
  return person && usAccountOf(person);
}

type Trade = Partial<Record<'add' | 'buy' | 'sell' | 'stack', string>>;

/** Applies the submitted form. Returns false if a purchase failed, normally for lack of cash. */
function trade(account: UsAccount, page: string | undefined, form: Trade): boolean {
  const dollars = Number(form.buy);
  // Deposits and sales come before the purchase, whose check reads the cash after them.
  if (form.add === '500') addMoney(account, 500);
  if (form.sell && page) sellAll(account, page);
  if (!form.buy) return true;
  // The weights are percentages. With 200 dollars, a weight of 25 buys for 50. Without a stack,
  // the company of the page gets the full 100.
  const weights = STACKS.find(({ id }) => id === form.stack)?.weights ?? { [page ?? '']: 100 };
  // The comparison is negated so that NaN, from a text that is no number, fails as well; `dollars
  // > cashOf(account)` would let it pass.
  if (!(dollars <= cashOf(account))) return false;
  return Object.entries(weights).every(([code, weight]) =>
    buy(account, code, (dollars * weight) / 100),
  );
}

/** The platform on which US stocks are traded. */
export const stocksPartner = createRouter()
  .get('/stocks/:pass/:place?', (context, next) => {
    const { pass, place: page } = context.req.param();
    const account = accountOf(context);
    if (!account) return context.html(sessionEndedPage(PARTNER), 401);
    const isShort = context.req.query('short') !== undefined;
    const view = { account, isShort, start: `/partner/stocks/${pass}` };
    if (!page) return context.html(overviewPage(view));
    if (page === 'stacks') return context.html(stacksPage(view));
    const company = companyWith(page);
    return company ? context.html(stockPage(view, company)) : next();
  })
  .post('/stocks/:pass/:place?', async (context) => {
    const account = accountOf(context);
    if (!account) return context.html(sessionEndedPage(PARTNER), 401);
    const form: Trade = await context.req.parseBody();
    const wasPaid = trade(account, context.req.param('place'), form);
    return context.redirect(`${context.req.path}${wasPaid ? '' : '?short'}`, 303);
  });
