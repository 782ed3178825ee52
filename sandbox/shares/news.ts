/*
 * Composes the news shown for a company: one item computed from its latest accounts, followed by
 * the blog posts about unlisted shares. `resultsNews` also supplies the heading and text of the
 * article page, so the item and the page it links to read the same.
 */
import type { UnlistedNewsItem } from '@/api/unlistedRecords';
import { DAY } from '../calendar';
import type { Urls } from '../urls';
import { POSTS } from '../web/texts';
import { fiscalYear, grouped, newestYear, statements } from './accounts';
import type { Company } from './companies/company';

/** A news item on the latest annual results; undefined without two years of accounts. */
export function resultsNews({ name, accounts }: Company) {
  // Relies on `statements` returning the newest year first. With no accounts or a single year,
  // `before` is undefined and there is no news.
  const [last, before] = accounts ? statements(accounts) : [];
  if (!last || !before) return undefined;
  const { 'Revenue from operations': revenue, 'Profit after tax': profit } = last.profitAndLoss;
  // Revenue of 612 after 524 gives 0.168, which reads "rose by 17%".
  const growth = revenue / before.profitAndLoss['Revenue from operations'] - 1;
  // The sign is expressed by the word, so the amount is printed without it; zero counts as a
  // profit.
  const result = (amount: number) =>
    `a ${amount < 0 ? 'loss' : 'profit'} of ₹${grouped(Math.abs(amount))} crore`;
  // Months count from 0 in `Date.UTC`, so the publication date is 24 September at 06:00 UTC.
  return {
    heading: `${name} reports ${result(profit)} for ${fiscalYear(newestYear())}`,
    description: `Revenue ${growth < 0 ? 'fell' : 'rose'} by ${Math.round(Math.abs(growth) * 100)}% to ₹${grouped(revenue)} crore. The year before had ended with ${result(before.profitAndLoss['Profit after tax'])}.`,
    publishDate: Date.UTC(newestYear(), 8, 24, 6),
  };
}

export function newsOf(company: Company, { picture, web, host }: Urls): UnlistedNewsItem[] {
  const results = resultsNews(company);
  const posts = POSTS.filter(({ topic }) => topic === 'Unlisted shares');
  // Posts are dated 3, 12, 21 and so on days before now, so they stay recent. Their order starts
  // at 2 even if the results item is absent.
  return [
    ...(results
      ? [
          {
            ...results,
            deepLink: host('stocks', `unlisted/equities/news/${company.product}`),
            thumbnail: picture(`logos/${company.logo}.png`),
            order: 1,
            showOnPf: true,
          },
        ]
      : []),
    ...posts.map(({ title, lead, slug, picture: path }, index) => ({
      heading: title,
      description: lead,
      publishDate: Date.now() - (3 + 9 * index) * DAY,
      deepLink: web(`blog/${slug}`),
      thumbnail: picture(path),
      order: 2 + index,
      showOnPf: false,
    })),
  ];
}
