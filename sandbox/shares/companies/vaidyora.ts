/*
 * Holds the seed record of a diagnostics company that is announced but not yet on sale.
 */
import type { Company } from './company';

/**
 * `validateOrder` refuses orders while the category is `upcoming`, without reading
 * `isProductAvailable`, so opening the sale takes a change of both. Limits and discounts are
 * filled in already and cover 5 to 500 without a gap. "Hardly any debt" stands for borrowings of
 * 55 against a net worth of 308, about 18%.
 */
export const vaidyora: Company = {
  product: 'VAIDYORA',
  ISIN: 'INE9VDY01011',
  name: 'Vaidyora Diagnostics',
  logo: 'vaidyora-diagnostics',
  sector: 'Healthcare',
  description:
    'Vaidyora runs 84 laboratories and 1,900 collection centres, and sends most reports to the phone within a day.',
  category: 'upcoming',
  price: 1525,
  yearly: 0.2,
  daily: 0.007,
  units: { min: 5, max: 500, step: 5 },
  ladder: [
    [5, 49, 0],
    [50, 500, 0.02],
  ],
  accounts: {
    shares: 2.6,
    faceValue: 10,
    netWorth: 308,
    years: [
      { revenue: 417, otherIncome: 6, expenses: 326, borrowings: 55, otherLiabilities: 88 },
      { revenue: 362, otherIncome: 5, expenses: 290, borrowings: 62, otherLiabilities: 79 },
      { revenue: 318, otherIncome: 5, expenses: 259, borrowings: 71, otherLiabilities: 70 },
    ],
  },
  holders: { 'Dr. Ashok Vaidya and family': 66.5, 'Healthcare fund': 28.5, Public: 5 },
  board: {
    'Dr. Ashok Vaidya': 'Chairman and Founder',
    'Dr. Leena Mascarenhas': 'Medical Director',
    'Suresh Agarwal': 'Independent Director',
  },
  management: {
    'Nandita Vaidya': 'Chief Executive Officer',
    'Imtiaz Ansari': 'Chief Financial Officer',
  },
  strengths: ['High margins and hardly any debt', 'Known and trusted in Gujarat and Rajasthan'],
  weaknesses: ['Online laboratories undercut its prices'],
  purchases: 0,
  more: { isProductAvailable: false },
};
