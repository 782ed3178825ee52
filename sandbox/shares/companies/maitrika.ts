/*
 * Holds the seed record of a bank whose shares have moved to the stock exchanges, so it remains as
 * data but can't be ordered.
 */
import type { Company } from './company';

/**
 * Orders are refused because of `category`; `validateOrder` does not look at `shareState`, so
 * changing only that field would not reopen the sale. `otherLiabilities` is about ten times the
 * net worth (21460 against 2140), far more than at the other companies, so don't take it for a
 * slip of a digit. The four holders add up to 100.
 */
export const maitrika: Company = {
  product: 'MAITRIKA',
  ISIN: 'INE9MTR01010',
  name: 'Maitrika Small Finance Bank',
  logo: 'maitrika-bank',
  sector: 'Banking',
  description:
    'Maitrika lends to small shops, dairies and workshops through 610 branches in the east of India. Its shares have been traded on the stock exchanges since its IPO.',
  category: 'historical',
  price: 512,
  yearly: 0.19,
  daily: 0.011,
  units: { min: 25, max: 1000, step: 25 },
  accounts: {
    shares: 10.6,
    faceValue: 10,
    netWorth: 2140,
    years: [
      {
        revenue: 2410,
        otherIncome: 285,
        expenses: 2138,
        borrowings: 1930,
        otherLiabilities: 21460,
      },
      {
        revenue: 2085,
        otherIncome: 240,
        expenses: 1842,
        borrowings: 1810,
        otherLiabilities: 18320,
      },
      {
        revenue: 1760,
        otherIncome: 196,
        expenses: 1570,
        borrowings: 1645,
        otherLiabilities: 15200,
      },
    ],
  },
  holders: { Promoters: 39.6, 'Mutual funds': 24.1, 'Foreign investors': 15.8, Public: 20.5 },
  board: {
    'Sabyasachi Ghoshal': 'Chairman, Independent Director',
    'Anindita Mohanty': 'Managing Director and CEO',
    'Peter Lakra': 'Independent Director',
  },
  management: {
    'Anindita Mohanty': 'Managing Director and CEO',
    'Ratan Kedia': 'Chief Financial Officer',
  },
  strengths: ['Deposits grow faster than loans'],
  weaknesses: ['Small borrowers suffer first when harvests fail'],
  purchases: 0,
  more: { shareState: 'listed' },
};
