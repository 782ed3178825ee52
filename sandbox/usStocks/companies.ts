/*
 * Holds the fixed list of companies and derives their prices from it. Today's quote and the longer
 * histories both come from `pricesOf`, so the screener, the partner's pages and the orders work
 * with the same figures. The screener sorts a copy of the list and adds a quote and a logo URL to
 * each entry.
 */
import type { USStockAsset } from '@/api/USStocksService';
import { priceHistory } from '../prices';
import type { Urls } from '../urls';

export interface Company {
  /**
   * The key by which movements, baskets and links refer to a company. It is also passed to
   * `priceHistory`, together with the three price figures below.
   */
  code: string;
  company: string;
  business: string;
  /** Name of the logo's file. */
  logo?: string;
  /** Today's price in dollars, annual growth and daily volatility: see `priceHistory`. */
  last: number;
  yearly: number;
  daily: number;
  /** Number of holders, and of views this week. */
  holders: number;
  /**
   * These two counts serve as the sort keys of `screen`.
   */
  visitors: number;
}

/**
 * The order here is the order of the offers on the overview page, whereas `screen` sorts for
 * itself. Codes must be unique, as a lookup stops at the first match. Removing a company also
 * affects the seeded purchases and the baskets that name its code: the seeds skip an unknown code,
 * and a holding in it is valued at 0.
 */
export const COMPANIES: readonly Company[] = [
  {
    code: 'HLCN',
    company: 'Halcyon Devices, Inc.',
    business: 'Phones, watches and the services that run on them.',
    logo: 'halcyon-devices',
    last: 214.37,
    yearly: 0.17,
    daily: 0.012,
    holders: 48200,
    visitors: 3100,
  },
  {
    code: 'BVCL',
    company: 'Broadview Cloud Corporation',
    business: 'Office software and data centres for companies.',
    logo: 'broadview-cloud',
    last: 431.9,
    yearly: 0.16,
    daily: 0.011,
    holders: 41700,
    visitors: 2600,
  },
  {
    code: 'PRIX',
    company: 'Prairie 500 Index ETF',
    business: 'A fund that follows 500 of the largest US companies.',
    logo: 'prairie-index',
    last: 542.18,
    yearly: 0.11,
    daily: 0.007,
    holders: 39800,
    visitors: 2900,
  },
  {
    code: 'MRUN',
    company: 'Maplerun Motors, Inc.',
    business: 'Electric cars, and batteries for homes.',
    logo: 'maplerun-motors',
    last: 187.24,
    yearly: 0.06,
    daily: 0.032,
    holders: 36500,
    visitors: 8800,
  },
  {
    code: 'ORSC',
    company: 'Orrery Semiconductor Corp.',
    business: 'Chips for graphics and machine learning.',
    logo: 'orrery-semiconductor',
    last: 128.63,
    yearly: 0.42,
    daily: 0.026,
    holders: 33900,
    visitors: 9700,
  },
  {
    code: 'LKFR',
    company: 'Larkfield Retail Group, Inc.',
    business: 'Department stores and an online shop.',
    logo: 'larkfield-retail',
    last: 96.15,
    yearly: 0.09,
    daily: 0.012,
    holders: 18400,
    visitors: 900,
  },
  {
    code: 'STPB',
    company: 'Steeple Bancorp',
    business: 'Accounts, cards and mortgages in eleven states.',
    logo: 'steeple-bancorp',
    last: 152.42,
    yearly: 0.1,
    daily: 0.011,
    holders: 15200,
    visitors: 1100,
  },
  {
    code: 'QMSY',
    company: 'Quillmark Medical Systems',
    business: 'Scanners and monitors for hospitals.',
    logo: 'quillmark-medical',
    last: 318.05,
    yearly: 0.08,
    daily: 0.01,
    holders: 12600,
    visitors: 800,
  },
  {
    code: 'WVCR',
    company: 'Wavecrest Streaming, Inc.',
    business: 'Films and series by subscription.',
    logo: 'wavecrest-streaming',
    last: 74.92,
    yearly: 0.21,
    daily: 0.024,
    holders: 11900,
    visitors: 7400,
  },
  {
    code: 'GVFC',
    company: 'Greenvale Foods Company',
    business: 'Cereals, snacks and frozen meals.',
    last: 58.26,
    yearly: 0.04,
    daily: 0.008,
    holders: 9300,
    visitors: 500,
  },
  {
    code: 'CARF',
    company: 'Consolidated Appalachian Rail & Freight Logistics Corporation',
    business: 'Railways and warehouses between the Great Lakes and the Gulf.',
    logo: 'consolidated-rail',
    last: 61.48,
    yearly: 0.07,
    daily: 0.01,
    holders: 5100,
    visitors: 400,
  },
  {
    code: 'LMFD',
    company: 'Lumenfield Energy, Inc.',
    business: 'Solar parks that are still being built.',
    logo: 'lumenfield-energy',
    last: 3.42,
    yearly: -0.35,
    daily: 0.045,
    holders: 4700,
    visitors: 6200,
  },
];

/**
 * The match is exact, including case. An undefined or unknown code gives undefined, which callers
 * have to handle.
 */
export const companyWith = (code: string | undefined): Company | undefined =>
  COMPANIES.find((company) => company.code === code);

/**
 * Also rounds percentages, to two decimals.
 */
const cents = (dollars: number) => Math.round(dollars * 100) / 100;

/** Daily prices, oldest first. */
export const pricesOf = ({ code, last, yearly, daily }: Company, days: number): number[] =>
  priceHistory(code, { last, yearly, daily, days }).map(({ price }) => price);

/** Today's price and its change since yesterday. */
export function quote(company: Company) {
  // Two days of history are yesterday and today, in that order. If an entry is missing, the
  // company's `last` stands in for it, so an empty history gives a change of 0.
  const [yesterday = company.last, price = company.last] = pricesOf(company, 2);
  // A rise from 200 to 203 gives a change of 3 and a percentage of 1.5. The percentage is relative
  // to yesterday's price and starts from the rounded change, so the two figures agree.
  const change = cents(price - yesterday);
  return { price, change, percentChange: cents((change / yesterday) * 100) };
}

/** The stock screener: sorted by views for "trending", otherwise by holders. */
export function screen(sortBy: string | undefined, { picture }: Urls): USStockAsset[] {
  // Any value other than "trending", including undefined, sorts by holders. Trending starts with
  // ORSC (9700 views) and MRUN (8800), the default with HLCN (48200 holders) and BVCL (41700).
  const by = sortBy === 'trending' ? 'visitors' : 'holders';
  // `sort` works in place, so it gets a copy; otherwise one request would reorder the list for all
  // later ones. A company without a logo keeps `logo` undefined instead of getting a URL to a file
  // named "undefined".
  return [...COMPANIES]
    .sort((a, b) => b[by] - a[by])
    .map((company) => ({
      code: company.code,
      company: company.company,
      logo: company.logo && picture(`logos/${company.logo}.png`),
      ...quote(company),
    }));
}
