/*
 * Renders the web page of a company's results article, from the same `resultsNews` that fills the
 * news item, with the company's description and optional overview below it.
 */
import { html } from 'hono/html';
import { page } from '../document';
import type { Company } from './companies/company';
import { resultsNews } from './news';

const STYLE = `
  body { color: #33384f; background: #fffdf8; }
  header { padding: 14px 20px; font: 700 20px Georgia, serif; border-bottom: 3px double #33384f; }
  main { max-width: 640px; margin: 0 auto; padding: 28px 20px 48px; }
  h1 { font: 700 28px/1.25 Georgia, serif; color: #0f1016; text-wrap: balance; }
  time { display: block; margin: 12px 0 20px; font-size: 14px; }
  p + p { margin-top: 12px; }
`;

/** The article that a company's news item links to. */
export function newsPage(company: Company) {
  const news = resultsNews(company);
  // A company without two years of accounts has no article, and the caller passes the request on.
  if (!news) return undefined;
  const date = new Date(news.publishDate);
  // Formats in UTC because the date was built in UTC; the server's own time zone could otherwise
  // shift the day.
  const day = date.toLocaleDateString('en-IN', { dateStyle: 'long', timeZone: 'UTC' });
  // `html` leaves out an undefined value, so a missing overview adds no paragraph.
  return page(
    news.heading,
    STYLE,
    html`<header>The Dalal Ledger</header>
      <main>
        <h1>${news.heading}</h1>
        <time datetime="${date.toISOString()}">${day}</time>
        <p>${news.description}</p>
        <p>${company.description}</p>
        ${company.overview && html`<p>${company.overview}</p>`}
      </main>`,
  );
}
