import type { UnlistedEquityAsset } from '@/api/unlistedRecords';
import type { Accounts } from '../accounts';

/** How many units an order may have. */
export interface OrderUnits {
  min: number;
  max: number;
  step: number;
  /** How many we have left to sell, when they are few. */
  left?: number;
  /** The company's board turns down whoever wants more. */
  approvedUpTo?: number;
}

/** What is known of a company. Everything else in its record follows from this. */
export interface Company {
  /** Its code. */
  product: string;
  ISIN: string;
  name: string;
  /** Name of the logo's file. */
  logo: string;
  sector: string;
  description: string;
  overview?: string;
  category: 'live' | 'upcoming' | 'historical';
  /** Today's price in rupees, and how it has moved: see `priceHistory`. */
  price: number;
  yearly: number;
  daily: number;
  units: OrderUnits;
  /** Least and most units, and the discount that they bring. */
  ladder?: [from: number, to: number, discount: number][];
  accounts?: Accounts;
  /** Who holds how many percent. */
  holders?: Record<string, number>;
  /** People with their functions. */
  board?: Record<string, string>;
  management?: Record<string, string>;
  strengths?: string[];
  weaknesses?: string[];
  /** How often everybody together bought it in the last month. */
  purchases: number;
  /** What the record says besides, or otherwise than usual. */
  more?: UnlistedEquityAsset;
}
