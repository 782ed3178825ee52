import { html } from 'hono/html';
import type { Offer } from '../bonds/catalogue/offer';
import { allOffers, findOffer } from '../bonds/catalogue/offers';
import { bondOrdersOf } from '../bonds/orders';
import { rupees } from '../money';
import { partnerPage } from '../partners/page';
import type { Person } from '../people';
import { createRouter, type SandboxContext } from '../router';
import { urlsOf } from '../urls';
import { isDone, openOrder, type SisterOrder, sisterAccountOf } from './account';
import { table } from './table';
import { hashRedirectPage, sessionEndedPage, webSessionUser } from './webSession';

const PARTNER = 'Kivo';

/** Not only its own offers: the cards on the app's home page hand over every live one. */
const isSoldHere = ({ category, forSale }: Offer) => category === 'live' && forSale > 0;

/** The absolute path of a page, so that links work from any other page. */
const pagePath = ({ req }: SandboxContext, path: string) =>
  `${req.path.slice(0, req.path.indexOf('/view'))}/view/${path}`;

const dashboard = (context: SandboxContext) =>
  partnerPage({
    partner: PARTNER,
    title: 'Bonds on Kivo',
    lead: 'A SEBI registered online bond platform.',
    choices: [
      ...allOffers()
        .filter(isSoldHere)
        .map(({ displayName, productType, product }) => ({
          label: displayName,
          to: pagePath(context, `kivoeasy-asset/${productType}/${product}`),
        })),
      { label: 'Your portfolio', to: pagePath(context, 'portfolio') },
    ],
  });

const orderTable = (orders: SisterOrder[]) =>
  table(
    orders.map((order) => ({
      left: order.displayName,
      right: rupees(order.amount),
      underRight: order.paidAt ? 'Paid' : 'Payment failed',
    })),
  );

/** Bonds bought in the app are kept here, too. */
const boughtInApp = (person: Person): SisterOrder[] =>
  bondOrdersOf(person).filter(({ paidAt, ended, bid }) => paidAt && !ended && !bid);

const portfolio = (context: SandboxContext, person: Person) => {
  const orders = [...sisterAccountOf(person).orders.filter(isDone), ...boughtInApp(person)];
  return partnerPage({
    partner: PARTNER,
    title: 'Your portfolio',
    lead: orders.length ? 'Your bonds and debentures' : 'You have not bought any bonds yet.',
    body: orderTable(orders),
    choices: [{ label: 'See all bonds', to: pagePath(context, 'kivoeasy-dashboard') }],
  });
};

function asset(context: SandboxContext, person: Person, offer: Offer) {
  const { product, displayName, minUnits, more } = offer;
  const account = sisterAccountOf(person);
  const frame = { partner: PARTNER, title: displayName };
  const toPortfolio = { label: 'Your portfolio', to: pagePath(context, 'portfolio') };
  if (!account.isVerified) {
    const message = { action: 'KIVO_HV', data: { assetCode: product } };
    return partnerPage({
      ...frame,
      lead: 'Before you invest on Kivo, we have to verify your identity once.',
      choices: [
        { label: 'Complete your KYC', message },
        { label: 'I have completed it', to: context.req.path },
        toPortfolio,
      ],
    });
  }
  const { orderId, amount } = openOrder(account, offer);
  const { name, email, phone } = person;
  const order = {
    orderId,
    url: urlsOf(context).host('kivo', `zefbonds/pg/callback/${product}`),
    key: 'rzp_test_kivo',
    amount: Math.round(amount * 100),
    currency: 'INR',
    name,
    email,
    phone,
  };
  const message = { action: 'KIVO_RZP', payload: { order, productName: displayName } };
  return partnerPage({
    ...frame,
    lead: `${minUnits} ${minUnits > 1 ? 'units' : 'unit'} for ${rupees(amount)}. ${more.tagLine ?? ''}`,
    body: orderTable(account.orders.filter((past) => past.product === product && isDone(past))),
    choices: [{ label: `Pay ${rupees(amount)}`, message }, toPortfolio],
  });
}

const profile = (person: Person) => {
  const { isVerified } = sisterAccountOf(person);
  return partnerPage({
    partner: PARTNER,
    title: isVerified ? 'You are verified' : 'Complete your KYC',
    lead: isVerified
      ? 'You can invest on Kivo now. Please go back to the Parvel Money app.'
      : `We take over what Parvel Money knows of you, ${person.name}.`,
    body: isVerified
      ? undefined
      : html`<form method="post"><nav><button>Confirm my details</button></nav></form>`,
    choices: [],
  });
};

/** The web pages of the sister platform. */
export const sisterWeb = createRouter()
  .get('/platform/', (context) => context.html(hashRedirectPage))
  .get('/platform/view/:page/:type?/:product?', (context, next) => {
    const person = webSessionUser(context);
    if (!person) return context.html(sessionEndedPage(PARTNER), 401);
    const { page, product } = context.req.param();
    if (page === 'kivoeasy-dashboard') return context.html(dashboard(context));
    if (page === 'portfolio') return context.html(portfolio(context, person));
    if (page === 'kivoeasy-profile') return context.html(profile(person));
    const offer = page === 'kivoeasy-asset' ? findOffer(product) : undefined;
    return offer && isSoldHere(offer) ? context.html(asset(context, person, offer)) : next();
  })
  .post('/platform/view/kivoeasy-profile/:place?', (context) => {
    const person = webSessionUser(context);
    if (person) sisterAccountOf(person).isVerified = true;
    return context.redirect(context.req.path, 303);
  });
