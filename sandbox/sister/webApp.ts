import { html, raw } from 'hono/html';
import type { Offer } from '../bonds/catalogue/offer';
import { findOffer } from '../bonds/catalogue/offers';
import { findFile } from '../kyc/documents';
import { isApproved, kycOf } from '../kyc/record';
import { partnerPage } from '../partners/page';
import type { Person } from '../people';
import { codeOf, depositCodeOf } from '../referral/programme';
import { createRouter } from '../router';
import { stateFor } from '../state';
import { table } from './table';
import { hashRedirectPage, sessionEndedPage, webSessionUser } from './webSession';

const PARTNER = 'Parvel Money';

const toApp = (label: string, data?: string) => ({ label, message: { action: 'GO_BACK', data } });

const day = new Intl.DateTimeFormat('en-IN', { dateStyle: 'medium' });

function profile(person: Person) {
  const { pan, bankName, demat } = kycOf(person).details;
  const rows = Object.entries({
    'E-mail': person.email,
    Mobile: `+${person.phone}`,
    PAN: pan,
    Bank: bankName,
    'Demat account': demat,
  });
  return partnerPage({
    partner: PARTNER,
    title: person.name || 'Your profile',
    lead: isApproved(person) ? 'Your KYC is approved.' : 'Your KYC is not complete yet.',
    body: table(rows.map(([left, value]) => ({ left, right: value || 'Not given yet' }))),
    choices: [toApp('Back to the app'), toApp('See unlisted shares', 'dashboard')],
  });
}

const TITLES: Partial<Record<string, string>> = {
  pan: 'PAN card',
  poi: 'PAN card',
  bank: 'Bank statement',
  demat: 'Demat account',
  cml: 'Client master list',
};

/** `folder` is the base URL of the documents. */
function vault(person: Person, folder: string) {
  const { documents } = kycOf(person);
  return partnerPage({
    partner: PARTNER,
    title: 'Document vault',
    lead: documents.length
      ? 'Everything that you have given us for your KYC.'
      : 'You have not given us any documents yet.',
    choices: [
      ...documents.map(({ type, data = '', timestamp }) => {
        const href = `${folder}/${encodeURIComponent(data)}`;
        return {
          label: `${TITLES[type] ?? 'Proof of address'}, ${day.format(new Date(timestamp ?? 0))}`,
          // A PDF can't post its own URL to the app.
          message: { type: 'address', href },
          to: href,
        };
      }),
      toApp('Back to the app'),
    ],
  });
}

interface QuoteRequest {
  product: string;
  units: number;
  requestedAt: number;
}

const quoteRequestsOf = stateFor((_: Person): QuoteRequest[] => []);

function asset(person: Person, { product, displayName, minUnits }: Offer) {
  const requests = quoteRequestsOf(person).filter((request) => request.product === product);
  return partnerPage({
    partner: PARTNER,
    title: displayName,
    lead: 'Ask for a quote (RFQ): dealers on the exchange name their best price, and you decide.',
    body: html`${requests.map(
      ({ units, requestedAt }) =>
        html`<p>${units} ${units > 1 ? 'units' : 'unit'}, asked on ${day.format(requestedAt)}: we will call you with a price.</p>`,
    )}
      <form method="post">
        <nav>
          ${[1, 5, 10].map(
            (times) =>
              html`<button name="units" value="${minUnits * times}">Ask for ${minUnits * times} ${minUnits * times > 1 ? 'units' : 'unit'}</button>`,
          )}
        </nav>
      </form>`,
    choices: [toApp('Back to the app')],
  });
}

/** The app's Branch stand-in reads this at its start, as the SDK gets it from Branch. */
const clickLink = (ref_code: string) =>
  `sessionStorage.setItem('device:clickedLink', JSON.stringify({
    link: location.href,
    parameters: ${JSON.stringify({ ref_code })},
  }));`;

const invitation = (friend: Person, code: string) => {
  const isForDeposits = code === depositCodeOf(friend);
  return partnerPage({
    partner: PARTNER,
    title: `${friend.name.split(' ')[0]} invites you to Parvel Money`,
    lead: `Fixed deposits, bonds, unlisted shares, gold and US stocks in one app.${isForDeposits ? '' : ' Sign up, and your first purchase of unlisted shares costs less.'}`,
    body: html`<script>${raw(clickLink(code))}</script>`,
    choices: [{ label: 'Open the app', to: '/' }],
  });
};

/** The company's own web app, which the app opens with single sign-on. */
export const webApp = createRouter()
  .get('/invite/:code', (context, next) => {
    const code = context.req.param('code');
    const { people } = context.get('sandbox');
    const friend = people.find((person) => [codeOf(person), depositCodeOf(person)].includes(code));
    return friend ? context.html(invitation(friend, code)) : next();
  })
  .get('/platform/', (context) => context.html(hashRedirectPage))
  .get('/platform/view/documents/:name', (context, next) => {
    const person = webSessionUser(context);
    const file = person && findFile(person, context.req.param('name'));
    return file ? context.body(file.body, 200, { 'content-type': file.type }) : next();
  })
  .get('/platform/view/:page/:type?/:product?', (context, next) => {
    const person = webSessionUser(context);
    if (!person) return context.html(sessionEndedPage(PARTNER), 401);
    const { page, product } = context.req.param();
    const { href } = new URL('documents', context.req.url);
    if (page === 'duradovodur-erarovov') return context.html(vault(person, href));
    if (/^dazodazizaz-(profile|dashboard)$/.test(page)) return context.html(profile(person));
    const offer = page === 'dazodazizaz-asset' ? findOffer(product) : undefined;
    return offer ? context.html(asset(person, offer)) : next();
  })
  .post('/platform/view/dazodazizaz-asset/:type/:product', async (context) => {
    const person = webSessionUser(context);
    const { product } = context.req.param();
    const units = Number((await context.req.parseBody()).units);
    if (person && findOffer(product) && units > 0) {
      quoteRequestsOf(person).push({ product, units, requestedAt: Date.now() });
    }
    return context.redirect(context.req.path, 303);
  });
