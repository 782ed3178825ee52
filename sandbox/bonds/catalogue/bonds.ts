/*
 * Builds the sandbox's bond offers from short seeds. A seed holds the terms, the stock and the
 * yield; payments, issue date, price and accrued interest are derived from these, so they agree
 * with each other. Maturities are computed from the current time, which keeps each bond at a
 * similar stage of its life whenever the sandbox runs. Price and accrued interest are functions of
 * a day, worked out when called.
 */
import { dayOf } from '../../calendar';
import { roundToPaise } from '../../money';
import { addDays, addMonths, yearly } from '../calendar';
import { accruedInterest, paymentsOf, presentValue, type Terms, totalOf } from '../payments';
import * as issuers from './issuers';
import type { Offer } from './offer';

/**
 * Extends the payment terms, so a seed can be passed straight to the payment functions. The
 * optional order limits have defaults in makeOffer.
 */
interface BondSeed
  extends Terms,
    Pick<Offer, 'product' | 'ISIN' | 'issuer' | 'category' | 'sold' | 'forSale' | 'more'>,
    Partial<Pick<Offer, 'minUnits' | 'stepSize' | 'maxAmt'>> {
  /** Annual yield to the buyer, in percent. The daily price is derived from it. */
  annualYield: number;
}

/**
 * Keyed by the months between two payouts, the `every` of a seed.
 */
const PAYOUTS = { 1: 'Monthly', 3: 'Quarterly', 6: 'Half-yearly', 12: 'Annual' };

/**
 * A function, not a constant, so that dates follow `now`. On 2027-02-20 the first bond's 17 months
 * lead to 2028-07-20; 18 March of that year is too early, so it matures on 2029-03-18. Keep days
 * at 28 or below, since makeOffer counts back in months and later days can overflow.
 */
const seeds = (now: number): BondSeed[] => [
  {
    product: 'deccan2',
    ISIN: 'INE0D5C07017',
    issuer: issuers.deccan,
    category: 'live',
    faceValue: 10_000,
    coupon: 10.4,
    every: 1,
    tenure: 36,
    matures: yearly('03-18', 17, now),
    annualYield: 10.95,
    sold: 42,
    forSale: 1200,
    more: {
      rating: 'A+ (Stable)',
      securityCover: '1.2x',
      tagLine: 'A second income, every month',
      saleTag: 'Popular',
      highlights: [{ text: 'Monthly income' }, { text: 'Anytime Liquidity' }],
    },
  },
  {
    product: 'kaveri1',
    ISIN: 'INE0K7V07022',
    issuer: issuers.kaveri,
    category: 'live',
    faceValue: 1000,
    coupon: 9.9,
    every: 3,
    tenure: 60,
    matures: yearly('08-28', 28, now),
    annualYield: 10.25,
    minUnits: 10,
    stepSize: 10,
    sold: 63,
    forSale: 24_000,
    more: {
      rating: 'AA- (Stable)',
      securityCover: '1.1x',
      tagLine: 'From a listed company, starting at about ₹10,000',
      highlights: [{ text: 'Listed company' }, { text: 'Anytime Liquidity' }],
    },
  },
  {
    product: 'suvarna3',
    ISIN: 'INE0S3G07016',
    issuer: issuers.suvarna,
    category: 'live',
    faceValue: 100_000,
    coupon: 11.1,
    every: 6,
    tenure: 24,
    matures: yearly('11-10', 9, now),
    annualYield: 11.6,
    sold: 97,
    forSale: 14,
    more: {
      rating: 'A (Stable)',
      securityCover: '1.25x',
      tagLine: 'Backed by gold',
      saleTag: 'Selling out fast',
      highlights: [{ text: 'Secured by gold' }, { text: 'Short tenure' }],
    },
  },
  {
    product: 'nilgiri1',
    ISIN: 'INE0N4H07033',
    issuer: issuers.nilgiri,
    category: 'live',
    faceValue: 100_000,
    coupon: 9.85,
    every: 12,
    tenure: 60,
    matures: yearly('06-05', 31, now),
    annualYield: 10.1,
    maxAmt: 20_000_000,
    sold: 28,
    forSale: 900,
    more: {
      rating: 'AA (Stable)',
      securityCover: '1.1x',
      tagLine: 'Quoted for you by the exchange’s RFQ desk',
      userInRfqCug: true,
    },
  },
  {
    product: 'godavari1',
    ISIN: 'INE0G2S07017',
    issuer: issuers.godavari,
    category: 'live',
    faceValue: 10_000,
    coupon: 10.6,
    every: 3,
    tenure: 48,
    matures: yearly('01-22', 33, now),
    annualYield: 10.8,
    sold: 55,
    forSale: 3000,
    more: {
      rating: 'A+ (Stable)',
      securityCover: '1.3x',
      tagLine: 'Power from the sun, income each quarter',
      source: 'kivoeasy',
      highlights: [{ text: 'Green bond' }],
    },
  },
  {
    product: 'setuptc1',
    ISIN: 'INE0T8M15015',
    issuer: issuers.setu,
    category: 'live',
    faceValue: 100_000,
    coupon: 11.5,
    every: 1,
    tenure: 30,
    matures: yearly('07-17', 11, now),
    repaysInParts: true,
    annualYield: 12,
    sold: 100,
    forSale: 0,
    more: {
      rating: 'A- (SO)',
      tagLine: 'Principal and interest every month',
      highlights: [{ text: 'Short tenure' }, { text: 'Anytime Liquidity' }],
    },
  },
  {
    product: 'brahmaputra1',
    ISIN: 'INE0B9V07011',
    issuer: issuers.brahmaputra,
    category: 'upcoming',
    faceValue: 1000,
    coupon: 8.95,
    every: 12,
    tenure: 84,
    matures: addMonths(addDays(dayOf(now), 12), 84),
    annualYield: 8.95,
    minUnits: 10,
    stepSize: 10,
    sold: 0,
    forSale: 500_000,
    // These documents are only published once the bond is issued.
    more: { ratingRationaleUrl: undefined, companyFinancialsLink: undefined },
  },
  {
    product: 'narmada1',
    ISIN: 'INE0N7A07023',
    issuer: issuers.narmada,
    category: 'historical',
    faceValue: 10_000,
    coupon: 10.75,
    every: 3,
    tenure: 42,
    matures: yearly('09-24', 8, now),
    annualYield: 11.3,
    sold: 100,
    forSale: 0,
    more: { rating: 'A- (Stable)', securityCover: '1.4x', tagLine: 'Secured by stored crops' },
  },
];

/**
 * Formatted in UTC like the dates themselves; a local zone west of it could show the previous
 * month for the first day of one.
 */
const monthAndYear = (day: number) =>
  new Date(day).toLocaleDateString('en-US', { month: 'short', year: 'numeric', timeZone: 'UTC' });

/**
 * The yield is split off because it is no field of an offer. It lives on in the price and as
 * `xirr`.
 */
function makeOffer({ annualYield, ...seed }: BondSeed): Offer {
  const { issuer, matures, every, repaysInParts } = seed;
  const payments = paymentsOf(seed);
  // Counted back from maturity: 36 months before 2029-03-18 is 2026-03-18. For the upcoming bond
  // this gives a day about 12 days ahead.
  const issued = addMonths(matures, -seed.tenure);
  const payouts = PAYOUTS[every];
  // The seed is spread after the defaults, so its own limits win, and before the derived fields.
  // Extras follow the same rule: those of the seed come last and can replace a default or blank
  // out a document link.
  return {
    minUnits: 1,
    stepSize: 1,
    maxAmt: 5_000_000,
    ...seed,
    productType: 'bonds',
    displayName: `${issuer.name} ${monthAndYear(matures)}`,
    issued,
    payments,
    // Discounts the payments still to come at the seed's yield. The price therefore moves from day
    // to day, and a yield above the coupon pushes it below what the coupon alone would suggest.
    priceOn(day) {
      const from = dayOf(day);
      // Nothing has accrued before the issue, so an upcoming bond costs its face value.
      if (from < issued) return seed.faceValue;
      // Strictly later: a payment due on the day itself no longer belongs to the buyer.
      const flows = payments
        .filter(({ time }) => time > from)
        .map((payment) => ({ time: payment.time, amount: totalOf(payment) }));
      return roundToPaise(presentValue(flows, annualYield, from));
    },
    // Cut to the start of the day, as in priceOn, so both figures refer to the same moment.
    accruedOn: (day) => accruedInterest(seed, dayOf(day)),
    more: {
      xirr: annualYield,
      couponType: payouts,
      listing: payouts,
      principalRepayment: repaysInParts ? payouts : 'At maturity',
      issueCategory: 'Senior secured',
      ...seed.more,
    },
  };
}

/**
 * One `now` serves all seeds, so the offers of a call share the same reference day.
 */
export const bondOffers = (now: number): Offer[] => seeds(now).map(makeOffer);
