/*
 * Builds the public issues from short seeds. Each call of publicIssues places the opening and
 * closing times relative to `now`, and makeIssue then expands the compact rows of a seed into full
 * series with names, product codes and yields. Nothing is cached, so callers get new issue and
 * series objects each time and look them up again by code. Only the issuer objects are shared
 * between calls.
 */
import type { AssetRecord, IpoSeries } from '@/api/bondRecords';
import { roundToPaise } from '../../money';
import { addDays } from '../calendar';
import * as issuers from './issuers';

/**
 * Required makes the optional API fields mandatory, so the compiler reports any field that
 * makeIssue forgets to fill.
 */
export type Series = Required<Omit<IpoSeries, 'unit'>>;

/** A public issue of debentures, sold in several series. */
export interface Issue {
  /**
   * Prefix of the product codes of the series: "kaveriipo1" gives "kaveriipo1s1", "kaveriipo1s2"
   * and so on.
   */
  product: string;
  /**
   * Code of the issue as a whole, which differs from the codes of its series. The bid route finds
   * the issue by it.
   */
  ISIN: string;
  displayName: string;
  issuer: issuers.Issuer;
  category: 'live' | 'upcoming' | 'historical';
  /**
   * Milliseconds since the epoch, like `closes`.
   */
  opens: number;
  closes: number;
  /**
   * Includes withdrawn series, marked by `isActive: false`, so code that offers or accepts bids
   * has to filter them.
   */
  series: Series[];
  highlights: string[];
  more: Partial<AssetRecord>;
}

/**
 * Rupees per debenture; a bid for 10 units therefore amounts to ₹10,000.
 */
const FACE_VALUE = 1000;

/** "HH:mm" in the server's local time, which is normally also the user's. */
export const MARKET_HOURS = { start: '09:30', end: '15:30' };

/** Issuers differ in what they call a payout once a year. */
const PAYOUTS_A_YEAR = { Monthly: 12, Quarterly: 4, Annual: 1, Yearly: 1 };

/** `tenure` is in months, `coupon` in percent a year. */
type Row = [
  ISIN: string,
  tenure: number,
  payout: keyof typeof PAYOUTS_A_YEAR,
  coupon: number,
  state?: 'withdrawn',
];

interface IssueSeed extends Omit<Issue, 'displayName' | 'series'> {
  /**
   * The position of a row gives its series number and product code. A withdrawn row stays in the
   * list, because removing it would renumber the series after it.
   */
  rows: Row[];
}

/** The given hour, `days` days from now. */
const at = (now: number, days: number, hour: number) =>
  new Date(addDays(now, days)).setHours(hour, 0, 0, 0);

/**
 * `category` is written by hand and not derived from the dates, so it has to agree with the day
 * offsets: the live issue opened 4 days ago and closes in 10, the upcoming one opens in 9, and the
 * historical one closed 146 days ago.
 */
const seeds = (now: number): IssueSeed[] => [
  {
    product: 'nilgiriipo1',
    ISIN: 'INE0N4H07108',
    issuer: issuers.nilgiri,
    category: 'live',
    opens: at(now, -4, 10),
    closes: at(now, 10, 17),
    rows: [
      ['INE0N4H07116', 24, 'Monthly', 8.65],
      ['INE0N4H07124', 24, 'Annual', 9],
      ['INE0N4H07132', 36, 'Monthly', 8.88],
      ['INE0N4H07140', 36, 'Annual', 9.25],
      ['INE0N4H07157', 60, 'Monthly', 9.11],
      ['INE0N4H07165', 60, 'Annual', 9.5],
    ],
    highlights: ['Secured', 'Anytime Liquidity'],
    more: { rating: 'AA (Stable)', saleTag: 'Open now', soldOutTxt: '38', gnpa: '1.1% / 0.6%' },
  },
  {
    product: 'kaveriipo1',
    ISIN: 'INE0K7V07105',
    issuer: issuers.kaveri,
    category: 'upcoming',
    opens: at(now, 9, 10),
    closes: at(now, 23, 17),
    rows: [
      ['INE0K7V07113', 36, 'Monthly', 9.3],
      ['INE0K7V07121', 36, 'Annual', 9.7],
      ['INE0K7V07139', 60, 'Annual', 9.9],
      ['INE0K7V07147', 120, 'Annual', 10.1, 'withdrawn'],
    ],
    highlights: ['Secured', 'Listed company'],
    more: { rating: 'AA- (Stable)', soldOutTxt: 'NA', gnpa: '2.7% / 1.4%' },
  },
  {
    product: 'deccanipo1',
    ISIN: 'INE0D5C07108',
    issuer: issuers.deccan,
    category: 'historical',
    opens: at(now, -160, 10),
    closes: at(now, -146, 17),
    rows: [
      ['INE0D5C07116', 24, 'Monthly', 10],
      ['INE0D5C07124', 36, 'Yearly', 10.6],
      ['INE0D5C07132', 36, 'Quarterly', 10.2],
      ['INE0D5C07140', 60, 'Yearly', 10.75],
    ],
    highlights: ['Secured', 'Listed on BSE'],
    more: { rating: 'A+ (Stable)', soldOutTxt: '100', gnpa: '1.8% / 0.8%' },
  },
];

/**
 * Must be at least as long as the longest `rows` list; the Nilgiri issue uses all six.
 */
const NUMERALS = ['I', 'II', 'III', 'IV', 'V', 'VI'];

function makeIssue({ rows, ...seed }: IssueSeed): Issue {
  const displayName = `${seed.issuer.name} NCD`;
  return {
    ...seed,
    displayName,
    series: rows.map(([ISIN, tenure, couponType, couponRate, state], index) => {
      // The yield below compounds this many times a year. A monthly coupon of 8.65% gives (1 +
      // 0.0865 / 12) ** 12 - 1, about 9.00%, the same as the 9% annual series of that tenure. With
      // one payout a year the yield equals the coupon.
      const timesAYear = PAYOUTS_A_YEAR[couponType];
      return {
        ISIN,
        product: `${seed.product}s${index + 1}`,
        productName: NUMERALS[index] ?? '',
        displayName: `${displayName} (Series ${NUMERALS[index]})`,
        isActive: state !== 'withdrawn',
        couponType,
        couponRate,
        // Effective annual yield, assuming that coupons are reinvested.
        xirr: roundToPaise(((1 + couponRate / 100 / timesAYear) ** timesAYear - 1) * 100),
        minTenure: tenure,
        maxTenure: tenure,
        principalRepayment: 'At maturity',
        faceValue: FACE_VALUE,
      };
    }),
  };
}

export const publicIssues = (now = Date.now()): Issue[] => seeds(now).map(makeIssue);
