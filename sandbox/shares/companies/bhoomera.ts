/*
 * Holds the seed record of a consumer goods company that is on sale but has little stock left. It
 * contains no logic: order validation reads its limits, and the annual reports and results news
 * draw on its accounts.
 */
import type { Company } from './company';

/**
 * `left` is stricter than `max` here: an order of 1500 units is below 5000 but is refused, because
 * only 1200 are left. `accounts.years` runs from newest to oldest, since a report's year is worked
 * out from its position, so a new year must go first. The weakness about debt rests on borrowings
 * of 640 against a net worth of 1010, about 63%.
 */
export const bhoomera: Company = {
  product: 'BHOOMERA',
  ISIN: 'INE9BHM01019',
  name: 'Bhoomera Foods and Agro Processing Company',
  logo: 'bhoomera-foods',
  sector: 'Consumer Goods',
  description:
    'Bhoomera mills flour, pulses and spices in seven plants and sells them under its own brand in 2.1 lakh shops in the south and west of India.',
  category: 'live',
  price: 215.5,
  yearly: 0.09,
  daily: 0.005,
  units: { min: 50, max: 5000, step: 50, left: 1200 },
  ladder: [
    [50, 499, 0],
    [500, 1999, 0.015],
    [2000, 5000, 0.03],
  ],
  accounts: {
    shares: 18.4,
    faceValue: 5,
    netWorth: 1010,
    years: [
      { revenue: 2840, otherIncome: 18, expenses: 2597, borrowings: 640, otherLiabilities: 485 },
      { revenue: 2612, otherIncome: 15, expenses: 2408, borrowings: 690, otherLiabilities: 452 },
      { revenue: 2385, otherIncome: 17, expenses: 2206, borrowings: 655, otherLiabilities: 430 },
      { revenue: 2190, otherIncome: 12, expenses: 2041, borrowings: 610, otherLiabilities: 401 },
    ],
  },
  holders: { 'Promoter family': 71.2, 'Private equity fund': 19.5, Public: 9.3 },
  board: {
    'Shivanand Patil': 'Chairman',
    'Rekha Patil': 'Managing Director',
    'Cyril Fernandes': 'Independent Director',
    'Meenakshi Sundaram': 'Independent Director',
  },
  management: {
    'Rekha Patil': 'Managing Director',
    'Abdul Wahab': 'Chief Financial Officer',
  },
  strengths: ['A trusted brand for daily needs', 'Buys from 41,000 farmers without middlemen'],
  weaknesses: ['Thin margins that depend on the harvest', 'Debt of more than half its own funds'],
  purchases: 147,
  more: { estimatedSettlementDate: undefined },
};
