/*
 * Holds the seed record of a software company that is on sale and whose larger orders are accepted
 * first and rejected later. It is plain data; the rejection itself is prepared in `newOrder`.
 */
import type { Company } from './company';

/**
 * `approvedUpTo` lies below `max` on purpose of the data flow: 525 units pass `validateOrder`, but
 * the order is created with a rejection reason, while exactly 500 units get none. Without `more`,
 * settlement takes the default of 3 working days. The claim of growth by a third follows from the
 * revenues: 367 after 271 is 35%, and 488 after 367 is 33%.
 */
export const ondira: Company = {
  product: 'ONDIRA',
  ISIN: 'INE9ODR01010',
  name: 'Ondira Cloud Software',
  logo: 'ondira-cloud',
  sector: 'Information Technology',
  description:
    'Ondira makes the billing and stock-keeping software that 38,000 pharmacies, grocers and hardware shops rent by the month.',
  overview:
    'Founded in Coimbatore in 2014, the company turned profitable four years ago. Nine out of ten customers renew each year. Half of the revenue comes from towns with fewer than ten lakh people, where few rivals have a sales team.',
  category: 'live',
  price: 642,
  yearly: 0.34,
  daily: 0.009,
  units: { min: 25, max: 1500, step: 25, approvedUpTo: 500 },
  ladder: [
    [25, 149, 0],
    [150, 1500, 0.025],
  ],
  accounts: {
    shares: 6.2,
    faceValue: 2,
    netWorth: 356,
    years: [
      { revenue: 488, otherIncome: 12, expenses: 401, borrowings: 35, otherLiabilities: 142 },
      { revenue: 367, otherIncome: 9, expenses: 315, borrowings: 40, otherLiabilities: 118 },
      { revenue: 271, otherIncome: 8, expenses: 247, borrowings: 40, otherLiabilities: 94 },
    ],
  },
  holders: { Founders: 52.4, 'Venture capital funds': 33.1, Employees: 8.9, Public: 5.6 },
  board: {
    'Kavitha Selvaraj': 'Chairperson and Co-founder',
    'Joel Mathias': 'Director and Co-founder',
    'Rustom Engineer': 'Independent Director',
  },
  management: {
    'Kavitha Selvaraj': 'Chief Executive Officer',
    'Joel Mathias': 'Chief Product Officer',
    'Neeraj Walia': 'Chief Financial Officer',
  },
  strengths: ['Customers pay in advance and stay', 'Revenue has grown by a third every year'],
  weaknesses: [
    'The share is dear compared with listed software companies',
    'Free billing apps of payment companies attract the smallest shops',
  ],
  purchases: 268,
};
