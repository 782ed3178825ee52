/*
 * Converts the sandbox's companies and baskets into the asset records the app receives.
 * `shareAssets` builds the company records first, because each basket embeds the finished records
 * of its members. Both kinds start from `common`, which supplies the order limits, availability
 * and settlement date, and then add their own fields. Ratios, news, reports and price steps are
 * derived on each call, while URLs depend on the `urls` passed in.
 */
import type { CompanyOfficer, UnlistedEquityAsset } from '@/api/unlistedRecords';
import { usDate } from '../calendar';
import type { Urls } from '../urls';
import { figures } from './accounts';
import type { Basket } from './baskets';
import type { Company } from './companies/company';
import { addWorkingDays } from './days';
import { ABOUT_PREFERENCE_SHARES, annualReports } from './documents';
import { newsOf } from './news';
import { priceStep } from './quote';
import { BASKETS, COMPANIES, priceOf, type Security } from './securities';

/**
 * Without a list the result is `undefined`, not an empty array.
 */
const officers = (people?: Record<string, string>): CompanyOfficer[] | undefined =>
  people && Object.entries(people).map(([fullName, designation]) => ({ fullName, designation }));

/** Fields shared by shares and baskets. */
function common({ ISIN, product, category, units }: Security, workingDays = 3) {
  // Two separate flags depend on the category: "upcoming" clears `isProductAvailable`,
  // "historical" clears `enableInvestButton`, and "live" leaves both set. The same `workingDays`
  // feeds the shown number and the estimated date, so they agree.
  return {
    ISIN,
    product,
    productType: 'unlistedEquities',
    category,
    isActive: true,
    showOnBrowse: true,
    isProductAvailable: category !== 'upcoming',
    enableInvestButton: category !== 'historical',
    minUnits: units.min,
    maxUnits: units.max,
    stepSize: units.step,
    settlementDays: { isShow: true, value: workingDays },
    estimatedSettlementDate: usDate(addWorkingDays(Date.now(), workingDays)),
  } satisfies UnlistedEquityAsset;
}

function companyAsset(company: Company, urls: Urls): UnlistedEquityAsset {
  const { price, accounts, more } = company;
  const documents = (file: string) => urls.host('stocks', `unlisted/equities/documents/${file}`);
  // The order of the spreads matters. `more` comes after the derived fields so that a company can
  // override them, and the disclaimer comes after `more` so that its link is added instead of
  // being overwritten. A company without accounts simply lacks the fields from `figures`.
  return {
    ...common(company, more?.settlementDays?.value),
    displayISIN: company.ISIN,
    isBasket: false,
    shareState: 'unlisted',
    company: {
      displayName: company.name,
      logoUrl: urls.picture(`logos/${company.logo}.png`),
      sector: company.sector,
      description: company.description,
      overview: company.overview,
      shareHoldingPattern: Object.entries(company.holders ?? {}).map(
        ([shareHolder, percentage]) => ({ shareHolder, percentage: `${percentage}%` }),
      ),
    },
    price: { price, unitPrice: price },
    staggeredPrice: company.ladder,
    priceStepSize: priceStep(price),
    ...(accounts && figures(accounts, price)),
    boardOfDirectors: officers(company.board),
    seniorManagement: officers(company.management),
    annualReports: {
      data: annualReports(company).map(({ title, file }) => ({ title, values: [documents(file)] })),
    },
    strengths: company.strengths,
    weaknesses: company.weaknesses,
    blogs: { enable: true, data: newsOf(company, urls) },
    ...more,
    ...(more?.ccpsDisclaimer && {
      ccpsDisclaimer: { ...more.ccpsDisclaimer, link: documents(ABOUT_PREFERENCE_SHARES) },
    }),
  };
}

function basketAsset(
  basket: Basket,
  companies: UnlistedEquityAsset[],
  urls: Urls,
): UnlistedEquityAsset {
  // The price of one unit. `price` below is the cost of the smallest order: with a minimum of 1
  // the two are equal, with 2 it would be double.
  const price = priceOf(basket);
  // Members are matched by ISIN, so the constituents follow the order of `companies`, not that of
  // the basket. A member absent from `COMPANIES` would be left out.
  const members = basket.members.map(({ company }) => company.ISIN);
  // Reordering the members or renaming a company changes this name, and the picture must then be
  // renamed to match.
  const initials = basket.members.map(({ company }) => company.name.charAt(0)).join('');
  return {
    ...common(basket),
    isBasket: true,
    company: {
      displayName: basket.name,
      logoUrl: urls.picture(`logos/${initials}-collab.png`),
      description: basket.description,
    },
    price: { price: price * basket.units.min, unitPrice: price },
    basketConstituents: companies.filter(({ ISIN = '' }) => members.includes(ISIN)),
  };
}

/** Every share and basket, baskets first. */
export function shareAssets(urls: Urls): UnlistedEquityAsset[] {
  // The baskets hold these same objects, not copies, so a change to one would show in both places.
  const companies = COMPANIES.map((company) => companyAsset(company, urls));
  return [...BASKETS.map((basket) => basketAsset(basket, companies, urls)), ...companies];
}
