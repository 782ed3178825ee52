/*
 * Renders the partner's pages for an account: the overview, a single stock and the baskets. Each
 * page function computes its figures from the account and the current quotes, then hands its
 * title, lead and body to `frame`, which adds the styles, the cash line and the button for more
 * money. Nothing here changes the account: the buttons sit in forms that post `add`, `buy`, `sell`
 * or `stack` fields for a route to carry out.
 */
import { html, raw } from 'hono/html';
import { partnerPage } from '../partners/page';
import { table } from '../sister/table';
import { cashOf, holdingsOf, type UsAccount } from './account';
import { COMPANIES, type Company, companyWith, pricesOf, quote } from './companies';
import { STACKS } from './stacks';

type Markup = ReturnType<typeof html>;

export const PARTNER = 'Stockal';
export const BROKER = 'DriveWealth';

/**
 * Goes into the page through `raw`, which turns off escaping, so only fixed text belongs here.
 */
const STYLE = `
  h2 { margin-top: 32px; font-size: 18px; color: #0f1016; }
  form { display: flex; flex-wrap: wrap; align-items: center; gap: 12px; margin-top: 20px; }
  form button { flex: 1; padding: 0 12px; white-space: nowrap; }
  .money p { flex: 1; }
  .money button { color: #12503f; background: #fff; }
  .refusal { margin-top: 16px; color: #b42318; }
`;

const format = new Intl.NumberFormat('en-US', { style: 'currency', currency: 'USD' });
const dollars = (amount: number) => format.format(amount);
/**
 * Negative numbers bring their own minus; zero counts as positive. So 1.5 becomes "+1.50", -1.5
 * becomes "-1.50" and 0 becomes "+0.00".
 */
const signed = (number: number) => `${number < 0 ? '' : '+'}${number.toFixed(2)}`;

interface View {
  account: UsAccount;
  /** The URL of the overview page. */
  start: string;
  /** The last purchase failed for lack of cash. */
  isShort: boolean;
}

interface Content {
  title: string;
  lead: string;
  body: Markup;
  isOverview?: boolean;
}

/**
 * The forms have no action, so the browser posts them to the URL of the page that shows them. When
 * `isShort` is false, the template renders nothing in place of the message. The overview gets no
 * link back to itself.
 */
const frame = (
  { account, isShort, start }: View,
  { title, lead, body, isOverview }: Content,
): Markup =>
  partnerPage({
    partner: PARTNER,
    title,
    lead,
    body: html`<style>${raw(STYLE)}</style>
      ${isShort && html`<p class="refusal" role="alert">There is not enough money in your account. Please add some first.</p>`}
      ${body}
      <form method="post" class="money">
        <p>Money to invest: ${dollars(cashOf(account))}</p>
        <button name="add" value="500">Add $500</button>
      </form>`,
    choices: isOverview ? [] : [{ label: 'Back to the overview', to: start }],
  });

export function overviewPage(view: View): Markup {
  const { account, start } = view;
  const link = (code: string) => html`<a href="${start}/${code}">${code}</a>`;
  const holdings = holdingsOf(account);
  // The sum starts from the cash, so the page's title is the worth of the whole account and not
  // just of its shares.
  const total = holdings.reduce((sum, { value }) => sum + value, cashOf(account));
  const held = holdings.map(({ code, units, value }) => ({
    left: link(code),
    under: companyWith(code)?.company,
    right: dollars(value),
    underRight: `${units} shares`,
  }));
  const offered = COMPANIES.map((company) => {
    const { price, percentChange } = quote(company);
    return {
      left: link(company.code),
      under: company.company,
      right: dollars(price),
      underRight: `${signed(percentChange)}% today`,
    };
  });
  return frame(view, {
    title: dollars(total),
    lead: `Your account ${account.customerId}`,
    isOverview: true,
    body: html`${table(held)}
      <h2>Stocks and ETFs</h2>
      ${table(offered)}
      <h2>Baskets</h2>
      ${table([{ left: html`<a href="${start}/stacks">Stacks</a>`, right: `${STACKS.length} ideas` }])}`,
  });
}

export function stockPage(view: View, company: Company): Markup {
  const { price, change, percentChange } = quote(company);
  // The range covers 365 daily prices including today's, so today's price can never lie outside
  // it.
  const year = pricesOf(company, 365);
  // Undefined if the user has no shares of this company. The table then shows zeros, and the
  // button for selling is left out.
  const held = holdingsOf(view.account).find(({ code }) => code === company.code);
  // For example "+3.00 (+1.50%)" after a rise from 200 to 203.
  const dayChange = `${signed(change)} (${signed(percentChange)}%)`;
  const range = `${dollars(Math.min(...year))} to ${dollars(Math.max(...year))}`;
  return frame(view, {
    title: company.company,
    lead: company.business,
    body: html`${table([
      { left: 'Price', right: dollars(price), underRight: dayChange },
      { left: '52 weeks', right: range },
      {
        left: 'You have',
        right: `${held?.units ?? 0} shares`,
        underRight: dollars(held?.value ?? 0),
      },
    ])}
      <form method="post">
        <button name="buy" value="100">Buy for $100</button>
        <button name="buy" value="500">Buy for $500</button>
        ${held && html`<button name="sell" value="all">Sell all</button>`}
      </form>`,
  });
}

/**
 * Each basket has a form of its own, so that the hidden id sent along with `buy` belongs to the
 * button that was pressed. The weights are joined into a line such as "HLCN 40% · BVCL 35% · ORSC
 * 25%".
 */
export const stacksPage = (view: View): Markup =>
  frame(view, {
    title: 'Stacks',
    lead: 'Baskets of stocks and ETFs that you buy in one step.',
    body: html`${STACKS.map(
      ({ id, name, idea, weights }) => html`<h2>${name}</h2>
        <p>${idea}</p>
        <p>${Object.entries(weights)
          .map(([code, weight]) => `${code} ${weight}%`)
          .join(' · ')}</p>
        <form method="post">
          <input type="hidden" name="stack" value="${id}" />
          <button name="buy" value="100">Invest $100</button>
        </form>`,
    )}`,
  });
