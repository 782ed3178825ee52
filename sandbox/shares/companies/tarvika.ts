/*
 * Holds the seed record of a loss-making payment company that is on sale with extra warnings and a
 * longer settlement. It is plain data, but its risk text, strengths and weaknesses all make
 * statements that the accounts have to bear out.
 */
import type { Company } from './company';

/**
 * Expenses exceed revenue and other income in each year, but by less each time: 937 against 555,
 * then 1105 against 766, then 1192 against 966, a gap of 382, 339 and 226. That backs the claim
 * that losses are shrinking. `settlementDays.value` replaces the default of 3 working days in
 * `newOrder` with 5. The discount of 4% starts at 1000 units, where the first row of `ladder` ends
 * at 999.
 */
export const tarvika: Company = {
  product: 'TARVIKA',
  ISIN: 'INE9TRV01011',
  name: 'Tarvika Payments',
  logo: 'tarvika-payments',
  sector: 'Financial Technology',
  description:
    'Tarvika provides card machines and QR codes to 14 lakh merchants, and lends to them through partner banks.',
  overview:
    'Payments themselves bring in little, since UPI is free for small merchants. The company invests in its lending business and expects to break even in three years.',
  category: 'live',
  price: 96.4,
  yearly: -0.12,
  daily: 0.012,
  units: { min: 100, max: 10000, step: 100 },
  ladder: [
    [100, 999, 0],
    [1000, 10000, 0.04],
  ],
  accounts: {
    shares: 41,
    faceValue: 1,
    netWorth: 1460,
    years: [
      { revenue: 905, otherIncome: 61, expenses: 1192, borrowings: 210, otherLiabilities: 873 },
      { revenue: 688, otherIncome: 78, expenses: 1105, borrowings: 160, otherLiabilities: 715 },
      { revenue: 471, otherIncome: 84, expenses: 937, borrowings: 90, otherLiabilities: 560 },
    ],
  },
  holders: { 'Venture capital funds': 63.7, Founders: 18.2, Employees: 11.4, Public: 6.7 },
  board: {
    'Ishaan Bedi': 'Chairman and Founder',
    'Lakshmi Narasimhan': 'Independent Director',
    'Owen Drummond': 'Investor Director',
  },
  management: {
    'Ishaan Bedi': 'Chief Executive Officer',
    'Ritu Chandorkar': 'Chief Risk Officer',
  },
  strengths: ['Merchants in 900 towns', 'Losses are shrinking while revenue grows'],
  weaknesses: ['Has never made a profit', 'Will need new capital, which thins out your share'],
  purchases: 93,
  more: {
    riskCategory: {
      consentRequired: true,
      text: 'Tarvika Payments has made a loss in every year since it was founded, and its share price has fallen over the last three years. The company may need more capital, may never be listed, and you may lose all of the money that you invest. You may not find a buyer when you want to sell. Invest only what you can do without for several years.',
    },
    settlementDays: { isShow: true, value: 5 },
    ccpsDisclaimer: { title: 'You buy preference shares (CCPS). What are they?' },
  },
};
