/*
 * Holds the seed record of a shipbuilder whose shares can no longer be bought, kept as plain data
 * with its price and accounts.
 */
import type { Company } from './company';

/**
 * The category `historical` alone makes `validateOrder` refuse an order, so the limits in `units`
 * never come into play there. Three entries in `years` give three annual reports, the first for
 * the newest year. The shares in `holders` are percentages and add up to 100 (74.9 + 25.1).
 */
export const dravika: Company = {
  product: 'DRAVIKA',
  ISIN: 'INE9DRV01015',
  name: 'Dravika Shipyards',
  logo: 'dravika-shipyards',
  sector: 'Shipbuilding',
  description:
    'Dravika builds fishing trawlers and harbour tugs near Kakinada. Two large orders were cancelled last year, and we no longer offer its shares.',
  category: 'historical',
  price: 131,
  yearly: -0.19,
  daily: 0.008,
  units: { min: 50, max: 2000, step: 50 },
  accounts: {
    shares: 8.8,
    faceValue: 10,
    netWorth: 377,
    years: [
      { revenue: 512, otherIncome: 11, expenses: 519, borrowings: 286, otherLiabilities: 244 },
      { revenue: 668, otherIncome: 14, expenses: 629, borrowings: 248, otherLiabilities: 271 },
      { revenue: 702, otherIncome: 10, expenses: 634, borrowings: 205, otherLiabilities: 263 },
    ],
  },
  holders: { Promoters: 74.9, Public: 25.1 },
  board: { 'Venkata Ramana Raju': 'Chairman', 'Sarojini Raju': 'Managing Director' },
  management: { 'Sarojini Raju': 'Managing Director' },
  strengths: ['Owns its dock and the land around it'],
  weaknesses: ['Made a loss last year', 'Depends on a handful of customers'],
  purchases: 0,
};
