import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import type { Accounts } from '../accounts';

/** Limits on the units in one order. */
export interface OrderUnits {
  min: number;
  max: number;
  step: number;
  /** Remaining inventory, set only when it is low. */
  left?: number;
  /** Larger orders are rejected after payment. */
  approvedUpTo?: number;
}

/** A company's seed data, from which its API record is derived. */
export interface Company {
  /** The product code. */
  product: string;
  ISIN: string;
  name: string;
  /** Name of the logo's file. */
  logo: string;
  sector: string;
  description: string;
  overview?: string;
  category: 'live' | 'upcoming' | 'historical';
  /** Today's price in rupees, annual growth and daily volatility: see `priceHistory`. */
  price: number;
  yearly: number;
  daily: number;
  units: OrderUnits;
  /** Volume discounts by range of units. */
  ladder?: [from: number, to: number, discount: number][];
  accounts?: Accounts;
  /** Percentage held, by shareholder. */
  holders?: Record<string, number>;
  /** Designation by name. */
  board?: Record<string, string>;
  management?: Record<string, string>;
  strengths?: string[];
  weaknesses?: string[];
  /** Purchases by all users in the last month. */
  purchases: number;
  /** Extra fields and overrides for the API record. */
  more?: UnlistedEquityAsset;
}
