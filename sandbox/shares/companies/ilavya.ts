import type { Company } from './company';

/** A sparse record: the company has not filed its documents yet. */
export const ilavya: Company = {
  product: 'ILAVYA',
  ISIN: 'INE9ILV01017',
  name: 'Ilavya Solar',
  logo: 'ilavya-solar',
  sector: 'Renewable Energy',
  description: 'Ilavya builds solar roofs for factories and sells them the power.',
  category: 'upcoming',
  price: 74,
  yearly: 0.28,
  daily: 0.01,
  units: { min: 200, max: 10000, step: 100 },
  purchases: 0,
  more: { isProductAvailable: false },
};
