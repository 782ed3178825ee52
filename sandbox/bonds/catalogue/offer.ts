import type { AssetRecord } from '@/api/bondRecords';
import type { Payment } from '../payments';
import type { Issuer } from './issuers';

/** The server-side model of a bond or an MLD. */
export interface Offer {
  product: string;
  productType: 'bonds' | 'mld';
  ISIN: string;
  displayName: string;
  issuer: Issuer;
  category: 'live' | 'upcoming' | 'historical';
  faceValue: number;
  issued: number;
  matures: number;
  /** Payouts per unit over the whole tenure. */
  payments: Payment[];
  /** Unit price on a day, including accrued interest. */
  priceOn(day: number): number;
  accruedOn(day: number): number;
  minUnits: number;
  stepSize: number;
  /** Maximum order amount in rupees. */
  maxAmt: number;
  /** Percentage of the issue sold before today. */
  sold: number;
  /** Units for sale today. */
  forSale: number;
  /** Extra fields merged into the API record. */
  more: Partial<AssetRecord>;
}
