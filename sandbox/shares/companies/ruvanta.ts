/*
 * Holds the seed record of a logistics company that is still listed as live but is sold out.
 */
import type { Company } from './company';

/**
 * `enableInvestButton: false` is what stops orders: `validateOrder` treats it as sold out although
 * the category is `live`. The tagline only says so in words, so both must change when shares are
 * on sale again. There is no `left`, hence the refusal names no remaining quantity. The seeded 186
 * purchases still count in the monthly figure.
 */
export const ruvanta: Company = {
  product: 'RUVANTA',
  ISIN: 'INE9RVT01011',
  name: 'Ruvanta Cold Chain',
  logo: 'ruvanta-cold',
  sector: 'Logistics',
  description:
    'Ruvanta keeps vaccines, ice cream and seafood cold between factory and shop, with 1,150 trucks and 23 warehouses.',
  category: 'live',
  price: 388,
  yearly: 0.16,
  daily: 0.007,
  units: { min: 25, max: 500, step: 25 },
  accounts: {
    shares: 7.5,
    faceValue: 10,
    netWorth: 402,
    years: [
      { revenue: 731, otherIncome: 9, expenses: 633, borrowings: 318, otherLiabilities: 126 },
      { revenue: 640, otherIncome: 7, expenses: 561, borrowings: 297, otherLiabilities: 115 },
      { revenue: 553, otherIncome: 7, expenses: 492, borrowings: 262, otherLiabilities: 98 },
    ],
  },
  holders: { Promoters: 58.8, 'Infrastructure fund': 30.2, Public: 11 },
  board: {
    'Devika Rajagopal': 'Chairperson',
    'Manjit Sodhi': 'Managing Director',
    'Thomas Kurien': 'Independent Director',
  },
  management: { 'Manjit Sodhi': 'Managing Director', 'Pooja Khare': 'Chief Operating Officer' },
  strengths: ['Long contracts with four vaccine makers', 'Warehouses next to all large ports'],
  weaknesses: ['Diesel makes up a quarter of its costs'],
  purchases: 186,
  more: { productTagline: 'Sold out', enableInvestButton: false },
};
