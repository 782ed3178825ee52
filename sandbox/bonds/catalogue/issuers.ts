/** A bond issuer. All of them are fictional. */
export interface Issuer {
  /**
   * Also builds the titles of public issues: makeIssue turns "Kaveri Vehicle Finance" into "Kaveri
   * Vehicle Finance NCD", so renaming an issuer renames its issues and their series too.
   */
  name: string;
  /** File name of the logo. */
  logo: string;
  /**
   * Plain prose whose figures often return in `strengths` or in the fields below, so a changed
   * number has to be changed in each place.
   */
  description: string;
  /** An entry may start with a title and a colon. */
  strengths: string[];
  /**
   * Assets under management as display text, not a number. "Cr" is crore, ten million rupees, so
   * "₹3,860 Cr" stands for 38.6 billion rupees. Left out where the issuer has no loan book to
   * report.
   */
  aum?: string;
  /**
   * Display text in the same form as `aum`. Optional in the type, although each issuer below sets
   * it.
   */
  netWorth?: string;
  /** Listed companies only. */
  marketCap?: string;
  /**
   * Display text for one year's profit. It can be missing, as for the Brahmaputra corporation, so
   * readers have to cope with undefined.
   */
  profitAfterTax?: string;
  /** Gross non-performing assets; empty for non-lenders. */
  gnpa?: string;
  /** Logo file names of other lenders and investors. */
  lenders?: string[];
}

/**
 * Issuer of the closed public issue in issues.ts. `lenders` is a selection: the text speaks of 31
 * banks and funds, but three logos are listed, so its length must not be used as the number of
 * lenders. The `gnpa` of 1.8% is also the first figure of the pair that the issue shows.
 */
export const deccan: Issuer = {
  name: 'Deccan Growth Finance',
  logo: 'deccan-growth',
  description:
    'Deccan Growth Finance lends to shops, workshops and small factories in Telangana, Karnataka and Maharashtra. Its 214 branches know their customers in person, and four out of five loans are secured by property.',
  strengths: [
    'Secured lending: 81% of its loans are backed by residential or commercial property',
    'Profitable since 2016: Profits have grown every year but one',
    'Well capitalised: Its capital ratio of 26% is far above the 15% that the RBI requires',
    'Many lenders: It borrows from 31 banks and funds, and none provides more than 9%',
  ],
  aum: '₹3,860 Cr',
  netWorth: '₹912 Cr',
  profitAfterTax: '₹104 Cr',
  gnpa: '1.8%',
  lenders: ['sahyadri-bank', 'coromandel-ventures', 'indus-pension'],
};

/**
 * Issuer of the upcoming public issue, and the only one here with a `marketCap`, in line with the
 * listing on BSE and NSE that its text mentions. Its `gnpa` of 2.7% is repeated in the seed of
 * that issue, so the two have to change together.
 */
export const kaveri: Issuer = {
  name: 'Kaveri Vehicle Finance',
  logo: 'kaveri-vehicle',
  description:
    'Kaveri Vehicle Finance has lent to truck and bus owners for 34 years. Most of its customers own one to five vehicles and buy them second-hand. It is listed on BSE and NSE.',
  strengths: [
    'Three decades in one business: It has lived through five downturns of the truck market',
    'Listed company: Its accounts and its share price are public',
    'Quick to recover: Vehicles of customers who stop paying are sold within 60 days on average',
  ],
  aum: '₹18,450 Cr',
  netWorth: '₹3,270 Cr',
  marketCap: '₹6,140 Cr',
  profitAfterTax: '₹421 Cr',
  gnpa: '2.7%',
  lenders: ['sahyadri-bank', 'vindhya-mutual-fund', 'indus-pension', 'malabar-life'],
};

/**
 * The loan limit leaves a cushion: at three quarters, a loan of ₹75 stands against gold worth
 * ₹100, so the gold can lose a quarter of its price before the loan is uncovered. The `gnpa` of
 * 0.9% counts overdue loans, while the 0.1% in the strengths counts loans written off, so the two
 * figures do not contradict each other.
 */
export const suvarna: Issuer = {
  name: 'Suvarna Gold Loans',
  logo: 'suvarna-gold',
  description:
    'Suvarna Gold Loans lends against gold jewellery in 480 branches in Kerala and Tamil Nadu. A loan runs for seven months on average and covers at most three quarters of the gold.',
  strengths: [
    'Backed by gold: Every loan is covered by jewellery in its own vaults',
    'Short loans: Within seven months most of the money has come back',
    'Hardly any losses: Less than 0.1% of its loans were written off last year',
  ],
  aum: '₹2,140 Cr',
  netWorth: '₹468 Cr',
  profitAfterTax: '₹61 Cr',
  gnpa: '0.9%',
  lenders: ['malabar-life', 'sahyadri-bank'],
};

/**
 * Issuer of the live public issue. The two loan-to-value figures are one fact told twice: a loan
 * of 57% of the home's value means that the home is worth 1 / 0.57, or about 1.75 times, the loan.
 * Change both together.
 */
export const nilgiri: Issuer = {
  name: 'Nilgiri Housing Finance',
  logo: 'nilgiri-housing',
  description:
    'Nilgiri Housing Finance helps families with an income below ₹50,000 a month to buy or build their first home. The average loan is ₹11 lakh and covers 57% of the value of the home.',
  strengths: [
    'First homes: People pay for the home they live in before anything else',
    'Low loan to value: On average a home is worth 1.75 times the loan on it',
    'Strong owners: Two pension funds hold 62% of the company',
  ],
  aum: '₹9,730 Cr',
  netWorth: '₹2,015 Cr',
  profitAfterTax: '₹238 Cr',
  gnpa: '1.1%',
  lenders: ['indus-pension', 'vindhya-mutual-fund', 'sahyadri-bank'],
};

/**
 * The text describes a pool of loans held by a trust, while `aum`, `netWorth` and the other
 * figures belong to the company. Cover of 18% means loans of ₹118 for every ₹100 of certificates,
 * so about 15% of the pool (18 / 118) can fail before the certificates are uncovered. It has no
 * `lenders`.
 */
export const setu: Issuer = {
  name: 'Setu Microcredit',
  logo: 'setu-microcredit',
  description:
    'Setu Microcredit lends to groups of women who run small businesses in Bihar and Odisha. This certificate gives you a share in a pool of 41,200 of its loans, which a trust holds for the investors.',
  strengths: [
    'Spread over 41,200 loans: The largest one makes up less than 0.01% of the pool',
    'Extra cover: The loans in the pool are worth 18% more than the certificates',
    'Money comes back every month: Principal is repaid from the first month on',
  ],
  aum: '₹1,290 Cr',
  netWorth: '₹301 Cr',
  profitAfterTax: '₹29 Cr',
  gnpa: '2.2%',
};

/**
 * Sells power instead of lending, hence no `aum` and an empty `gnpa`. Code that shows these
 * figures has to treat an empty string like a missing one.
 */
export const godavari: Issuer = {
  name: 'Godavari Solar Power',
  logo: 'godavari-solar',
  description:
    'Godavari Solar Power runs eleven solar parks with 640 MW in Andhra Pradesh and Rajasthan. Its power is sold for 25 years at fixed prices, mostly to state utilities.',
  strengths: [
    'Long contracts: The price of its power is fixed until 2044 on average',
    'Built and running: All eleven parks have produced power for at least two years',
  ],
  netWorth: '₹1,180 Cr',
  profitAfterTax: '₹96 Cr',
  gnpa: '',
  lenders: ['indus-pension', 'coromandel-ventures'],
};

/**
 * The sparsest entry: one strength and neither profit, `gnpa` nor lenders. It also has by far the
 * longest name, so it shows how a layout copes with long titles and missing figures.
 */
export const brahmaputra: Issuer = {
  name: 'Brahmaputra Valley Infrastructure and Rural Development Finance Corporation',
  logo: 'brahmaputra-valley',
  description:
    'The corporation finances roads, cold stores and water supply in the eight states of the north-east. The Union government holds 51% of its shares.',
  strengths: ['Owned by the state: The Union government holds 51% of the shares'],
  aum: '₹5,320 Cr',
  netWorth: '₹1,460 Cr',
};

/**
 * Grain worth 1.4 times the loans means that a loan comes to about 71% of the crop that secures it
 * (1 / 1.4).
 */
export const narmada: Issuer = {
  name: 'Narmada Agri Finance',
  logo: 'narmada-agri',
  description:
    'Narmada Agri Finance lends to farmers and grain traders in Madhya Pradesh and Gujarat, against stored crops and tractors.',
  strengths: [
    'Crops as security: Grain worth 1.4 times the loans lies in inspected warehouses',
    'Two harvests a year: Most loans are repaid right after the next harvest',
  ],
  aum: '₹1,710 Cr',
  netWorth: '₹395 Cr',
  profitAfterTax: '₹41 Cr',
  gnpa: '2.4%',
  lenders: ['sahyadri-bank'],
};

/** Matches how the app's own copy describes this issuer. */
export const parvelFinancial: Issuer = {
  name: 'Parvel Financial',
  logo: 'parvel-financial',
  description:
    'Parvel Financial is a non-banking financial company (NBFC) that lends to individuals and small businesses. It is registered with the RBI as a systemically important NBFC.',
  strengths: [
    'Principal is protected in full at maturity',
    'Secured by a charge on loans of the issuer',
    'Listed on BSE and rated A+ with a stable outlook',
    'Capital ratio of 34%, more than twice what the RBI requires',
  ],
  aum: '₹7,941 Cr',
  netWorth: '₹3,218 Cr',
  profitAfterTax: '₹225 Cr',
  gnpa: '2.6%',
};
