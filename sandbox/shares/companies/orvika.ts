import type { Company } from './company';

/** Invitation only: reachable by link but not listed. */
export const orvika: Company = {
  product: 'ORVIKA',
  ISIN: 'INE9ORV01012',
  name: 'Orvika Aerospace',
  logo: 'orvika-aerospace',
  sector: 'Aerospace',
  description: 'Orvika makes the propulsion of small satellites.',
  category: 'live',
  price: 3240,
  yearly: 0.4,
  daily: 0.012,
  units: { min: 5, max: 50, step: 5 },
  purchases: 4,
  more: { showOnBrowse: false },
};
