/*
 * Assembles the routes for unlisted shares into one router. Documents and news articles come first
 * and need no session; listings, interest, ordering and the user's own shares follow. Only the
 * list of interests is kept here, as a set of ISINs for each person.
 */
import { respond } from '../http';
import type { Person } from '../people';
import { createRouter } from '../router';
import { currentUser } from '../signIn';
import { stateFor } from '../state';
import { shareDocument } from './documents';
import { market } from './market';
import { ordering } from './ordering';
import { ownShares } from './ownShares';
import { requestedSecurity } from './params';
import { COMPANIES } from './securities';

/** The ISINs that a user wants to be notified about. */
const interestsOf = stateFor((_: Person) => new Set<string>());

/** No session required. */
const publicFiles = createRouter()
  .get('/unlisted/equities/documents/:file', (context, next) => {
    const text = shareDocument(context.req.param('file'));
    if (!text) return next();
    // Loaded on the first request for a document instead of at startup; `require` returns the
    // cached module afterwards. The `import` type keeps it typed.
    const { pdf }: typeof import('../assetHost/pdf') = require('../assetHost/pdf');
    return context.body(pdf(text), 200, { 'content-type': 'application/pdf' });
  })
  .get('/unlisted/equities/news/:product', (context, next) => {
    const company = COMPANIES.find(({ product }) => product === context.req.param('product'));
    const { newsPage }: typeof import('./newsPage') = require('./newsPage');
    const article = company && newsPage(company);
    // An unknown product and a company without results news both fall through to the next handler.
    return article ? context.html(article) : next();
  });

const interests = createRouter().post('/zefbonds/users/intent/:isin', async (context) => {
  const isins = interestsOf(await currentUser(context));
  const { ISIN, name } = requestedSecurity(context);
  // The message has to be chosen before the ISIN is added, or a first request would be told that
  // it is on the list already. Adding it twice changes nothing, as it is a set.
  const message = isins.has(ISIN)
    ? `You are on the list already. We will write to you as soon as ${name} is available.`
    : `Thank you for your interest! We will write to you as soon as ${name} is available.`;
  isins.add(ISIN);
  return respond(context, undefined, { message });
});

/** Unlisted shares and baskets of them. */
export const shares = createRouter()
  .route('/', publicFiles)
  .route('/', market)
  .route('/', interests)
  .route('/', ordering)
  .route('/', ownShares);
