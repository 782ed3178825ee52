import type { AssetRecord } from '@/api/bondRecords';
import type { Payment } from '../payments';
import type { Issuer } from './issuers';

/** A bond or an MLD, as the server knows it. */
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
  /** Of one unit, over its whole life. */
  payments: Payment[];
  /** What one unit costs on a day, with the interest since its last coupon. */
  priceOn(day: number): number;
  accruedOn(day: number): number;
  minUnits: number;
  stepSize: number;
  /** Rupees in one order. */
  maxAmt: number;
  /** Percent of the issue that were sold before today. */
  sold: number;
  /** Units for sale today. */
  forSale: number;
  /** What the app shows besides. */
  more: Partial<AssetRecord>;
}
