/*
 * Holds the seed record of a commodity exchange that is on sale, with nearly all optional parts of
 * a company filled in. Its texts repeat figures that are stored elsewhere in the record or in
 * another company's record, so they have to be changed together. The accounts feed the annual
 * reports and the results news, and the long `overview` becomes the last paragraph of the news
 * article.
 */
import type { Company } from './company';

/**
 * The offer text, "50 shares or more" for "2% less", restates the second row of `ladder`, which
 * starts at 50 with 0.02; nothing derives one from the other. The rows join without gaps and cover
 * `min` to `max`, 10 to 1000. `crossSellProducts` refers to other securities by product code, and
 * the claim about Ondira matches its accounts: 488 after 367 is growth of 33%. The holders add up
 * to 100.
 */
export const kelvara: Company = {
  product: 'KELVARA',
  ISIN: 'INE9KLV01013',
  name: 'Kelvara Commodity Exchange',
  logo: 'kelvara-exchange',
  sector: 'Financial Services',
  description:
    'Kelvara runs the electronic exchange on which farmers, traders and mills across India hedge the prices of spices, pulses and cotton. It earns a fee on every contract that is traded.',
  overview:
    'The exchange opened in 2009 and has 640 members today. It also owns the warehouses against whose receipts its contracts are settled, which makes up a fifth of its revenue. The company has told its shareholders that it is preparing an IPO, but has not filed any papers.',
  category: 'live',
  price: 1180,
  yearly: 0.22,
  daily: 0.006,
  units: { min: 10, max: 1000, step: 5 },
  ladder: [
    [10, 49, 0],
    [50, 199, 0.02],
    [200, 1000, 0.035],
  ],
  accounts: {
    shares: 4.95,
    faceValue: 10,
    netWorth: 1243,
    years: [
      { revenue: 612, otherIncome: 74, expenses: 371, borrowings: 0, otherLiabilities: 418 },
      { revenue: 524, otherIncome: 66, expenses: 336, borrowings: 0, otherLiabilities: 372 },
      { revenue: 437, otherIncome: 59, expenses: 301, borrowings: 0, otherLiabilities: 344 },
      { revenue: 389, otherIncome: 52, expenses: 284, borrowings: 20, otherLiabilities: 309 },
    ],
  },
  holders: {
    'Banks and insurers': 46.3,
    'Foreign investors': 21.8,
    'Founders and employees': 14.6,
    Public: 17.3,
  },
  board: {
    'Vasudha Raghunathan': 'Chairperson, Independent Director',
    'Harish Bhonsle': 'Managing Director and CEO',
    'Anil Tharakan': 'Independent Director',
    'Farida Merchant': 'Shareholder Director',
  },
  management: {
    'Harish Bhonsle': 'Managing Director and CEO',
    'Sunita Deshpande': 'Chief Financial Officer',
    'Prakash Ooralikal': 'Chief Technology Officer',
    'Gauri Malhotra': 'Head of Compliance',
  },
  strengths: [
    'Leads the trade in spices, with more than half of all contracts',
    'No debt, and a third of its income left as profit',
    'Warehouses bring fees that do not depend on trading',
  ],
  weaknesses: [
    'The regulator can suspend trading in a commodity at any time',
    'Two larger exchanges could enter its contracts',
  ],
  purchases: 412,
  more: {
    productTagline: 'Most bought',
    offerOnShare: { enable: true, text: 'Buy 50 shares or more and pay 2% less for each' },
    crossSellProducts: [
      {
        title: 'Kelvara in a basket',
        description: 'With two more growing companies',
        product: 'GROWTHBASKET',
      },
      {
        title: 'Ondira Cloud Software',
        description: 'Revenue up by a third in a year',
        product: 'ONDIRA',
      },
    ],
  },
};
