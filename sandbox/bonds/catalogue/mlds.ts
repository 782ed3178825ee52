/*
 * Turns the seeds of the market-linked debentures into offers that share one model with ordinary
 * bonds. Each debenture has a single payment, at maturity, that returns the face value together
 * with the interest. Price and payment hang on the same moment, so the price drops to zero exactly
 * when the money is paid out. All three share the same issuer object.
 */
import type { AssetRecord } from '@/api/bondRecords';
import { dayOf } from '../../calendar';
import { addMonths, yearly } from '../calendar';
import { parvelFinancial } from './issuers';
import type { Offer } from './offer';

/**
 * Rupees per unit, so the maximum order of 20,000,000 below allows 200 units.
 */
const FACE_VALUE = 100_000;

interface MldSeed
  extends Pick<
    Offer,
    'product' | 'ISIN' | 'displayName' | 'category' | 'issued' | 'matures' | 'sold'
  > {
  /**
   * Share of the index's rise that is passed on: 1.5 turns a rise of 10% into 15%, within the
   * minimum and maximum returns.
   */
  multiplier: number;
  /** Percent over the whole tenure. */
  minReturns: number;
  /**
   * Upper limit in percent, also over the whole tenure and not per year.
   */
  maxReturns: number;
  /** Set once matured. Both seeded maturity dates were holidays, so the payout came earlier. */
  paid?: { on: string; returns: number };
  /**
   * Units on sale today; makeOffer takes 0 when it is left out, as for the matured ones.
   */
  forSale?: number;
  /**
   * Spread last in makeOffer, so a field given here replaces the default of the same name.
   */
  more: Partial<AssetRecord>;
}

/**
 * Only the live debenture has dates that move with `now`. The matured ones keep fixed dates, which
 * Date.parse reads as midnight UTC.
 */
const seeds = (now: number): MldSeed[] => [
  {
    product: 'mld4',
    ISIN: 'INE0PVF07077',
    displayName: 'Balanced MLD Series II',
    category: 'live',
    issued: addMonths(dayOf(now), -1),
    matures: yearly('02-27', 20, now),
    multiplier: 1,
    minReturns: 14,
    maxReturns: 30,
    sold: 35,
    forSale: 400,
    more: {
      rating: 'PP-MLD A+ Stable',
      tagLine: 'At least 14%, even if the Nifty falls',
      saleTag: 'New',
    },
  },
  {
    product: 'mld3',
    ISIN: 'INE0PVF07044',
    displayName: "Parvel 1.5x Nifty Accelerator MLD Apr' 26",
    category: 'historical',
    issued: Date.parse('2024-02-01'),
    matures: Date.parse('2026-04-03'),
    multiplier: 1.5,
    minReturns: 0,
    maxReturns: 33,
    paid: { on: '2026-04-02', returns: 22.4 },
    sold: 100,
    more: { rating: 'CRISIL A+ Stable', tagLine: '1.5 times the rise of the Nifty 50' },
  },
  {
    product: 'mld2',
    ISIN: 'INE0PVF07028',
    displayName: 'Balanced MLD',
    category: 'historical',
    issued: Date.parse('2023-08-11'),
    matures: Date.parse('2025-08-31'),
    multiplier: 1,
    minReturns: 14,
    maxReturns: 30,
    paid: { on: '2025-08-29', returns: 30 },
    sold: 100,
    more: { rating: 'CARE PP-MLD A+ Stable', tagLine: 'The rise of the Nifty, without its fall' },
  },
];

/**
 * The actual return, once known, wins over the minimum: "mld3" pays 22.4% of 100,000, so 22,400 in
 * interest, while "mld4" counts on 14,000 for now. A final return of 0 would be kept as well,
 * since `??` only replaces a missing value.
 */
function makeOffer({ paid, forSale = 0, more, ...seed }: MldSeed): Offer {
  const { multiplier, minReturns, maxReturns, matures } = seed;
  // Until the final index level is fixed, only the minimum return is certain.
  const interest = (FACE_VALUE * (paid?.returns ?? minReturns)) / 100;
  // The real payout day takes precedence over the nominal maturity: "mld3" matures on 3 April but
  // was paid on 2 April.
  const time = paid ? Date.parse(paid.on) : matures;
  return {
    ...seed,
    productType: 'mld',
    issuer: parvelFinancial,
    faceValue: FACE_VALUE,
    payments: [{ time, interest, principal: FACE_VALUE }],
    // Holds at face value until the payout and is zero from that moment on, when the money counts
    // as a past payment instead.
    priceOn: (day) => (day < time ? FACE_VALUE : 0),
    // Interest is only paid at maturity, so a buyer never owes a seller any accrued part.
    accruedOn: () => 0,
    minUnits: 1,
    stepSize: 1,
    maxAmt: 20_000_000,
    forSale,
    more: {
      multiplier,
      minReturns,
      maxReturns,
      principalRepayment: '100% at maturity',
      listing: 'At maturity',
      couponType: 'At maturity',
      highlights: [
        { text: 'Anytime Liquidity' },
        { text: '100% principal protection' },
        { text: `${multiplier}x Nifty 50` },
      ],
      ...more,
    },
  };
}

export const mldOffers = (now: number): Offer[] => seeds(now).map(makeOffer);
