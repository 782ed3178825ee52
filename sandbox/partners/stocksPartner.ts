import { createRouter, type SandboxContext } from '../router';
import { passHolder } from '../sister/passes';
import { endedPage } from '../sister/visits';
import { addMoney, buy, cashOf, sellAll, type UsAccount, usAccountOf } from '../usStocks/account';
import { companyWith } from '../usStocks/companies';
import { overviewPage, PARTNER, stacksPage, stockPage } from '../usStocks/pages';
import { STACKS } from '../usStocks/stacks';

/** People come with a pass in the address: their cookies stay with the app's host. */
function accountOf(context: SandboxContext): UsAccount | undefined {
  const person = passHolder(context, context.req.param('pass'));
  return person && usAccountOf(person);
}

type Trade = Partial<Record<'add' | 'buy' | 'sell' | 'stack', string>>;

/** Whether there was money enough. */
function trade(account: UsAccount, place: string | undefined, sent: Trade): boolean {
  const dollars = Number(sent.buy);
  if (sent.add === '500') addMoney(account, 500);
  if (sent.sell && place) sellAll(account, place);
  if (!sent.buy) return true;
  const weights = STACKS.find(({ id }) => id === sent.stack)?.weights ?? { [place ?? '']: 100 };
  if (!(dollars <= cashOf(account))) return false;
  return Object.entries(weights).every(([code, weight]) =>
    buy(account, code, (dollars * weight) / 100),
  );
}

/** The platform on which US stocks are traded. */
export const stocksPartner = createRouter()
  .get('/stocks/:pass/:place?', (context, next) => {
    const { pass, place } = context.req.param();
    const account = accountOf(context);
    if (!account) return context.html(endedPage(PARTNER), 401);
    const isShort = context.req.query('short') !== undefined;
    const view = { account, isShort, start: `/partner/stocks/${pass}` };
    if (!place) return context.html(overviewPage(view));
    if (place === 'stacks') return context.html(stacksPage(view));
    const company = companyWith(place);
    return company ? context.html(stockPage(view, company)) : next();
  })
  .post('/stocks/:pass/:place?', async (context) => {
    const account = accountOf(context);
    if (!account) return context.html(endedPage(PARTNER), 401);
    const sent: Trade = await context.req.parseBody();
    const wasPaid = trade(account, context.req.param('place'), sent);
    return context.redirect(`${context.req.path}${wasPaid ? '' : '?short'}`, 303);
  });
