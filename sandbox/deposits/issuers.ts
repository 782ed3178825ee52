/** A bank or finance company that takes deposits. */
export interface Issuer {
  /** The code of its offer. */
  code: string;
  /**
   * Also determines the logo's file name, so a new name needs a picture to match: "Sahyadri Bank"
   * looks for `logos/sahyadri-bank.png`.
   */
  name: string;
  /**
   * Decides how an offer is presented. A bank is shown as insured, with a lock-in of 7 days; an
   * `nbfc` is shown with its rating and a lock-in of 3 months.
   */
  kind: 'bank' | 'nbfc';
  /** Credit rating. Finance companies only, since their deposits are not insured. */
  rating?: string;
  /** Tenure and annual rate in percent, most popular first. */
  rates: [months: number, returns: number][];
  /** Extra percentage points for senior citizens and for women. */
  seniors: number;
  /**
   * Added on top of `seniors`, not instead of it: 60 months at Satluj give a senior woman 8.5 +
   * 0.5 + 0.1 = 9.1. Where it is absent, the offer has no benefit for women.
   */
  women?: number;
  /**
   * Passed on as the offer's `minAmt`. `newDeposit` doesn't compare the amount with it.
   */
  minimum: number;
  /**
   * The offer's tag line. It is fixed text, so claims about rates or tenures in it don't follow a
   * change to `rates`: "after only 15 months" relies on the row for 15.
   */
  pitch: string;
  /**
   * Becomes the second of the offer's three tags, between the insurance or rating and "RBI
   * regulated".
   */
  feature: string;
  /**
   * Absent for an offer that is live. An upcoming offer still counts as active and has a deep
   * link, while a historical one has neither. Both go without the reasons to invest. `issuerOf`
   * and `rateOf` ignore the state.
   */
  state?: 'upcoming' | 'historical';
}

/** In the order in which the app lists them. */
export const ISSUERS: Issuer[] = [
  {
    code: 'UTKSIN',
    name: 'Uttarkashi Small Finance Bank',
    kind: 'bank',
    rates: [
      [24, 8.7],
      [36, 8.25],
      [12, 8],
      [60, 7.75],
      [18, 8.25],
      [6, 7],
    ],
    seniors: 0.5,
    minimum: 5000,
    pitch: 'Our highest rate, insured by DICGC',
    feature: 'Interest every month',
  },
  {
    code: 'SURYIN',
    name: 'Suryamukhi Small Finance Bank',
    kind: 'bank',
    rates: [
      [30, 8.4],
      [60, 8.2],
      [12, 7.9],
      [24, 8.15],
      [36, 8.1],
    ],
    seniors: 0.5,
    minimum: 5000,
    pitch: 'High rates for two to five years',
    feature: 'Easy withdrawal',
  },
  {
    code: 'SMCBIN',
    name: 'Sarovar Mercantile Co-operative Bank',
    kind: 'bank',
    rates: [
      [24, 8.3],
      [12, 8.05],
      [36, 8.1],
    ],
    seniors: 0.5,
    minimum: 10_000,
    pitch: 'A co-operative bank with 90 years of history',
    feature: 'Insured by DICGC',
  },
  {
    code: 'NILSIN',
    name: 'Nilgiri Small Finance Bank',
    kind: 'bank',
    rates: [
      [15, 8.25],
      [24, 8.1],
      [12, 7.75],
      [60, 7.5],
    ],
    seniors: 0.5,
    minimum: 5000,
    pitch: 'Good interest after only 15 months',
    feature: 'Short tenure',
  },
  {
    code: 'STFCIN',
    name: 'Satluj Transport Finance Company',
    kind: 'nbfc',
    rating: 'AA+',
    rates: [
      [36, 8.4],
      [60, 8.5],
      [24, 8],
      [12, 7.65],
      [18, 7.8],
    ],
    seniors: 0.5,
    women: 0.1,
    minimum: 10_000,
    pitch: 'Extra interest for women and seniors',
    feature: 'Women earn more',
  },
  {
    code: 'BJFLIN',
    name: 'Bijoy Finance',
    kind: 'nbfc',
    rating: 'AAA',
    rates: [
      [36, 7.8],
      [60, 7.85],
      [24, 7.5],
      [12, 7.2],
      [15, 7.3],
    ],
    seniors: 0.35,
    minimum: 15_000,
    pitch: 'Highest credit rating for 12 years running',
    feature: 'Highest rating',
  },
  {
    code: 'VARDIN',
    name: 'Vindhyachal Agricultural and Rural Development Finance Corporation',
    kind: 'nbfc',
    rating: 'AA',
    rates: [
      [36, 8.6],
      [24, 8.4],
      [12, 8.1],
    ],
    seniors: 0.25,
    minimum: 20_000,
    pitch: 'Your deposit funds farms and small dairies',
    feature: 'Rural lending',
  },
  {
    code: 'KNHFIN',
    name: 'Konark Housing Finance',
    kind: 'nbfc',
    rating: 'AAA',
    rates: [
      [36, 7.6],
      [60, 7.7],
      [24, 7.45],
      [12, 7.15],
    ],
    seniors: 0.25,
    minimum: 10_000,
    pitch: 'Backed by home loans',
    feature: 'Highest rating',
  },
  {
    code: 'SAHBIN',
    name: 'Sahyadri Bank',
    kind: 'bank',
    rates: [
      [12, 6.8],
      [15, 6.95],
      [24, 6.75],
      [36, 6.6],
      [60, 6.5],
    ],
    seniors: 0.5,
    minimum: 10_000,
    pitch: 'A large private bank with 3,100 branches',
    feature: 'Tax-saving option',
  },
  {
    code: 'MGCFIN',
    name: 'Meghdoot Capital',
    kind: 'nbfc',
    rating: 'AA-',
    rates: [
      [24, 8.75],
      [12, 8.3],
    ],
    seniors: 0.25,
    minimum: 25_000,
    pitch: 'Opens for deposits next month',
    feature: 'New',
    state: 'upcoming',
  },
  {
    code: 'DGSBIN',
    name: 'Dakshin Gram Small Finance Bank',
    kind: 'bank',
    rates: [[12, 8.5]],
    seniors: 0.5,
    minimum: 5000,
    pitch: 'A festive offer that has ended',
    feature: 'Festive rate',
    state: 'historical',
  },
];

/**
 * Matches the exact code, including case, and returns the first match, so codes must be unique.
 * Callers have to handle undefined: the portfolio leaves out name and logo, and `depositsOf` drops
 * the booking.
 */
export const issuerOf = (code: string): Issuer | undefined =>
  ISSUERS.find((issuer) => issuer.code === code);

/** Percent a year; undefined for a tenure that isn't offered. */
export const rateOf = ({ rates }: Issuer, tenure: number): number | undefined =>
  rates.find(([months]) => months === tenure)?.[1];

/** The tenure with the highest rate. */
export const bestTenure = ({ rates }: Issuer): number =>
  rates.reduce((best, row) => (row[1] > best[1] ? row : best))[0];
